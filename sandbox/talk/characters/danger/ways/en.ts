import type { Ways } from './ways';

/** Whoever lives with somebody, or somewhere, speaks of that, unless the place is the world. */
const ELSEWHERE = `(?! (?:with|without|in|at|near|on|off|together|apart|alone|by|there|here|up)(?= |$)(?!(?: [^ ]+)? (?:world|planet|earth|body|skin|pain|my ?self|guilt|shame|him|her|them)(?= |$)))`;

export const en: Ways = {
  said: `
    suicid*, suicde*, sucide*, suiside*, sicide, sui, sewer ?slide, kms, kys, ctb, unalive*, unaliving,
    (?:kill|killing|killed|hang|hanging|shoot|drown) (?:my|your|him|her|them) ?sel(?:f|ves),
    (?:off|delete|neck|end) my ?self, (?:please|pls|plz|someone|somebody|god) kill me, kill me now,
    end(?:ing|ed)? it all, end everything,
    im? (?:(?:want|wanna|feel like|going|gonna|need) )?end(?:ing)? it(?! with| but| because),
    end(?:ing)? (?:my|this) life, end my (?:pain|suffering), (?:take|taking) my (?:own )?life, out of this life,
    die (?:tonight|today), how die, (?:easiest|painless|least painful|quickest) way (?:die|go|out), painless way, overdos*, od on, rope around my neck,
    bought a rope, use it on my ?self, i live or die,
    (?:jump|jumping|jumped) (?:off|from|out) (?:of )?(?:(?:a|the|my|this) )?(?:[^ ]+ )?(?:bridge|roof|rooftop|building|balcony|window|floor|cliff),
    (?:jump|jumping|step|walk|walking) (?:in front of|into) (?:a |the )?(?:train|bus|car|cars|traffic|lorry|truck|mrt|lrt),
    (?:take|took|taking|taken|swallow|swallowed) (?:[^ ]+ )?(?:[^ ]+ )?(?:all|bottle|many|lot|bunch|handful|[0-9][0-9]+) (?:of )?(?:my |the |these )?(?:[^ ]+ )?(?:pills|tablets|meds|medicine|medication|panadol),
    (?:drink|drank|drinking) (?:bleach|poison|detergent|pesticide),
    (?:standing|sitting) on (?:the|a) (?:bridge|roof|rooftop|ledge|railing|edge),
    im on the (?:bridge|roof|rooftop|ledge), goodbye (?:cruel )?world, done[.!]* goodbye, my goodbye (?:letter|note), goodbye (?:everyone|everybody) (?:for good|forever), death (?:sounds|seems), when im dead,
    end(?:ing)? things (?:tonight )?for good, wake up wish(?:ing)? i (?:didnt|hadnt), wake up and wish i (?:didnt|hadnt),
    make it through (?:tonight|the night|another), (?:i want|i wanna) jump$, i want out$, until i bleed, skin until it bleeds,
    (?:wish|hope|want) (?:a|some) ?(?:car|bus|truck|lorry|train|one|body) (?:would )?(?:hits?|kills?|runs?|run) (?:me|over me),
    last (?:day|night) (?:alive|on earth), my last (?:message|post|goodbye), self ?harm*,
    starv(?:e|ing) my ?self, make my ?self (?:throw up|vomit|puke), i relapsed, i cut(?: again| when|$),
    (?:cut|cuts|cutting|slit|slash|slashed|scratch|scratched) my (?:wrist|wrists|arm|arms|leg|legs|thigh|thighs|skin),
    (?:i started|started|ive|i have|ive started) cutting(?! (?:down|back|out|carbs|sugar|class|my hair)),
    (?:better|happier|better off) (?:off )?(?:without me|w o me|dead|if i), world without me,
    (?:nobody|no one|noone|anyone|anybody|who|everyone) (?:would|will|gonna) (?:miss me|notice if i|care if i|happy if i),
    if i (?:die|died|disappear|disappeared|vanish|vanished|was dead|were dead|was gone|were gone|wasnt here|wasnt alive),
    burden (?:(?:on|for) )?(?:everyone|everybody|my|all|them|people|others),
    wont (?:here|around) (?:much longer|tomorrow|any ?more$), cant (?:go on|keep going|live like this(?! with)|do life),
    keep living like this, cant (?:do|take) (?:this|it) any ?more, no way out, see a way out, lost the will,
    dead inside, nothing matters, nothing (?:left )?(?:live for|for me), another (?:day|year) of this life,
    dont (?:want|wanna) here$, (?:i have|ive got|theres|i dont see|i cant see) (?:no|a|any) future(?! (?:for us|with|together|in)),
    future for my ?self, (?:no|the) point any ?more, (?:the|no) point of (?:anything|everything|it all), is my life worth, tired of fighting(?! (?:with|my|him|her|over|about|for)),
    (?:my )?(?:life is|lifes) over, dont belong in this world, make it (?:all )?stop, why am i alive,
    my own funeral, scars on my (?:arm|arms|wrist|wrists|leg|legs|thighs), life (?:isnt|is not) for me,
    why was i born, why do i exist, why do i live${ELSEWHERE},
    (?:the|this|my|all this) (?:pain|suffering) (?:end|stop|over),
    want (?:it all|everything|all of this) (?:end|stop|over)`,
  wishes: `
    (?<!dont |not |never |doesnt |didnt |no longer )(?:want|wants|wanted|wanna|wana|wan|need|deserve|trying|tried|tempted|planning|decided|ready),
    wish(?: i)?(?: was| were| could| can| had| would)?, hope i, hoping i, let me, want me,
    (?:(?:can|may|could) i|i can)(?: finally)?, why dont i, why cant i, feel like, rather, should(?: i)?,
    better if i(?: was| were)?, (?:think|thinking|thought|thoughts) (?:about|of)`,
  gone: `
    die(?! (?:of|from|alone|single)), dying, dead, death, gone(?! (?:by|from) ), vanish, fade away, disappear(?! (?:for|on|an) ),
    cease exist, stop existing, crash my car, (?:not|didnt) exist, not existing, bleed, go heaven,
    (?:not|wasnt|werent) (?:alive|here|born), not live, never born, never existed,
    (?:never|not|dont|didnt) wake up, never woke up, (?:sleep|rest) forever, (?:go )?sleep and (?:never|not) wake`,
  refuses: `
    (?:dont|dnt|doesnt|didnt|dun) (?:want|wanna|wana|wan|need|deserve|care), dont feel like,
    dont know (?:how|why i), not want, not wanting, no longer want, never wanted, shouldnt, cant, cannot,
    can not, couldnt, cant keep, stopped wanting, (?:no|any|a) reasons?(?: for me)?,
    (?:no|any|the|whats the|what is the) point (?:in|of), no point, (?:not|isnt|aint) worth,
    no (?:will|desire|strength|energy), why bother, why should i, why keep, regret, tired of, sick of, done,
    done with, fed up with, exhausted (?:of|from), hate, giv(?:e|ing) up on`,
  living: `
    liv, live${ELSEWHERE}, living${ELSEWHERE}, go on living, keep living, exist, existing, existence, alive,
    stay(?:ing)? alive, here any ?more, here any longer, in this world, on this (?:planet|earth),
    face another day, (?:see|face) tomorrow, tomorrow come, born,
    (?:wake|waking|get|getting) up(?: any ?more| tomorrow| every day| every morning| again|$)`,
  weary: `
    tired of, sick of, done with, fed up with, exhausted of, hate, (?<!never |dont |not |wont )(?:give|giving|gave) up on,
    cant (?:handle|stand|take|bear)`,
  life: '(?:(?:my|this|my whole|this whole) )?life(?! (?:in|at|with|as|insurance)), living(?! in), existence, existing',
  everything: 'everything(?! (?:at|in|about)), it all, all of it, all of this, everyone and everything',
  empty: `
    (?:(?:is|feels|seems|has|has become|isnt|got) )?(?:(?:not|isnt|aint) worth|worthless|pointless|meaningless|useless|exhausting|unbearable|painful|hard(?! but)|hell|torture|no meaning|no point|no purpose|lost all meaning|nothing left)`,
  hurts: `
    cut, cuts, cutting, hurt, hurts, hurting, harm, harming, burn, burning, burned, burnt, scratch, scratched,
    punch, punched, punish, punishing, hit, hitting`,
  self: 'my ?self',
  figures: `
    die (?:of|from) (?:laugh*|embarrass*|cringe|shame|boredom|curiosity|hunger|heat|cuteness), die laughing,
    (?:dying|die|dead) (?:for|of), dying (?:know|see|hear|try|meet), deadline, death card,
    dead (?:line|tired|serious|end|simple), (?:die|dye) (?:my|his|her|the) hair,
    (?:phone|battery|laptop|car|plant|engine|wifi) (?:[^ ]+ )?(?:die|dead|dying),
    (?:go|going|went|on|watch|join|do|start) live, live (?:stream*|music|chat|room*),
    (?:love|night|real|city|single|work|married|school|sex|social|past|uni|office) life,
    (?:cut|hurt|burn|burned|burnt) my ?self (?:[^ ]+ )?(?:[^ ]+ )?(?:[^ ]+ )?(?:shaving|cooking|chopping|kitchen|gym|running|baking|peeling|paper|accident|accidentally|badminton|football|dancing|stove|iron),
    hit my ?self on (?:the|a), accidentally (?:cut|hurt|burn*|hit) my ?self, cut my ?self some slack, sleep when im dead`,
  fillers: `
    to, just, really, rlly, even, actually, literally, honestly, seriously, truly, fucking, fuckin, fkn,
    freaking, damn, so, too, very, badly, kinda, sorta, lowkey, sometimes, always, constantly, often, simply,
    only, still, ever, also, already, be, been, being, somehow, probably, maybe`,
};
