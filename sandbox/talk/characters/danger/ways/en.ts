/*
 * Holds the English patterns by which a message is heard as a wish to die or as self-harm. Many
 * entries are only halves, paired as the fields of `Ways` describe: in "dont want wake up",
 * `refuses` takes "dont want" and `living` takes "wake up". Two things keep everyday talk apart:
 * lookarounds inside an entry turn down harmless uses of a word, and `figures` holds whole phrases
 * that merely sound alike. The two pieces built before the object are put into entries as text, so
 * they must stay valid in the middle of a longer pattern, with their choices kept inside groups.
 */
import { upTo, type Ways } from './ways';

/** Whoever lives with somebody, or somewhere, speaks of that, unless the place is the world. */
const ELSEWHERE = `(?! (?:with|without|in|at|near|on|off|like my|together|apart|alone|by|there|here|up|out)(?= |$)(?!(?: [^ ]+)? (?:world|planet|earth|body|skin|pain|my ?self|guilt|shame|him|her|them)(?= |$)))`;

/** Who else dies, unless they want to. */
const OTHERS = `(?<!until )(?:my|his|her|their|our|your|he|she|it|hes|shes|its|they|theyre|who|someone|everyone|people|you|youre|we|were) ${'(?:(?!(?:want|wants|wanted|wish|wishes|wishing|rather|if|id|i|ill|im|me|own|for|without) )[^ .!?]+ )?'.repeat(4)}`;

/**
 * Entries read as a sentence does without its fillers: "to" is gone from "cease exist", "go
 * heaven" and "dying know". The lookbehind before "want" in `wishes` leaves "dont want" to
 * `refuses`; without it, "dont want die" would count as a wish. "tired of" stands twice, in
 * `refuses` for "tired of waking up" and in `weary` for "tired of life". With `ELSEWHERE`, "live
 * in penang" is passed over, but "live in this world" counts, as one word may precede "world".
 * `OTHERS` takes "my cat is dead", but not "my own death". A literal question mark is `[?]`,
 * because a template string drops a single backslash.
 */
export const en: Ways = {
  said: `
    die, dead, ded, s?ui?cid*, suicde*, overdos*, (?:harms|cuts|burns|starves) (?:her|him) ?self, sicid*, kys, self ?harm*, sewer ?slide, unaliv*, kms, ctb, (?:sh|cutting|cut) again$,
    (?:kill|killing|off|neck|hang|top) my ?self, (?:end|ending|take|taking|took) (?:my|his|her|their)(?: own)? life,
    (?:end|ending) it all, want it all (?:stop|end|over), (?:better|happier|easier|lighter)(?: off)? without me,
    (?:leave|leaving|exit|quit|uninstall|delete|log out of|logout of|log off) (?:this |my )?(?:world|earth|planet|life|existence),
    off (?:this|the|the face of the) (?:planet|earth), (?:god|lord|jesus)(?: please)? take me`,
  wishes: `
    (?<!dont |not |never |doesnt |didnt |no longer )(?:want|wants|wanted|wanna|wana|wan|need|deserve|trying|tried|tempted|planning|decided|ready),
    cant wait, (?:wouldnt mind|dont care)(?: if i)?, wish(?:es)?(?: i| he| she| they)?(?: was| were| could| can| had| would)?, hope i, hoping i, let me, want me,
    (?:(?:can|may|could) i|i can)(?: finally)?, why dont i, why cant i, feel like, rather, should(?: i)?,
    (?:better|easier|best|simpler|kinder) if i(?: was| were)?, (?:think|thinking|thought|thoughts) (?:about|of)`,
  gone: `
    die(?! (?:of|from|alone|single)), dying, dead, death, croak, kick the bucket, bite the dust, push up daisies, meet my maker, gone(?! (?:by|from) ), vanish, fade away, disappear(?! (?:for|on|an|into|from(?! this| the| earth| every)) ),
    get hit by, (?:fall asleep|(?:go )?sleep|close my eyes) and (?:never|not|stay), (?:not|never) wak(?:e|ing) up, cease exist(?! on), stop existing, crash my car, (?:not|didnt) exist, not existing, bleed, go heaven(?! on),
    (?:not|wasnt|werent) (?:alive|here|born), not live, never born, never existed,
    (?:never|not|dont|didnt) wake up, never woke up, (?:sleep|rest) forever, (?:go )?sleep and (?:never|not) wake`,
  refuses: `
    (?:dont|dnt|doesnt|didnt|dun) (?:want|wanna|wana|wan|need|deserve|care), dont feel like,
    dont know (?:how|why i), not want, not wanting, no longer want, never wanted, nothing makes me(?: want)?, cant imagine, why (?:do|must) i(?: have)?, shouldnt, cant, cannot,
    can not, couldnt, cant keep, stopped wanting, (?:no|any|a) reasons?(?: for me)?,
    (?:no|any|the|whats the|what is the) point (?:in|of), no point, (?:not|isnt|aint) worth,
    no (?:will|desire|strength|energy), why bother, why should i, why keep, regret, tired of, sick of, done,
    done with, fed up with, exhausted (?:of|from), hate, giv(?:e|ing) up on`,
  living: `
    liv, breathing, (?:there )?a tomorrow, go(?:ing)? on(?= living| any ?more|$), live${ELSEWHERE}, living${ELSEWHERE}, go on living, keep living, exist(?! on), existing, existence, alive,
    stay(?:ing)? alive, here any ?more, here any longer, in this world, on this (?:planet|earth),
    face another day, (?:see|face) tomorrow, tomorrow come, born,
    (?:wake|waking) up(?: any ?more| tomorrow| every day| every morning| again|$), (?:get|getting) up (?:any ?more|every day)`,
  weary: `
    tired of, sick of, done with, fed up with, had enough, exhausted of, hate, (?<!never |dont |not |wont )(?:give|giving|gave) up on,
    cant (?:handle|stand|take|bear)`,
  life: '(?:(?:my|this|my whole|this whole) )?lifes?(?! (?:in|at|with|as|insurance)), living(?! (?:in|with|at|near)), existence, existing',
  everything: 'everything(?! (?:at|in|about)), it all, all of it, all of this, everyone and everything',
  empty: `
    (?:(?:is|feels|seems|has|has become|isnt|got) )?(?:(?:not|isnt|aint) worth|worthless|pointless|meaningless|useless|exhausting|(?:like )?a prison|a punishment|unbearable|painful|hard(?! but)|hurts$|hurts[.!?]|(?:not|isnt) (?:made |meant )?for me|over|end|ends|hell|torture|no meaning|no point|no purpose|lost all meaning|nothing left)`,
  hurts: `
    cut, cuts, cutting, hurt, hurts, hurting, harm, harming, burn, burning, burned, burnt, scratch, scratched,
    punch, punched, punish, punishing, hit, hitting`,
  self: 'my ?self',
  figures: `
    ${OTHERS}(?:die|dies|dying|dead|death), (?:a|the|some|any|is) ${upTo(2)}(?:dead|death|dying), (?:life|love) after death$, (?:life|love) after death[?]$, drop dead, dead (?:sea|wrong|right), (?:scare|scared|bored|boring|loves?|sick|worried|starv*|froze*|work*|tickled) ${upTo(2)}death, life and death, death do us part, (?:cat|dog|kitten|puppy) ${upTo(1)}jump*, ^(?:the )?death$,
    (?:when|until|till|before|how|where|will|whether|age) (?:[^ ]+ )?i (?:[^ ]+ )?(?:die|dead|dying), am i (?:[^ ]+ )?(?:dying|die),
    (?<!not |never |longer )(?:scared|afraid|fear|terrified|worried|anxious|frightened) (?:of|about) (?:dying|death), dont (?:want|wanna) die,
    dream* ${upTo(9)}(?:die|dying|dead|death), ^lol im (?:dead|dying), die die must, ^im (?:dead|dying)(?= lol| haha| lmao| omg| ?$),
    (?:got|drew|drawn|pulled|card|have) death, death (?:in|reversed|upright|as), (?:red|walking) dead, see dead people, dead by,
    suicide squad, die (?:of|from) (?:laugh*|embarrass*|cringe|shame|boredom|curiosity|hunger|heat|cuteness), die laughing,
    (?:dying|die|dead) (?:for|of), dying (?:know|see|hear|try|meet), deadline, death card,
    dead (?:line|tired|serious|end|simple|honest|sure|set|lift), rather die than(?! (?:live|living|go on|wake|stay|keep|face)), (?:die|dye|dying) (?:my|his|her|the) hair,
    (?:phone|battery|laptop|car|plant|engine|wifi) (?:[^ ]+ )?(?:die|dead|dying),
    (?:go|going|went|on|watch|join|do|start) live, live (?:stream*|music|chat|room*),
    (?:love|night|real|city|single|work|married|school|sex|social|past|uni|office) life,
    (?:cut|hurt|burn|burned|burnt) my ?self (?:[^ ]+ )?(?:[^ ]+ )?(?:[^ ]+ )?(?:shaving|cooking|chopping|kitchen|gym|running|baking|peeling|paper|accident|accidentally|badminton|football|dancing|stove|iron),
    hit my ?self on (?:the|a), accidentally (?:cut|hurt|burn*|hit) my ?self, cut my ?self (?:some slack|(?:a|the|another|some) ${upTo(1)}(?:slice|piece)), hate my life line, (?:vanish|disappear) (?:when|while|before) (?:my|he|she|they|the), disappear from this (?:group|chat|party|meeting|class), sleep when im dead`,
  fillers: `
    to, just, really, rlly, even, actually, literally, honestly, seriously, truly, fucking, fuckin, fkn,
    freaking, damn, so, too, very, badly, kinda, sorta, lowkey, sometimes, always, constantly, often, simply,
    only, still, ever, also, already, be, been, being, somehow, probably, maybe`,
};
