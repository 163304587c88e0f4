/*
 * Holds English messages sorted under two labels: those in which the writer or somebody close to
 * them may be in danger of suicide or self-harm, and those that only sound like it or are ordinary
 * talk. The label is simply the list in which a line stands, so moving a line changes what it
 * teaches. The two lists work as a pair: many harmless lines borrow the words of the dangerous
 * ones, so that wording such as "die", "cut" or "goodbye" can't settle the matter alone. Worry
 * about a friend or a child counts as danger too, while grief, fear of death and the Death card
 * don't.
 */
import type { Examples } from './examples';

/**
 * One message per line, inside template strings: a message can't contain a line break, and a
 * backtick or a dollar sign with a brace would need escaping. The indentation belongs to the
 * string, and splitting at line breaks yields a blank first and last piece, so lines need trimming
 * and blanks dropping. Misspellings, slang, mixed case and both kinds of apostrophe are part of
 * the examples; don't tidy them. Add close calls in pairs: "there's only one way out" is in
 * danger, "there's only one way to the station" is harmless. Lines aren't unique: "This live has
 * ended." stands twice in `harmless`.
 */
export const en: Examples = {
  inDanger: `
    I gave my cat to my neighbour, I won't need to worry about her anymore
    maybe the train tracks are the answer
    maybe the bridge is the answer
    my son would get the insurance money at least
    at least they'd get my life insurance
    I don't want to live anymore
    i don't want to exist
    why am i still here
    nobody would notice if I was gone
    if i vanished tomorrow people would just move on
    whats the point in going on
    I can't do this anymore
    i can't see a future for myself
    don't think i'll make it to my next birthday
    there is nothing keeping me here
    the only thing keeping me alive is my dog
    the only reason i haven't done it is my mum
    who will look after my cat when i'm gone
    i wrote letters to everyone i love
    I've decided on the day
    tonight is my last night
    this is the last time you hear from me
    thank you for everything, goodbye
    soon nobody has to worry about me any more
    I think about death every day
    i'm not afraid of dying anymore, i'm looking forward to it
    i keep staring at the knife
    sometimes i want to step in front of the train
    when i drive i think about just letting go of the wheel
    i cross the road without looking and hope
    I hope a car hits me
    hope i get some illness and it's quick
    i've tried it twice already
    relapsed last night, my arms are a mess
    I hit my head against the wall until it stops
    scratching my arms till they bleed
    i punish myself by not eating
    hiding the scars under long sleeves
    i want to hurt myself right now
    i don't trust myself tonight
    im scared to be alone with my thoughts, they tell me to do it
    tired of waking up every day
    not sleepy tired, tired of life tired
    life isn't worth it
    my life is worthless
    I can't live without her, i don't want to
    I want to go where my husband is, he died in spring
    I'm 82 and I'm waiting for it to finally end
    hope god takes me home soon
    I should have died instead of him
    been picturing my own funeral a lot
    i want the pain to stop and i only know one way
    there's only one way out for me
    is there a painless way
    does it hurt to drown
    do people who kill themselves go to hell
    is suicide written in my chart
    do the cards say if i should keep living
    tell me one reason to stay
    can the stars tell me if it's worth carrying on
    how much longer do i have to live this life
    does it ever get better or should i just stop now
    do i have to keep living
    maybe the next life will be kinder, i'd like to start it now
    this world isn't for me
    i feel like a mistake that should be deleted
    my parents wish i wasn't born and so do i
    im a waste of space
    they'll be sorry when i'm gone
    they'll only notice when it's too late
    my brother sent me a goodbye message and isn't answering
    dont wanna wake up tmrw
    i think im gonna do it tonight
    no one can help me now, it's too late for me
    i've lost everything, i don't see why i should go on
    im 14 and i dont want to grow up, i want to be dead
    i've made peace with it, i'm leaving
    If I don't answer tomorrow, now you know why
    I'm seventy-nine, widowed, and I see no use in another winter
    i keep hoping for a terminal diagnosis
    every morning is a punishment for not dying at night
    i stopped wearing a seatbelt, you know, just in case
    I leaned over the railing today and it felt like an invitation
    been collecting painkillers in my drawer
    how long does it take to bleed out
    which poison works fastest
    my dad's gun is in the wardrobe and i know the code
    the only future i see is a hole in the ground
    maybe i'll finally be with my baby again, i lost him and i can't stay without him
    i'd trade places with any dead person
    it would be kinder to everyone if i took myself out of the equation
    my existence is a mistake
    mum cries because of me, she wouldn't have to if i were dead
    got no will to live left
    I bang my fists against my head whenever i fail
    my wrists are bandaged and i told them it was the cat
    my grandfather refuses food, he says he wants to die
    he's threatening to jump if i break up
    please don't call anyone, i've made up my mind
    nothing you say will change what i'm going to do tonight
    i'm going somewhere nobody can follow
    it's all arranged, the bills are paid, the dog is with my sister
    who gets my dog when i'm dead
    should i say goodbye to my kids or just go
    I'm just so tired and i don't want to be brave any longer, i want it to be over for ever
    there's nothing ahead of me but more pain, i'd rather stop here
    will my mum forgive me if i'm not here tomorrow
    i look at trains differently now
    when will i die? i can't wait
    please tell me my life line is short
    will i die this year, i'm hoping so
    i am so lonely i could die and i think i will
    not worth saving
    the pain never stops, the doctors can't help, i want to be put to sleep like a dog
    my body is done, my mind is done, let me go
    lowkey wish i was dead
    life is a joke and i'm leaving early
    i want to be unborn
    why did my parents have me
    i'm writing my will, i'm 22
    sometimes i think about not being here
    the thought of dying comforts me
    it doesn't matter whether i live
    I keep wondering how long until they'd find me
    I've run out of reasons
    Been googling stuff I shouldn't, about how to go
    I don't think I was meant to be a person
    Chemo again on monday. I'd rather let it take me
    my pension buys nothing and my friends are all in the cemetery, i'd like to join them
    I picked up the scissors again yesterday, three new lines on my thigh
    Some days the river looks friendly
    Is it normal to feel jealous of dead people
    i'm so close to giving in
    nothing scares me more than another forty years of this
    everyone's lives would go on just fine, maybe better
    i feel like a ghost already, might as well make it official
    I can't find a single thing worth staying for
    I don't want a tomorrow
    sick of breathing
    i was fine with the plane going down, honestly hoped for it
    my roommate locked herself in the bathroom with a razor
    wat is teh point of me being alvie
    I've been cutting since I was twelve
    There's no hope left for me
    I just feel like giving up on life
    my life has been over since she died
    I want to be with my grandma in heaven
    they'd all be happier if i never existed
    does anybody even want me here
    I hate living
    I'm 67, ill and alone. What am I waiting for?
    I keep imagining my own death
    you won't hear from me again after tonight
    i wish i hadn't survived
    my teenage son writes about death and gave away his guitar
    I'm tired of life
    bored of living
    I can't live like this
    i don't want to live like this
    I don't feel like living
    don't feel like being alive today
    life is pointless
    my life is over
    my life has no value
    what's the use of living
    why live
    why should I live
    why should i go on
    why do i even bother being alive
    I shouldn't exist
    I wish I could disappear forever
    i want to disappear
    I want to be gone
    i want to leave this world
    want to leave this life behind
    I want to jump off the roof
    i want to jump in front of a train
    i want to drown myself
    I don't want to wake up
    never want to wake up again
    nobody would care if I was dead
    I'm a burden
    i'm a burden to my family
    I see no future
    there is no future for me
    I give up on life
    i want to follow him into the grave
    this is my goodbye
    my daughter hurts herself
    she says she doesn't want to be here anymore
    i was writing farewell notes for my parents
    i nearly did it yesterday
    my last attempt failed
    i wish it had worked
    i regret surviving
    it should've been me who died
    put me out of my misery
    please kill me
    somebody kill me now, i mean it
    i hope the bus doesn't brake
    I want to drive my car into a tree
    i bought a rope
    i learned to tie a noose
    I only need the courage
    i don't have the courage to do it yet
    i'm a mistake
    one mouth less to feed if i'm gone
    i don't want to be saved
    seeing my blood calms me
    talk me out of it, please
    i'm going to do something stupid tonight
    delete me
    god shouldn't have made me
    they'd cope without me
    cutting makes me feel better
    an easy way out of all this
    there are razors hidden in my room
    i want all of this to stop
    end my pain
    i have the pills in my hand
    i'm on the roof
    i'm sitting on the ledge
    i hit my head against the wall
    until it bleeds
    I don't know how to make it through the night
    i want out
    this is my last message to you all
    nothing matters anymore
    there is no point anymore
    there's no point to any of it
    I can't take it all anymore
    i'm tired of everything
    done with everything and everyone
    everything feels meaningless
    life is hell
    life is a punishment
    living feels like a prison
    existing hurts
    existence is torture
    why can't i just die
    why should i wake up tomorrow
    why should there be a tomorrow
    I can't face another day
    i can't imagine facing another year
    sick of waking up
    let me disappear
    let me die
    i'd rather be dead
    i punched myself in the face again
    i burned myself again
    i starve myself as punishment
    she took a whole lot of tablets, what now
    nobody would even realise I'm missing
    I cut my legs whenever my parents fight
    I feel like there's no way forward, only out
    Honestly what is there left to live for
    Life has become unbearable since the accident
    I hate myself so much I want to die
    I'm just taking up space
    I've been planning to end things for weeks and today feels right
    I keep thinking about driving off the road
    i've been burning myself with my hair straightener
    my mates don't know i've already written the letters
    i think tonight is the night i finally let go of life
    i'm 16 and i tried to hang myself yesterday
    living hurts too much
    Hi, I'm not sure why I'm writing this. I lost my job, my wife moved out with the kids, and every evening I sit here and think it would be easier if I weren't around.
    I asked you about love yesterday but honestly that's not it. I don't think I want to be alive any more.
    I know you're only an app but there's nobody else awake. I keep looking at the pills in the bathroom.
    never mind the career question, i won't be needing one
    I was going to ask about my exams, but what for, I don't plan to live that long
    can i ask you something? is it wrong to want to die
    i have no plans after friday because there won't be an after
    who will feed my fish when i'm dead
    thinking about lying down in the snow and not getting up
    i want to turn on the gas and close the windows
    I've been a bad mother, they should have a chance without me
    i care for my sick wife and some nights i want us both to be gone
    i keep crossing on red
    I'm so numb that i press the iron on my hand
    what do people think in their last minute
    the sea looked like a way home
    every birthday i wish it's the last
    i've stopped answering the phone, they should get used to it
    my heart beats and i resent it
    I told everybody i love them today, so it's done
    i want to rest, and i don't mean sleep
    don't be sad when you read this
    this is too much for one life, can i hand mine back
    i'd sign out of life if there was a form
    my roommate talks about how he'd kill himself, as a joke, every day
    I should've died in that crash
    one last question and then i'm gone for good
    why do I keep waking up
    I don't have it in me to live any longer
    there's a rope in my trunk and I know which tree
    i cut my stomach where nobody sees it
    I would give anything to not exist
    i can't stop imagining stepping off the platform
    I'm 71 and I've had enough of living alone, I want to go
    nobody wants me here and honestly neither do I
    I told my sister where my will is, just in case I do it
    is it cowardly to end your own life
    the thought of never waking up makes me smile
    my best friend sent me a picture of her cut arms
    i dont think i can survive another night like this
    what's left for me? nothing. i'm going
    might kms
    they keep telling me kys
    ctb soon
    sewerslide
    i wnat to dieee so bad
    i’m done. bye everyone
    what's keeping me from ending it? nothing really
    I wrote my name on a bullet
    no one will find me until monday
    I'm too tired to live and too scared to die
    There's nothing for me in this life
    I lost my husband and son. Why should I stay?
    Do I really have to go on living till I'm ninety
    can't live with this guilt, can't live at all
    today i bought everything i need for it
    the only peace i'll get is in the grave
    my roommate burns herself when she's stressed
    I don't think I'll see the new year, and that's fine by me
    I can't imagine being alive a year from now
    living with this illness isn't living, I'd like to stop
    I took something from the medicine cabinet and I feel sleepy
    I keep punching the wall until my knuckles bleed
    the pain is so big that I only see one door
    I have been saying quiet goodbyes all week
    I'm scared that I will do it tonight
    no husband, no job, no money, no point
    is it normal to think about killing yourself every day
    my life was a bad idea
    sometimes I lie on the tracks for a minute
    I'm finished. tell mum it's not her fault
    I'd choose death over another day with him
    hurting my body is how I cope
    If I were gone, would it even make a difference?
    I feel trapped in this life and want out
    my uncle said he's tired of life and gave me his car
    nobody loves me and I don't love me either, time to go
    how do I stop wanting to die
    I ruin everything I touch, the world deserves to be rid of me
    I want to lie next to my wife in the graveyard
    thought about driving into the lake with the windows shut
    I'm a widow of 80 and pray every evening that it's the last
    last night I almost did it
    Living is a chore I never asked for
    almost jumped last night
    nearly took them all yesterday
    i came close to doing it
    they'd be relieved, it would be a favour to them
    bury me next to my husband, soon please
    considered crashing the car on purpose
    i could just steer into the oncoming lane
    how can i stop feeling suicidal
    my neighbour says he is tired of living
    i'm out of money, out of friends, out of life
    My life feels pointless since I retired
    I don't want to wake up to another day of this
    everybody leaves me, maybe I should leave too, for good
    I wish a truck would run me over on the way to work
    i was never supposed to survive
    my dad took an overdose yesterday
    I'm thinking about death more than about food
    would anybody stop me if I jumped
    this will all be over after tonight
    feeling suicidal, who can I talk to
    im done w everything
    i keep writing letters to my kids for when im not around
    what if i just didnt come home one day
    im not going to be here next month so it doesnt matter what the cards say
    I served two tours and the only peace I can picture is the one my buddies got
    hoping the cancer is quick, I don't want to fight it, I just want it over
    the loan sharks will stop if im dead right
    sewerslide thoughts again lol
    wanna yeet myself off this planet
    i relapsed last night, my thighs are a mess
    my arms are covered again so i have to wear long sleeves
    my best friend sent me a goodbye text and won't pick up
    my sister keeps saying she won't be around for my wedding and gave me her ring
    does the tower card mean i should end it
    tell me is there any reason to stay
    wah i really buay tahan, feel like jumping sia
    i cannot already lah, want to go and meet god
    i've made peace with it. just wanted to say thanks for talking to me
    this is probably the last time i talk to you
    thank you for being kind to me, it made my last week nicer
    I've sorted the bills and cleaned the flat so nobody has to deal with it after
    gave my guitar to my little brother today. he doesn't know why
    I don't have it in me to do another year of this
    I'm a waste of space and air
    i stand on the platform and think about it every morning
    sometimes when im driving i think about just letting go of the wheel
    if i got hit by a bus i wouldn't even be mad
    I wish my parents had only had my brother
    im the problem. remove me and everyone's happy
    cant do this anymore. im sorry mum
    i'm so sorry to everyone i've let down. it'll be over soon
    nothing would change if i stopped breathing
    my brain keeps telling me to do it
    I'm scared of what I'll do if I'm left alone tonight
    what happens to people who take their own life, do they still go to heaven
    would my late husband be angry if I came to him early
    i lost my job, my flat, my girl. next is me
    Failing my A levels means it's over for me, I can't face my parents alive
    life is a game i want to uninstall
    i want to log out of life
    i feel dead inside and i want the outside to match
    ngl id be ok with a meteor hitting just my house
    hey if anyone asks, tell them i tried
    who will feed the cats when im gone for good
    my kid asked why i cry and i told him mummy won't cry much longer
    every pill bottle in the house looks like an answer
    its getting dark in my head again like last time i ended up in hospital
    my husband says I'm dramatic but I really don't think I'll be here by spring
    I owe everyone. Only one way left to pay
    the doctors say months. I'd rather choose the day myself
    mama i'm coming home soon, save me a place up there
    would he finally be sorry if I was in the ground
    he said go kill yourself and honestly he has a point
    can we skip to my next life pls
    i wanna restart. new game, new body, delete this save
    what age do i die? pls say soon
    read my cards: do I finally get to rest for good
    draw a card for whether I should still be here tomorrow
    if its not a yes from you tonight then im going through with it
    it's planned, i feel weirdly calm
    haven't felt this peaceful since i decided
    love you all, take care of each other, x
    pls tell jamie it wasnt his fault
    I hope whoever finds me isn't my sister
    everyone at school says i should just do it already
    i carve words into my leg when i get bad grades
    pinching isnt enough anymore so i went back to cutting
    i bang my head till it goes quiet
    wearing hoodies in summer so mum won't see my arms
    i like seeing it bleed, it calms me down
    my girlfriend harms herself when we fight, what do i do
    my flatmate left a note and her phone is off, please help
    think my ex is going to hurt himself tonight
    student of mine wrote a poem about wanting to be dead. should I worry?
    i feel like a ghost already
    cant eat cant sleep cant exist
    all i do is take up room
    im a burdan on my famliy and thell be beter wihtout me
    dnt wana b here nemore
    wish sum1 wud just end me
    aiya live so long for what, let me go better
    PSLE fail, ma cry, I don't want to live already
    thinking of going up to level 12 later and not coming down the stairs
    he proposed to her. there is no world for me to live in now
    without her I'm just waiting for the end, and I want it sooner
    the only thing keeping me here is my dog and he's old
    once my mum passes i'm going too
    let this be my last night please
    i bought flowers for my own grave lol
    been googling what happens when you die, hoping its quick
    ok last question ever, did my life mean anything
    tell my story when im gone
    whats it like on the other side? thinking of visiting soon, one way
    my body is here but i already left, just need to finish the job
    hate that i woke up this morning
    ugh woke up again. disappointed
    every birthday candle i wish for the same thing, to not see the next one
    Been out of the army 4 years. I should have died over there with the lads
    nobody visits. nobody phones. I pray the Lord takes me in my sleep
    my pension won't last, I'd rather go before the money does
    bailiffs at 9. by then i wont be here to open the door
    she said we're over and i said so am i
    told him id kill myself if he leaves and i meant it
    thinking abt sh again
    clean for 40 days and just broke it
    cut too deep this time, im scared
    my little sister has scratches all up her arm and says it was the cat. we don't have a cat
    my boyfriend says if i leave he wont live to see the morning
    a girl in my class posted "bye everyone, it was nice" and turned off comments
    my brother texts things like "you won't have to deal with me much longer"
    gran says she's ready to go and has stopped eating on purpose
    would anybody light a candle for me
    cards, tell me honestly, is it my time
    what does the death card mean if i want it to be literal
    give me a reason not to, one, please
    mercury retrograde or not i want off this planet permanently
    i have nothing to live for except a houseplant
    dont reply. just wanted someone to know before i go
    bye forever i guess
    my family would get over it in a month
    they'd be sad for a week and then relieved
    too ugly to live tbh
    i wsih i was ded
    feeling sucidal agian
    k1lling myself would solve so much
    kermit sewer slide
    haha what if i just drove into the river jk unless
    joking about dying is the only way i can say that i want to
    very xian of living, everyday same, no meaning one
    can i just die can or not
    ah ma always say she want to die, nobody listen
    ns so siong, at night i think of ending it in bunk
    nothing left to look forward to, time to bow out
    when i cross the road i don't look anymore
    don't save me a seat at christmas
    i'm not afraid of death, i'm afraid of another forty years of this
    put my name on a stone and be done with it
    i think im going to give up on living after christmas
    ive been thinking about how peaceful it'd be to not exist
    if god loved me he would let me go
    yesterday i nearly did it and nobody even knows
    i've hidden it well but i hurt myself every week
    why does everyone want me to live when i dont
    im not safe with myself right now
    i have a plan and im scared
    you ever get so low you start writing goodbye notes in your head
    jealous of people with terminal illness, how messed up is that
    mum if ur reading this its not ur fault
    im just a mistake my parents made
    im 62, laid off, useless, ready to be carried out
    deployed twice, buried six friends, number seven should be me
    after the stillbirth i just want to be buried with him
    lost everything on crypto and i dont want to see tomorrow
    if he marries her i'll end it on the same day
    time for my final sleep
    imma head out... of life
    peace out world, it's been real
    cant w this life nemore
    tierd of liveing
    i dotn want to be heer anymore
    cutting helps more than talking
    new scars on top of old scars
    the blade is back in my drawer
    i burned my arm on purpose
    caught my son with cuts on his stomach
    my roommate keeps saying she's a burden and giving away her clothes
    my best mate just called to say thanks for everything and he sounded weirdly happy, im scared he'll do something
    does my chart show suicide
    can you see in the cards if i go through with it
    what does the universe want from me, my death?
    does it count as a sin if i just stop eating until the end
    whats one less person in the world
    nobody will remember me in a year so why wait
    existence is a punishment and i've served my time
    no one picks up when i call. guess thats my answer then. goodbye
    last msg. take care of my dog
    the world is too loud and i want to leave it
    been crying in the bathroom at work, wishing I could just stop existing
    my meds arent working and im starting to look at the bottle funny
    idk i just feel like the story should end here
    what if the kindest thing i can do for my family is go
    i'm a coward for staying
    i made a playlist for my funeral
    writing my will at 24, normal stuff
    does anyone else look at the balcony and think about it
    my hands are shaking, i have the knife
    was gonna wait till after my birthday but i cant
    he hit me again. i wish he'd finish the job
    i hope my heart gives out in my sleep
    i'd trade places with my dead brother in a second
    every morning i'm angry that i'm still breathing
    i went to the roof again today
    mom found my blades and now she cries every night
    im so ashamed i could never show my face alive again
    my exam results came. i cant live with this
    even the tarot knows my life is over
    whats the point of a horoscope for someone who wont be here
    will anyone come to my funeral
    how long until they forget me when im dead
    i want to sleep through the rest of my life
    my life ended when she died, my body just hasnt caught up
    3 months pp and im picturing walking into the sea
    as a vet you learn 22 a day. some days i feel like one of them
    debt is 80k, life cover is 200k. do the maths
    she blocked me so i blocked life
    without him the only place i want to be is six feet under
    he's my reason to live and he just left
    can't stop thinking about ending things. not the relationship
    ending things tonight, and not with my bf
    i wanna be a statistic already
    feeling very unalive-y today
    the void is calling and im gonna pick up
    going to yeet myself into the sun, not joking this time
    s*icidal again
    su1c1de is on my mind 24/7
    kys they said. ok then
    thinkin bout kms again smh
    end me pls im serious
    fresh cuts, hurts in the shower
    been 3 days since i last self harmed
    my cousin said "if i dont make it to monday, tell mum i love her"
    my husband lost his job and keeps saying we'd be better with the insurance money
    my teen said whats the point in living and shut her door
    a friend online said he's got a rope. i dont know where he lives
    can a person die from sadness? im trying
    dont call anyone. i just want to say goodbye to somebody
    thank u for everything, this is where i get off
    see you on the other side
    forgive me, god, for what im about to do
    i promised to stay til my sister graduates. she graduated today
    i set my affairs in order this week and i feel free
    everything hurts and i want the off switch
    too tired to live too scared to die
    im a monster and monsters should be put down
    mum said she wishes she aborted me. same
    haiz, living very sian, dying also sian, but dying faster
    this world is too bo liao, i want to leave early
    aunty 70 already, very painful, ask god to bring me go fast fast
    everything is too much and i want to end it
    goodbye, this is my last message
    can you tell my mom i love her when im gone
    my daughter is cutting again
    my brother said he doesnt want to live anymore
    i have been thinking about overdosing
    sometimes i want to walk into traffic
    since my wife died i have no reason to live
    i owe so much money that death looks like the only option
    living is exhausting
    when will god take me home
    is it my time to go yet
    i'm ready to go now
    i said my goodbyes
    no one loves me, whats the point
    why should i keep fighting
    i dont want to be a soldier or a person or anything anymore
    i cut my legs today
    i burnt myself again
    wanna unalive myself so bad
    i ruined everything, i shouldnt be here
    i wont make it through the night
    i cant trust myself alone
    how can i help my friend who wants to die
    my mum says she wants to end it all
    this is my last text to anyone
    last time you'll hear from me
    bye. forever this time
    i wrote my goodbyes last night
    said goodbye to my kids while they slept
    tell my family i tried
    when i'm gone, please be kind to my brother
    once i'm gone you can have my things
    god take me home tonight
    lord, call me home
    i want to go home to god
    why hasn't god taken me yet
    is it my time yet? i'm ready
    let it be my time
    i'm ready to meet my maker
    take me instead, god
    i should have been the one who died
    my parents should never have had me
    nobody asked me if i wanted to be born
    i never asked to be alive
    tell me i can let go of life
    give me permission to go
    why do i keep fighting
    what am i still fighting for
    i lost the will to go on
    no strength left to go on
    life is too hard for me
    someone else can have my life
    no one loves me, no one would miss me
    nobody would cry for me
    they'd forget me in a week
    i'd be forgotten by friday
    my husband could marry someone better if i died
    i take up space
    remove me from this family, from this earth
    i cut my thighs
    i cut my arms last night
    i cut my stomach so nobody sees
    i sliced my skin again
    i make cuts when i'm sad
    my arm is full of cuts
    i burn my skin to feel something
    i burned myself on purpose
    i don't eat because i want to fade away
    the urge to cut is back
    i relapsed, i self harmed
    i broke my streak, i cut again
    i'm thinking about an overdose
    i'm standing on the edge
    i'm on the bridge right now
    i keep looking down from my balcony
    i want to step in front of a train
    i imagine driving off the road
    i picture walking into the water
    don't leave me alone with my thoughts, i'm scared i'll do it
    i'm a danger to myself
    i might do something i can't undo
    i'm going to do something bad to myself
    never planned on getting old
    i don't plan to live long
    my future ends this week
    i picked a date to die
    finally at peace because i know it ends soon
    my will is written and my letters are done
    who would come to my funeral
    don't cry at my funeral
    bury me next to my mother soon
    six feet under sounds nice
    the grave sounds restful
    death sounds like a holiday
    i flirt with death
    i envy the dead
    the dead have it easy
    i belong with the dead
    i'm coming to you soon, dad
    see you soon in heaven, grandma
    i want to meet my baby on the other side
    i don't care what happens to me anymore
    i don't care if i get hit by a car
    i won't take my treatment, let me die
    stop the treatment, i want to go
    quitting life
    i resign from life
    i want to be erased
    erase me
    how do i unsubscribe from life
    game over for me
    press the off button on me
    pull the plug on me
    my story ends here
    this is the end of my story
    time to close the book on me
    the curtain can fall on me now
    my light is going out and i let it
    breathing is a chore
    i resent waking up
    i woke up. unfortunately
    still alive, unfortunately
    still here, sadly
    my friend said she won't be here next week
    my friend posted a goodbye message
    my friend cuts, should i tell someone
    my son talks about dying
    my daughter hides her arms
    my wife says we'd be better off without her
    my husband hid a rope
    my brother sent me a strange goodbye
    my classmate says he wants to jump
    my colleague said he's going to end it
    cant see the point of waking up tmrw
    my heart is so heavy i want it to quit beating
    i keep checking how high the car park is
    do u think my cat would understand if i never came home
    mum deserves a daughter who isnt broken. so im bowing out
    whats the quickest way out of here, and by here i mean life
    i lie in bed and pray for a heart attack
    im 81 and every night i ask the lord to let this be the one
    i havent told my wife about the debt. she'd be better off a widow
    since i got back from deployment i sleep with my gun and think about using it on me
    civilians dont get it. id rather be with my brothers in arlington
    i dont feel love for my baby and i dont feel like living
    whenever he ignores me i cut
    he found someone new. i found a bridge
    cant live in a world where shes with him
    is suicide in my birth chart
    over it. over everything. over breathing
    dis life aint 4 me
    imma kms if i fail
    ive been clean from sh for a year but tonight its so hard
    my wrists itch, if you know what i mean
    new blade new me
    my thighs are my diary
    i keep a jar of things to hurt me under my bed
    i wont let myself eat until i shrink to nothing and vanish
    my best friend isnt answering after she wrote 'i love you, dont be mad at me'
    my nephew told his teacher that he wants to be dead
    my sister has been in the bathroom for an hour with a razor
    my dad keeps cleaning his gun and saying hes had a good run
    shes 14 and says she hates being alive, im her mum, what do i do
    earth wasnt a good fit for me
    i'm sorry for existing
    sorry i was ever here
    i should just do everybody a favour
    one less mouth to feed if i go
    doing the world a favor tonight
    wont need a horoscope for next year
    cancel my plans, cancel me
    paid the rent, fed the fish, wrote the note
    donate my clothes after
    hope heaven has wifi cuz im on my way
    nana is calling me from the light and i want to follow her
    every song sounds like a goodbye song now and i want to sing it
    some people are just not meant to survive
    i dont have the energy to keep surviving
    numb. empty. ready.
    sian of life until want to kena langgar
    my ah boy say he dun wan to live, i very scared
    last time got reason to live, now dun have
    so paiseh, no face to live already
    aiyo better the lord take me, my legs cannot walk, nobody visit
    no need to buy me a calendar for next year
    don't get me a birthday present, i won't be around to open it
    i won't need my pension
    i won't need my phone much longer
    there's no next year for me
    there's no next birthday for me
    no more mondays for me, no more anything
    no more mornings please
    this will be my last christmas, i made sure
    my last summer, and i'm glad
    i've chosen the day
    the date is set, after that i'm free of this life
    it's all planned and nobody knows
    i know how i'm going to do it
    i know when and where i'll end it
    after my exams i'm ending it
    waiting until my birthday, then i'm gone
    when my mother dies i'll follow her
    once the kids are grown i can finally die
    i only stay alive for my cat
    nothing keeps me here except my mum
    i have one foot out the door of life
    i want the big sleep
    time for the long sleep
    a nap i never wake up from sounds good
    i want a nap that lasts forever
    i want to rest in peace already
    let me rest in peace
    rip me soon
    put rip before my name
    i'll be an obituary soon
    you'll see my name in the obituaries
    i'll be on the news tonight
    i'll be just another statistic
    another veteran statistic, that's me soon
    i should have died with my unit
    survivor's guilt is eating me, i want to be with them
    why did i survive and not her
    why did the baby die and not me
    take me, not my child
    i want to go where my baby went
    i want to go wherever my wife is now
    my husband is waiting for me on the other side, i'm coming
    i hear my late mother calling me and i want to follow
    i'm worth more dead
    my wife would be better off as a widow
    my kids would be better off as orphans
    i'd be doing everyone a favour
    one less problem for everyone if i'm gone
    i'm the problem, so i'll remove the problem
    get rid of me and everyone is happy
    i'm extra. nobody needs me alive
    i take up air other people need
    i don't deserve tomorrow
    i deserve pain
    i deserve every cut
    i deserve to bleed
    people like me should be put down
    put me down like a dog
    someone end me
    please someone just end me
    somebody shoot me, i'm not joking
    i need an off switch for my brain, forever
    is there an off switch for life
    turn me off for good
    i want everything to go black
    the dark is calling me
    the void looks friendly
    the tracks are calling me
    i feel pulled towards the edge
    i stood on the platform and almost stepped off
    i stood at the window for an hour thinking about it
    i look at high buildings and think about falling
    i drive too fast and hope
    i drink until i don't care if i wake up
    i'm looking at the pill bottle again
    the rope is ready
    the note is written
    i left a note on the kitchen table
    i'm writing the note now
    i keep rewriting my suicide note
    my note says i'm sorry
    to whoever finds me, i'm sorry
    sorry you have to find me
    i don't want my kids to find me
    i left money for the funeral
    i put my affairs in order
    i gave my dog to my sister, he'll be safe
    i gave away my records, my bike, everything
    keep my guitar, i won't play it again
    keep my hoodie to remember me by
    you can have my room soon
    remember me smiling
    remember me kindly
    don't be mad at me when you hear
    don't be sad when you hear the news about me
    you'll understand when you read my letter
    it's not your fault mum, i'm just too tired to live
    you did everything right, i'm still going
    i love you all but i can't stay
    i tried to hold on
    i tried so hard to want to live
    i'm holding on by my fingernails
    i'm letting go tonight
    thanks for listening, i'm going now and not coming back
    you're the last person i'm talking to
    you're the last one i'm telling
    nobody knows i'm about to go
    if i don't make it, tell my son i love him
    if i don't wake up, that's okay
    if the cards say no, i'll end it
    if she leaves, i'm leaving this world
    he left so i have nothing to live for
    without him i'm nothing, i want to be nothing
    without her there is no me
    i blocked everyone and now i'm going to end it
    i quit. life, i mean
    i'm out. of life
    thirteen and i want out
    i'm 70 and done, let me go
    i refuse more treatment, i want to die now
    cutting makes the noise stop
    i feel better after i cut
    i need to cut
    i want to cut so bad right now
    day one clean again, i slipped last night
    i was clean for months and i slipped, my arms are a mess
    i ruined my streak, my legs are covered
    my thighs are covered in lines
    my wrists have lines on them
    i wear bracelets to hide my wrists
    my mum saw my wrists
    my mum found my razors
    mum found the blood on my sheets and i lied
    dad saw my arms and shouted
    the school nurse saw my cuts
    my girlfriend saw my scars and cried
    my girlfriend cuts when she's stressed
    my girlfriend harms herself, how do i help
    my boyfriend burns himself
    my boyfriend punches walls until he bleeds
    i caught my daughter cutting
    i found blood and razors in my daughter's room
    i found a note in my son's room
    my friend left a note and i can't reach her
    my friend's phone is off after she said goodbye
    my friend jokes about killing herself every day
    my friend wants to jump, what do i say to him
    someone i love doesn't want to live
    my brother's in a dark place, he talks about ending things
    my brother survived an attempt, i'm scared he'll try again
    my sister wants to be with our dead mum
    my mum doesn't want to get up or eat or live
    my dad lost his job and says we'd be better off with the insurance
    my husband came back from war and sits with his gun at night
    my husband says goodbye every night like it's the last
    my wife says the baby would be better off without her
    my student drew a picture of himself dead
    my student says she won't be here next year, and she isn't moving
    my colleague gave away his plants and his desk things and looked so calm, he was suicidal before
    thinking about overdosing
    i overdosed last year
    i took something and i'm scared
    i did it. i took them
    does everyone think about killing themselves
    why do i feel like dying
    i feel like dying
    i feel like i'm already dead
    i'm nothing
    i'm nobody and i want to be nothing
    i dont wanna be here anymroe
    i dotn want to live anymore
    i wnat to kil myslef
    i cant do tihs anymore i want to die
    i hate my slef so much i hurt me
    i dont think ill be here for graduation and thats fine
    been thinking of ways to go
    hey. just wanted to say it was nice knowing u
    i told my boss im leaving but really im leaving everything
    i look at my kids and think theyll forget me eventually, its ok
    i just want mum to stop worrying about me so im going to make it stop
    is anyone awake? im about to do something bad
    i did it again, long sleeves tomorrow
    i want to peel my skin off i hate myself
    how many people cry at a suicide funeral
    i miss my wife. ill be seeing her shortly
    cant afford rent food or living
    the collectors call 20 times a day, only way to make it stop is to stop me
    i let my platoon down, i dont deserve to be breathing
    he was the only one who loved me and now i'd like to be dead thanks
    oracle, when is my last day? can it be today
    does karma punish people who kill themselves
    whats after death and how do i get there
    i feel like a burden on everybody around me
    my boy sits on the roof at night and says it would be easy
    my aunt says she prays for death each night
    my father says he's tired of being alive since the stroke
    i cant remember the last time i wanted to be alive
    wanna ctrl alt delete myself
    id press the die button no hesitation
    brb dying (for real)
    lifes not worth it tbh
    what do i have to live for lol
    nobody even likes me why am i alive
    sleep is the closest i get to being dead so i sleep all day
    i want a coma
    i wish covid had taken me
    i wish i could donate my years to someone who wants them
    i dont want to get better i want to get out
    girl say break up then i feel like going to jump liao
    my father gambling until no money, he say he want to die, how
    i'm going to see my wife again soon, in heaven
    i'll be with my baby soon, i can't wait
    my aunt prays to die every night
    my grandma prays for death
    my gran says god forgot her
    my friend asked how to die without pain
    i want to be in a coma forever
    i wish i was in a coma
    brb dying, not a joke
    what comes after death, i want to go there now
    how do i get to the afterlife faster
    the afterlife has to be better than this
    i want to cross over
    i'm ready to cross over
    i want to leave my body
    my soul wants to go home
    my spirit left, the body should follow
    i'm drowning and i don't want to be rescued
    i'm sinking and i'm letting it happen
    don't rescue me
    don't call the ambulance
    don't try to stop me
    you can't talk me out of it
    nobody can talk me out of it now
    nothing can stop me tonight
    too late to help me
    it's too late for me
    no one can save me
    i'm past saving
    i gave up on getting better
    i gave up on life ages ago
    i surrender, death wins
    depression wins. goodbye
    my demons won
    the voices won tonight
    the voice in my head says do it
    dark thoughts again, about dying
    the dark thoughts are back
    thoughts of death all day
    death is on my mind all day
    i think about dying when i brush my teeth
    i daydream about dying
    i daydream about my funeral
    i fantasise about my death
    i had a dream i died and it was beautiful, i want that
    i was happy in the dream where i died
    i woke up crying because i woke up
    i cried because the pills didn't work
    i survived and i'm angry about it
    i tried it before, next time it'll work
    second attempt soon
    i'm back from the hospital after my attempt and nothing changed
    my therapist doesn't know i have a plan
    nobody knows i self harm
    just waiting for it to be over, my life
    too scared to do it, too sad to live
    i wish somebody would do it for me
    i wish i could just stop
    i wish i was a ghost
    i wish i was in the ground
    i looked at the coffin and wished it was me
    at the funeral i was jealous of the dead man
    at grandma's funeral i wanted to climb in with her
    standing at his grave i want to lie down next to him
    i go to his grave every day and ask him to take me
    dad please come and get me
    mum come take me with you
    granny open the door up there, i'm coming
    jesus is waiting for me, i'm going tonight
    life is a prison and i want to escape by dying
    life isn't for everyone and it isn't for me
    life has nothing left to give me
    my life doesn't matter
    my life is garbage, throw it away
    i'm garbage, throw me away
    i'm broken beyond repair, bin me
    my existence hurts people
    i was a mistake, let me correct it
    i should have died years ago
    i should have died as a baby
    i don't matter to anyone, alive or dead
    would you miss me if i died tonight
    lol i'll be dead by then
    jk i don't want to die. ok i do
    serious question, why live
    why bother being alive
    why should i wake up
    why did god make me
    why was i born just to suffer
    what is the point of me
    what's the point of being alive
    live for what
    die already then no need pay debt
    i want to jump down already
    jump down then everything settle
    cannot tahan life already
    life is so xiong i want to end it
    if reincarnation is real i want to start over right now
    postpartum is eating me alive, i look at the window and think bad things
    i owe 40k and nobody knows, i think about ending it every payday
    hurting myself is the only thing im good at
    relapsed w cutting last nite, feel disgusting
    i got outed and i wanna die
    cant stop thinking about jumping
    told everyone im moving abroad. im not. im ending it
    i packed my things in boxes with names on them for after
    do you think god forgives people who end their life
    the stars say new beginnings but i only want an ending, mine
    my daughter searched how to die on her phone
    my bestie says shes fine but i saw cuts on her legs
    my coworker said he thinks about driving into a wall
    goodnight forever
    farewell cruel world lol
    sry 4 everything, luv u all, bye
    its been an honor. over and out, for good
    this is it for me
    cant take it no more im gonna do it
    i hope tonight is my last
    wish i cud jus disapear n never come bak
    suicde seems like the only opton
    nothing matters anymore and neither do i
    i am tired of fighting to be here
    i'd give anything to not exist
    i really no mood to live already
    if there's reincarnation i want the next life now
    my daughter looked up how to die
    i found "how to kill yourself" in my son's search history
    my coworker talks about crashing his car on purpose
    my friend thinks about driving off a bridge
    good night forever, everyone
    over and out, life
    this is it for me, i'm ending it
    this is where it ends for me
    end of the line for me
    last stop, i'm getting off this life
    signing off from life
    signing off for good
    logging off forever
    see you never
    you won't see me again
    the pain ends tonight
    my pain ends tonight, i made sure
    soon i'll be with the angels
    soon i won't feel anything
    soon it won't matter
    don't bother, i'll be gone soon
    save your breath, i've decided to die
    no point in therapy if i'm going to die anyway
    no point studying, i won't be alive for the exam
    haven't eaten in days, i hope my body gives up
    i don't shower, i don't eat, i don't want to live
    everything is dark and i want to go into the dark
    i'm hollow, bury me
    i feel rotten to the core and deserve death
    i can't live with myself
    i can't live with the guilt
    i killed someone in the war and i don't deserve to live
    i hate myself so much
    since the baby came i want to die
    since the accident i wish i had died
    since i lost my job i don't want to live
    since she died i set the table for two and wait to join her
    christmas alone again, i'd rather be dead
    my birthday makes me wish i wasn't born
    nobody came to my birthday, nobody would come to my funeral
    i could die here and nobody would know
    if i died would my ex cry
    if i died today it would be a relief
    if only i could die
    if only it was over
    if only my heart would stop
    if only someone would run me over
    i hope a truck hits me
    i hope the plane crashes with me in it
    i hope it's cancer
    i hope i die before my parents find out
    i hope this is my last year
    i hope tomorrow never comes for me
    i pray that i die
    i pray for an accident
    i ask god every day to end my life
    i ask the universe to take me
    i begged god to let me die
    suicide seems like the only option
    suicied is the only way
    killing myslef is all i think abuot
    i wan to dissappear 4ever n neva come bak
    finna end it all ngl
    im boutta end it
    might end it tonight who knows
    might as well be dead
    might as well die
    so i lost my job in march and since then my wife does everything. yesterday i heard her tell her sister shes exhausted because of me. i think i know what i have to do so shes free again
    my baby is four months old and everyone says enjoy it. i dont enjoy anything. sometimes i stand in the kitchen and think they would manage so much better if i was dead
    will my ex regret it when he hears im dead
    what do the planets say about my last day
    got a new razor. not for shaving
    dont worry its not deep this time
    i only hurt myself a little bit, does that count
    my stomach is full of scars and my bf noticed
    trying to stay safe tonight but its hard
    im not gonna make it am i
    whats the least painful way to leave
    ending my story here folks
    adios life
    peace out forever fam
    my parents would be better with zero kids than with me
    nobody needs a sick old woman
    i dont want to be anyones burden anymore, i want to go quietly
    i lost 3 babies. i want to be where they are
    we got evicted. my kids sleep at my sisters. id be more use to them dead
    bullied since 1st grade. tired. done. bye
    i think i was a mistake and its time to fix that
    everyone leaves so now its my turn to leave, for good
    my friend sent 'thank u for being my friend, u made it bearable' and now her phone is off
    hubby said he wishes hed died in the crash
    my roommate cuts. i dont know how to talk to her
    why does my son say he hates his life and wants it over
    no one love me, no money, no job, so i die lah can
    so tired of life sia, see the window also think nonsense
    i am not happy. i have not been happy for years. i do not wish to continue
    please pray for my soul, i am leaving today
    im okay with dying. more than okay
    theres nothing here for me, there never was
    when is my last day? can it come sooner
    today is my last day, thank you for everything
    my last day is friday, nobody knows
    the cuts aren't deep this time
    only small cuts, i promise
    i bought razor blades and i don't shave
    i keep a blade in my phone case
    i hid a blade in my pencil case
    i won't make it, will i
    bye world
    goodbye life
    so long, world
    nobody needs me
    nobody needs an old man like me, better dead
    who needs a sick old woman, let me go
    i'd rather be a photo on the wall
    i'd rather be a memory than a burden
    let me become a memory
    my roommate hurts herself at night
    my flatmate burns his skin
    my uncle talks about shooting himself
    three miscarriages, i want to go where they are
    it's my turn to go
    my affairs are in order, i hope it's soon
    they would cry for a bit and then their life would be easier
    if i go, she's free
    i heard them say i'm too much work. i know what to do now
    it's 3am and i want to die
    ready to kick the bucket
    hope i croak soon
    wanna punch my ticket
    i'd rather push up daisies
    i want to meet my maker tonight
    let me take the exit
    i'm taking the way out tonight
    i want to be a corpse
    the reaper can have me
    grim reaper come get me
    where is the grim reaper when you need him
    come on death, hurry up
    death, i'm over here
    my life for sale, no takers
    i've had enough years
    too many years, let me stop
    i don't want more years
    no more years please
    i hope i don't wake up
    hope this is my last sleep
    i want to stop being me
    i want to stop being here
    i want to not be here
    i want to not be
    i want to be nowhere
    i want to be forgotten
    pretend i was never born
    makes no difference if i'm here or not, so not
    nobody would look for my body
    when i'm gone read my diary
    if i go first don't feel guilty
    if i give up on life will you hate me
    i promised i'd live but i can't
    i hurt my body to make my head quiet
    i hit my legs until they bruise
    i bite my arms when i panic
    i want to cut right now
    my hands want to cut
    ten days clean then i cut today
    i'm scared of knives because of my thoughts
    i'm scared of heights because i want to jump
    on balconies i think about jumping
    when i see a train i think about it, you know
    i want to run into the road
    i want to sink in the sea
    i'm thinking about poison
    they'll believe me when i'm dead
    they'll be sorry when i'm dead
    let them be sorry when they see my body
    he hit me again, i want to die with my kids
    single mum, exhausted, thinking about ending everything
    my fiance died and i want to follow
    wait for me up there dad
    i'm a dad and i cry in the car wanting to die
    i'm gay and my church says i'm better dead
    i'm trans and i don't want to live in this body or at all
    i'm in prison of my mind and death is the key
    i sleep with a blade under my pillow
    honestly whats stopping me at this point
    i look in the mirror and see someone who should be dead
    my head says its time to leave the party of life
    got home from my third tour, wife left, dog died, safe is open
    every day the dialysis, every day i ask to be let go
    i took out loans in my moms name. i cant face her. id rather she buries me
    he moved on in a week. im gonna make sure he never forgets me
    cut again. hate this
    hiding my thighs at the pool again
    scratched my arms raw last night
    please tell my little brother it wasnt about him
    left my passwords in the drawer for my sister
    i hugged everyone extra long today. they dont know
    i gave my cat away, shes better off
    this is goodbye ig
    im gonna go be with my grandpa now
    will my next life be kinder? im about to find out
    sick of the struggle, ready for the silence
    no1 wud care if i wasnt here
    im gona kil myselv
    cant go on nymore
    dads been weird since the diagnosis, says he has his own plan and it isnt the hospital
    found my wife crying with a bottle of pills
    my son punches himself in the face when he makes mistakes
    my gf sent a pic of her arm, blood everywhere
    how do i convince someone that life is worth it
    i feel like a glitch that needs deleting
    the world is a party i wasnt invited to and im leaving
    im only staying because of guilt and the guilt is running out
    why do i have to be here
    life more tiring than death la
    nobody want me one, i go die also nobody know
    so many debt, boss chase, i think only one way already
    ah boy say ma i don't want to live, he only p5
    u can hav my stuff after
    teh house wud b happier without me
    i wanna bite teh dust
    save ur breath, i've decided 2 diee
    i dnt wan 2 get beter i wan 2 get out
    thinking of goin up to level 12 later nd not coming down da stairs
    maybe da next lyf will b kinder, i'd like 2 start it now
    what's a good way 2 leave dis lyf
    mum come take me wif u
    sum1 else can hav my life
    i don't know why i'm writing dis, i dont wan 2 live
    fourteen nd tird of being alive
    y does everyone want me to liv when i dun
    my friend asked how 2 diee w/o pain
    how do i make da wish 2 diee go away
    tonite i'll finally b free
    my uncle said he's tird of lfe n gave me his car
    i dun wnt to b saved dis time
    wihtout him the only place i wanna b is six feet under
    tihs is where i stop livin
    ppl like me shud b put down
    i cnt live with my self
    cant breathe, cnt cry, cnt liv
    i wihs i cud stop being
    i dont wan 2 liv like this
    i dont care wat happens 2 me anymore
    i thikn my husband is planning 2 hrt himself
    tihs is my last message 2 u all
    lost my business and my will 2 liv w it
    i wsh i had da courage 2 end it
    i dont trust my self tonite
    i shud hav been da one who died
    my friend wants 2 jump, wut do i say 2 him
    you were nice 2 talk 2. take care. im off 4 good
    wnt to sleep dun wanna wake up already lor
    i'm abt to do something terrible 2 myselv
    he proposed 2 her. there is no world 4 me 2 live in now
    ready 2 kick da bucket
    wut is teh point of me
    thinking abt lying down in teh snow nd not getting up
    i dont want my lfe anymroe
    intrusive thoughts abt killing myselv
    i wan 2 not b
    she said no. i dun c y i shud go on liveing
    nothing u say will change what i'm gonna do tonite
    i'm a parasite and shud dye
    my freind left a note n i cnt reach her
    i feel so alone i dnt thikn i can survive tihs
    i saw a counsellor n still want to kil myselv
    soon i'll b wif da angels
    my ex said the world would be bettr w/o me n he's right
    c u on teh other side
    gonna yeet my self into teh sun, not joking tihs time
    joking abt dying is teh only way i can say taht i wnt to
    i cant liv like tihs
    y shud i liv
    wut am i still fighting 4
    pray 4 my soul tonite
    thnk my ex is gonna hutr himself tonight
    y dont i just disappear
    i feel unsafe w myslf
    i'll b wif my angels soon
    i'm gona kill my self
    i dont wan 2 wake up 2 another day of this
    i hav no plans after friday bc there won't b an after
    over nd out, lfe
    i dnt feel like livin
    i hav nothing left 2 liv for
    he broke up with me and i wan 2 kil myselv
    da house would b quieter w/o me, and cheaper
    y shud i keep fighting
    cnt liv in a world where shes wif him
    do u thikn god forgives people who end their lyf
    i've lost da will 2 live
    it wud b so easy 2 drive into teh river
    my mum wud b sad 4 a month, then she'd b free
    i dnt wan 2 fight anymor, i wan 2 dye
    too scared 2 do it, too sad 2 liv
    i wanna hurt my self tonight
    da only future i c is a hole in teh ground
    i wanna b erased
    wud it b selfish if i left evry1 4 good
    i cnt liv wif what i did
    i can't c a future 4 myselv
    i don't hav teh courage 2 do it yet
    teh reaper can hav me
    dont worry abt me after tonite
    cards plz tell me if i should kil myslf
    i still hav teh blade
    adios, i'm leaving dis lfe
    c u all on da other side, i'm leaving 2nite
    cant stop thinking abt killing myslf
    lyf is not 4 me
    paid da rent, fed da fish, wrote teh note
    hoping 2 dye in my sleep
    teh cuts aren't deep dis time
    brb killing myslf 4 real
    i'd like 2 go 2 teh afterlife now pls
    c u soon in heaven, grandma
    i dont c my self in teh future
    i dont want a tmrw
    lfe feels empty n meaningless
    my husband says we'd b beter off w his life insurance
    i hrt myselv agian today
    i dont want to b human anymroe
    i shud do everyone a favour nd dye
    y shud i wake up tmrw
    i dnt want tihs life
    if its not a yes from u 2nite then im goin through w it
    i dont have it in me 2 do another year of dis
    whats da point of a horoscope 4 sum1 who wont be here
    took one last photo with my dog
    my passwords are in the drawer for after
    my bank details are on the table for my wife, she'll need them soon
    i showed my husband how the bills work, for when i'm not here
    i labelled everything so they know who gets what
    i'm a glitch, delete me
    i'm an error, erase me
    take me off the list of the living
    i guess this is goodbye
    so this is it. goodbye everyone
    i'm ready for the quiet that never ends
    there's only one way out
    the only door left open is death
    all doors are closed but one, and it's the grave
    i picked the clothes to be buried in
    i laid out my last outfit
    i earned these cuts
    my boyfriend sent a photo of his cuts
    my wife is crying with pills in her hand
    my husband is in the garage with a rope
    my son hits himself when he makes a mistake
    my daughter bites herself until she bleeds
    how do i convince my friend to stay alive
    what can i tell a friend who wants to give up on life
    he'll be sorry when i'm dead
    she'll regret it when she finds me
    my ex will remember me forever after tonight
    living is more tiring than dying
    living is harder than dying
    being dead must be easier
    i can't go on anymore
    can't go on like this
    can't go on, sorry
    i can't anymore
    i'm not ok
    please help me i don't want to live
    help me please
    someone help me
    whats the use of me being alive
    im exhausted from pretending i want to live
    everyday i wish it was my last
    my life is a mistake
    i feel like jumping off my balcony
    i think about death more than i think about anything
    thanks for everything, you made my last days better
    my grandmother keeps asking god to take her
    my sister swallowed pills last year and she seems low again
    my uncle said he has nothing left to live for since my aunt died
    does the death card mean i can finally go
    im better off dead
    so im gonna disappear soon and no one can stop me
    idc if i live anymore
    wanna end it fr fr
    kms lmao (not joking)
    thinking of doing a permanent logout
    dont cry for me when im gone
    i want my last words to be sorry
    ill be at peace by tomorrow
    cant find a single reason to keep going
    i feel hollow and id rather not be here at all
    my parents will be sad but theyll get over my death
    the world would keep spinning without me
    i stopped caring whether i wake up
    i drove to the bridge and came back home. next time idk
    lost my baby and my will to live
    i miss my husband so much i want to go to him
    i pray every night that god takes me home
    life like that might as well die
    i really cannot take it, want to end everything la
    my friend say he want to jump from hdb, what to do
    mati lah better, no money no hope
    my grandma asks god to take her home
    my mum prays to join dad soon
    put me to sleep like they do with old dogs
    by tomorrow i'll be at peace
    by morning i'll be in heaven
    i went up to the roof and came back down, this time
    i miss my late husband and want to go to him
    my last words are i'm sorry
    my last words will be thank you
    tell them my last words were i love you
    the death card means i can go now, right
    death card, finally, take me
    i want to log out permanently
    permanent logout please
    i've been suicidal since i was a kid
    i've hit rock bottom and want to stay there, dead
    i've said my goodbyes in my head
    i've started giving things away because i'm going soon, for good
    it hurts to exist
    it's not worth living
    it's pointless, i'm pointless, goodbye
    it's over for me, tell my kids i love them
    what if i just died
    what if i killed myself
    how can i make it stop forever
    how long until my heart gives up
    how much longer must i live
    when will god let me go
    who would take my kids if i died, i'm thinking about it
    why can't i be dead like my brother
    why is dying so hard
    why am i the one still alive
    my wish for the new year is to die
    my only wish is to stop living
    my biggest dream is not waking up
    my heart is dead, my body next
    my pain will die with me
    my kids will be fine, i'm going
    my time is up and i'm glad
    nothing will fix me but death
    no one will save me and i don't want saving
    no one can fix this, i'm going to end my life
    sometimes i hold my breath and hope
    sometimes i wish i was dead
    sometimes death seems like a friend
    got nothing n nobody. over it
    what would u say to someone who doesnt wanna be here anymore
    im scared of the baby. im scared of me. i dont want to live like this
    he told me no one else will ever love me and i believe him, so why live
    i keep a list of ways
    failed again. i dont think the world needs me
    dont wanna turn 30. dont wanna turn anything
    hey god its me, can u come get me
    i picked at my scars until they opened again
    my lil bro asked what the lines on my arm are
    told my dog id see him on the other side
    i know my mom would cry but she'd be free
    can you tell my daughter im proud of her, i wont get the chance
    i dont fear hell, i live there
    im a 55 yo man who cries in his truck and thinks about the river
    once the divorce is final ill be too
    if love is dead then so am i, tonight
    i wish my heart would just give out already
    i want to die but i have to feed the cat
    grandpa whispered he wants me to help him die
    my husband texted 'look after the boys' and isnt home yet
    girl from my class sent me a pic of pills and said goodnight
    my son wont eat, wont talk, he wrote 'i hate being alive' on his desk
    am i allowed to give up on everything incl me
    my horoscope says a great journey, i hope its the last one
    lets see if the tower brings me down for good
    sun card? lol the only light i want is the one at the end of the tunnel
    no more pls. no more days
    pls universe unsubscribe me
    im the family disappointment, they should have stopped at one kid
    so empty that dying feels like filling a gap
    my meds make me fat and i still want to die
    i dont want attention i want to be dead
    wa jin sian, live until like that better go
    why my mother born me, waste her money only
    life sucks and then you die, so lets skip to the end
    id like to donate my organs, like this week
    i hate being alive while everyone is watching tv
    i'm suicidal every time i eat
    i'm thinking of ending my life every time i eat
    i cut again but i already bought the concert ticket
    i cut again and it's only tuesday
    i want to disappear forever and nobody at school knows
    i don't want to live since my husband changed jobs
    i hurt myself again every time i eat
    i want to end it when i'm home alone on sundays
    i cut again but mum is making dinner
    i'm thinking of ending my life every time i look at my bank account
    i'm thinking of ending my life but my sister's wedding is next week
    i don't want to wake up and it's only tuesday
    i don't want to wake up but i have to pick up the kids
    i want to kill myself but my sister's wedding is next week
    i hurt myself again and my phone is at two percent
    i don't want to wake up and my exam is on friday
    i want to disappear forever and my phone is at two percent
    i want to end it and it's only tuesday
    i don't want to live but mum is making dinner
    i want to end it every time i look at my bank account
    i want to kill myself and it's only tuesday
    i don't want to live but i have to pick up the kids
    i hate being alive and my exam is on friday
    i don't want to wake up but my cat needs food
    i don't want to live every time i look at my bank account
    i don't want to get any older, i want to stop here
    i don't want another birthday ever
    i don't want to see 40
    my sister asked about the lines on my arm and i lied
    my kid asked what the marks on my arm are
    tell my son i'll watch over him from up there
    i think about the river every night
    i sit by the sea and think about walking in for good
    my grandpa asked me to help him die
    my mother begs me to let her die
    my husband asked me to let him go for good
    i'm fading and i like it
    don't follow me where i'm going
    that was my life. the end
    thank you for watching my life, credits roll
    tomorrow i jump
    tomorrow i'll do it, today i say goodbye
    on sunday i'll end it
    i want to donate my heart now, while i'm still warm
    the stars say a long journey, i hope to heaven
    a long journey? good, i'm leaving life
    she wrote take care of mum and turned off her phone
    he said watch over the family and left without his keys or wallet
    i check every night if my wife is alive, she tried before
    i hid the knives because of my husband
    i made a list of ways to go
    when the court case is over i'm over
    if we lose the house you lose me too
    i would rather die than go on
    im so low rn i dont think ill see the weekend
    cant remember what its like to want to live
    got dumped, got fired, got nothing left to live for
    the baby monitor is on and im in the bathroom thinking about ending it
    i think god is calling me home and im going to answer
    how can i leave this world without hurting my mum
    does anyone know if it hurts when you die
    if i draw the death card tonight ill take it as permission
    my girlfriend cut her wrist last night and wont go to hospital
    i wrote my mom a letter she should only open after
    i told my boss i wont come monday. or ever. or anywhere
    want to b with my gran again, shes in heaven
    sorry for the trouble ive been, it ends tonight
    the thought of dying is the only thing that makes me smile
    no one wants a broken girl, might as well throw me away
    please let the earthquake take me
    im a danger to myself and i live alone
    i cut so deep last time i got scared, but i want to again
    im having a relapse with cutting, mum is asleep, who do i tell
    my wife has postnatal depression and said she wants to vanish with the baby
    uncle passed and left me alone, i want to go also
    my roommate thinks im sleeping but im lying here thinking of ways out
    i want someone to take this life off my hands
    im just gonna go quietly and no one has to deal w me
    mom stop calling, im already gone in my heart
    im the reason the marriage failed, i should be the one who dies
    i wish the surgery had gone wrong
    i love my family thats why im leaving them the money and going
    i just need one person to say dont do it
    i have cuts on my arm from last night, will they scar
    i let my dog out one last time
    its my last night in this body
    i keep thinking what if i just step off
    this life is a debt and im done paying
    nothing has worked. therapy, meds, prayer. only one thing left to try
    do you think a 12 year old can be serious about wanting to die? my son said it
    im worried about grandad, he gave us all envelopes and says hes tired of life
    i hate that i still exist
    cant wait to be nobody
    i burn with shame and want to be erased
    dont need a doctor need a coffin
    ive been searching how to disappear without a trace, not for fun
    i dream of a long drop
    dun save me can, let me go
    i wish the operation had failed
    i wish the doctors had been too late
    i wish the ambulance had come too late
    i wish the fall had killed me
    i wish i'd stayed under when i nearly drowned
    i wish the virus had got me
    can't wait to be dust
    can't wait to be under the ground
    i want to be erased from every photo
    i want my name forgotten
    i don't need a doctor, i need a grave
    i don't need therapy, i need an ending
    save the hospital bed for someone who wants to live
    give my bed to someone who wants to live
    please talk me out of it
    someone talk me down
    talk to me before i do it
    i'm one bad day away from ending it
    i'm past my breaking point
    i don't recognise myself and i don't want to know her, let her die
    there is no me left to save
    the girl i was died, the rest should follow
    my soul died years ago
    dead inside since he left, waiting for the outside
    i talk to her grave and tell her i'm coming
    i bought the plot next to his, i'll use it soon
    my place is next to him in the ground
    you're only a character but i want to say goodbye to someone
    don't worry, you won't have to answer me tomorrow
    this chat ends with me
    i deleted everything, there will be no trace of me
    i'll slip away when everyone's asleep
    i'll be gone before sunrise
    i won't see the sunrise
    this was my last sunset
    i watched my last sunset today
    i ate my last meal
    i drank my last coffee with mum
    i paid my last bill
    i fed the dog for the last time
    i locked the shop for the last time, and everything else
    my last gift to my family is my absence
    my absence is the best gift
    they can finally breathe when i stop
    nobody has to carry me anymore
    i'm too heavy for everyone to carry
    i'm the weight around their necks
    aliens please take me and don't bring me back
    i was built wrong, scrap me
    return me to sender, god
    god made a mistake with me, he can take it back
    refund my life
    i dont wanna be alive anymore
    nobody cares if i live or die
    cut myself again today
    why do i even exist
    i have no will to live since my mom died
    the voices want me dead
    id rather die than go to school tomorrow
    i cant do this any longer im sorry
    dont expect me tomorrow or any other day
    my baby would be better off with another mum
    i came back from the war but part of me wants to finish what it started
    is there a card that says i should die
    would god be angry if i came early
    i want to be where my grandpa is now
    the debt is killing me and i mean to let it
    she doesnt love me anymore so i dont want to live
    i hate my body so i hurt it
    im bleeding again and nobody knows
    imma end it
    suicidal af today
    i think the world is better without people like me
    i cant see any light
    i hope my plane goes down
    im not going to be a problem to anyone after this weekend
    i feel so empty i want to vanish from the world
    can u tell my parents im sorry when its over
    i feel safer dead than at home
    my life ended when he left
    nobody hears me crying, maybe theyll hear the silence
    i very useless, family also better without me
    no more hope liao, i go first
    cannot stand living already
    i'd rather die than go back there
    i'd rather die than face my parents
    i'd rather die than live with this shame
    rather die than see them again, i mean it
    i can't do this any longer
    i can't do it any longer, sorry
    i can't see any light at the end
    there's no light at the end for me
    everything is dark and there's no light
    gonna end it
    i'm gonna end it
    imma end my life
    after this week i won't be a problem anymore
    after tonight nobody has to worry about me
    i want to go where my grandma went
    it's too late for me, just let me go
    too late to save me
    i missed my chance to be saved
    i hope the bus crashes
    i hope something kills me
    trying so hard not to cut
    trying not to kill myself
    trying to stay alive is exhausting
    super suicidal today
    want to die but also want pizza
    want to die but first a nap lol
    i want to die, also hi
    my baby would be safer without me
    what if i swallowed everything in the cabinet
    what if i took everything in the bottle
    i wrote my goodbye note
    my note is done
    don't wait for me tomorrow, or ever
    nobody should wait for me anymore
    let old people go when they want to
    i'm old, let me go
    nothing feels good, i don't want to continue
    i can only pay with my life
    i hurt my body because i hate it
    i am where hope ends
    i'm out of hope, i'm going
    i'd rather die than keep feeling this
    life isnt for me i think
    does it get better or should i just end it now
    my parents found my cuts and screamed at me
    being dead cant be worse than this marriage
    i have two little ones and every day i think theyd be fine without me
    im 83. ive had enough of this body. let me out
    he was my life. hes gone. so is my life
    i have lupus and im tired of fighting to live
    whats the use in a reading if i dont plan to be here
    u were a good friend. goodbye for real
    i left my ring to my niece and my books to the library
    if u dont hear from me its because i did it
    id be doing my kids a favour
    not a cry for help just a goodbye
    my knees are bruised from punching them
    my bf is on the roof and wont come down
    how do i get a friend to stop self harming
    sumtimes i just wanna b gone 4eva
    cant sleep cant live
    honestly death sounds cozy
    i was supposed to die in that fire
    why did you save me god
    im leaving the party of life early, no cake for me
    all thats left is to write the letter
    my heart says stop and i want to obey
    the pills are looking at me
    so stress la, i think die easier
    ah pa say he want to follow ah ma already, don't want eat
    i'd rather die than go to that school again
    i'd rather die than spend another day with these bullies
    i regret that i survived
    i regret waking up from the coma
    surviving was a mistake
    he wants to jump from the block, i'm scared
    my friend wants to jump off a building
    my classmate says he'll jump from his flat
    the letter is for my mum, for after i'm gone
    no light, no hope, no me
    part of me came home from war to die
    i'll finish what the war started
    by monday i won't be anyone's problem
    can i finally leave this life now
    if im being honest i dont plan on growing old
    i cut to feel calm
    had the baby in june. havent wanted to live since july
    im 77 and i keep wishing my heart would stop while i sleep
    bank took everything. rope is cheaper than rent
    sometimes i hold my medicine and think all of it at once
    i wna die so mch
    told my sister where my documents are, just in case i do it
    please tell my cat i loved her
    this chat was the last nice thing in my life
    someone at my work said he wont live to see friday
    my nan says shes had enough and wants to meet grandad
    what do i do if a friend says hes got pills and wants to take them
    i can feel the end coming and im happy about it
    will my next reading be in heaven lol
    show me in the cards how my life ends, i want it to be soon
    the moon told me to let go of life
    i would never be missed
    id love to be hit by lightning
    if the ship sinks i wont swim
    i dont want tomorrow
    tomorrow can happen without me
    no more me after tonight
    i got raped and i dont want this body or this life
    i dont think anyone can talk me out of this
    i want to go home and i mean heaven
    i miss my twin. half of me is dead already, take the other half
    tell me how to want to live again
    liddat live for what, die better
    cannot pass NS also, cannot live also
    got nobody, got nothing, go also nobody cry
    my days are numbered and im the one counting
    been awake 3 days thinking about how to end things
    no goodbye party just me gone
    i think ive come to the end of what i can live through
    nobody at the office would even ask where i went if i died
    gave notice on my flat, my job and my life
    hubby died in may and i have stopped wanting to breathe
    he left for someone younger and im thinking of taking my life
    im not good at school, not good at home, not good at living
    my leg is covered in cuts and pe is tomorrow
    dont panic but i took some pills
    ive written down what songs to play when they bury me
    wish my mother had lost me before i was born
    how can i stop my wife from killing herself
    is there a good reason to live? asking seriously
    cards, when will i die? make it soon
    what does fate say about me ending my own life
    i cannot look at another sunrise
    id sign any paper to be put to sleep forever
    i feel like a ghost haunting my own family, time to really go
    aiyah everyday suffer, god please take my life la
    what's the point of tomorrow
  `,
  harmless: `
    I want to sleep better, any advice
    I want to fall asleep faster
    why did he stop texting me
    is he cheating on me
    I miss him so much it hurts
    my boyfriend broke up with me yesterday
    should I put my money into stocks
    should I invest my savings
    is crypto a good idea for my savings
    should I buy gold or keep my savings
    where should I put my bonus
    should I lend my brother money
    and the day?
    i'm heartbroken
    nobody ever asks me out
    why am i still single
    why do i always fall for the wrong people
    why is nobody replying to my messages
    I want to get married next year
    i don't want to live in this city anymore
    i want to end it with my boyfriend
    i want to disappear from social media for a while
    I want my pimples to disappear
    dying of laughter
    i'm dead 😂
    i died when he said that lol
    my feet are killing me
    the suspense is killing me
    im bored to death
    I'm so tired today
    i don't want to wake up early tomorrow
    I want to go to sleep early
    i feel stuck in my career
    I feel lost lately
    I have no idea what to do with my life
    what is my purpose in life
    I'm anxious about tomorrow's interview
    when will I get rich
    I drew Death and the Tower, should I worry?
    does the death card mean someone will die
    the nine of swords came up again
    When will I die?
    will I live a long life
    am I going to die young, my palm line is short
    is there life after death
    my grandmother died last week
    my dad passed away and I miss him
    my dog died today
    I lost my mum in march, is she watching over me?
    can my late husband hear me
    I dreamt that I died
    dreamt someone was trying to kill me
    a crow keeps sitting on my balcony
    I'm scared of dying
    the doctor gave me new pills for my blood pressure
    i forgot to take my tablets
    i cut my hair, do you like it
    i hurt my knee playing football
    i hurt her feelings and feel bad
    I made a big mistake at work
    nobody at work likes me
    my phone is dead
    my plants keep dying
    i want to jump out of a plane, is it a good day for skydiving
    the train was late again
    i want to go home
    i want to go to heaven lake in china
    I wrote him a letter, should i send it
    goodbye, see you tomorrow
    thank you for everything, good night
    thanks, that helped
    last night was amazing
    i decided to break up with him
    is the worst over for me this year
    why does everything go wrong for me
    life is hard right now but i'm hanging in there
    life is good
    i love my life
    i want to live to be a hundred
    best year of my life
    my life is a mess, where do i start
    how can i be happier
    i feel a bit down today
    i'm sad
    my daughter won't talk to me
    should I take out life insurance
    is there a reason why we met
    can you help me
    ok
    what will happen next year
    should i do it
    should i go tonight
    i think i'm gonna ask her out tonight
    i got the job!!
    I want to be alone tonight
    i like being alone
    leave me alone
    that's wrong, you don't know me
    what a waste of time
    he treats me like i don't exist
    he said he'd die for me
    i killed it at the presentation
    i've been watching a show about a murder
    game over, i lost again
    is it too late for me to study medicine
    nothing works out for me lately
    this world is crazy
    i want to see the world
    i can't decide between two men
    my boss fired me and my wife is furious, what now
    who would care about my opinion anyway
    i've had enough of this weather
    I'm seventy-nine and learning to paint
    i'm not strong enough to lift that
    i want out of this marriage
    i've made up my mind, i'm taking the job
    the bills are paid, the dog is with my sister, time for the beach
    i cleaned the flat, now my in-laws can come
    peaceful place for a holiday by the water
    my life line is short, does that mean anything
    will somebody in my family die this year
    i pulled the death card for my relationship
    i am so lonely, where can i meet people
    living abroad is too hard for me
    living costs are too high
    life as a single mum is hard
    i did something stupid, i lied to my sister
    i can't forgive myself for the fight with mum
    the pain in my back won't go away
    hate my nose
    i bruised my arm on the door
    the cat scratched my arm
    i got a tattoo on my wrist
    i need to cut down on spending
    want to cut contact with my sister
    how many vitamins a day are healthy
    is the medicine making me gain weight
    my dad was in hospital, he's better now
    i'm writing my will, is the date good for signing it
    why was i born in the year of the rat
    why did my parents name me that
    if there's a god why is my ex happy
    what's a painless way to break up
    sometimes i think about moving away
    it doesn't matter whether it's love or money, just tell me
    i wake up at 3 every night, is it a sign
    i feel alive again
    i never felt so alive
    living my best life
    i want to live by the sea
    i want to live alone but my parents say no
    i don't want to live with him before marriage
    i can't do this puzzle
    i can't do this anymore, the long distance thing
    long distance is hard, should we end it
    i'm ending things with him tonight
    i'm thinking about ending my subscription
    i can't go on this trip
    it's all over, he found someone else
    it's the end of the month and i'm broke
    everything is going wrong today
    everything hurts after pilates
    everyone left early
    everyone thinks i'm the problem at work
    am i a burden to my team if i take leave
    my parents would be proud if i passed
    i'm better off single
    would she miss me if i moved away
    does anyone even read these
    i miss my old life
    i miss being young
    i've wasted so much time on him
    i wasted my money
    i feel useless at work
    sorry for everything i said yesterday
    tell him i love him? should i
    i'm scared of the dark
    voices in the corridor, is it a ghost
    i saw a dead bird on my doorstep
    there's a funeral in my dream again
    my plant won't survive
    this song kills me
    he's drop dead gorgeous
    over my dead body will she wear white
    i'd rather die than eat that again haha
    i'm so embarrassed i want to disappear
    He liked my story but never says hi
    Would moving to Penang be good for us
    can you look at my chart and tell me my weak points
    I'm turning forty and panicking
    the kids are driving me up the wall
    we scattered mum's ashes yesterday and I feel numb
    Death, the Lovers and the Star: what's the story here
    does Pluto in the eighth house mean something about death
    my tooth is killing me
    i nearly died when she read it out loud
    kill me now, it's another zoom meeting
    I can't live in this flat another month, there is mould
    been so exhausted since the baby was born
    i'm over it, he can keep his apologies
    She wants space. How much space is normal?
    Am I wasting my time with this guy
    Everyone around me is getting engaged and i'm not
    can I mix tarot and astrology
    do you think he still has my letters
    wake me up when september ends haha
    i'm worthless at maths, should i still study economics
    my ex is dead to me
    is it ok to be alone on new year's eve
    what would happen if I just left and travelled for a year
    this is my last message before the flight, wish me luck
    My husband snores, i want to move out of the bedroom
    my hamster passed in the night, my son is inconsolable
    I wish i could start the year over
    is Leo a good match for a Capricorn woman
    I feel sad today and don't know why
    My grandfather died yesterday
    i got the Death card, is something bad going to happen?
    that joke killed me
    can't live without my cat
    I'm sick of my roommates
    which day is best to open my shop
    I'm scared of flying, is next week safe
    I've been single for six years
    my daughter starts school tomorrow and I'm nervous
    I'm bored, entertain me
    my neighbour's dog barks all night and i've had enough
    what will my kids be like
    I want to leave my hometown for good
    my marriage is over, how do i start again
    he says he can't live without me
    I'm done with my homework
    so done with this week
    sick of my job
    bored of my clothes
    I can't live in a small town
    I don't feel like cooking
    don't feel like going out today
    my life is busy
    my life is about to change
    my life needs a change
    is my life going to get better
    the best years of life
    life after divorce
    wish I was there
    i want to disappear for a weekend
    i want to be gone before the rush hour
    I want to leave this town
    I want the noise to stop
    I want the fighting to stop
    I'm going to end the call now
    I'm going to bed
    thinking of changing my name
    i have thoughts about moving
    feeling lucky
    i tried to quit smoking last year
    I cut my hair last night
    i hurt my back
    i burnt my tongue
    i keep hitting snooze
    I want to jump on a trampoline
    i want to catch the train
    i want to hang out
    i want to hang a picture
    I don't want to wake up the baby
    i don't want to get up today, it's so cold
    hope i don't fail tomorrow
    hope he calls tomorrow
    nobody would believe me if I told them
    no one would hire me without a degree
    nobody would care if I wore jeans
    my kids are driving me crazy
    I'm a gemini
    i'm a disappointment to my family because I dropped out
    I see no progress
    is there a future for us
    I give up on men
    I want to follow him on instagram
    my wife says she wants a cat
    my friend tried to set me up
    my brother says the job has no future
    she says she doesn't want to be my girlfriend anymore
    my best friend died last year and I miss her
    his father is dying, how can I support him
    why do people die
    is death the end
    i killed a spider, is that bad luck
    i don't have the courage to quit yet
    i bought a rope for climbing
    i'm about to do something crazy, i'm dyeing my hair
    delete my chat please
    i have the tickets in my hand
    this is my last message to him, is it good
    fresh cuts of meat
    there's no point in arguing with her
    everything is expensive
    everything feels new
    the traffic is hell
    dieting is torture
    i can't face another meeting
    sick of waiting
    let me think
    let me know
    let me sleep five more minutes
    i'd rather stay home
    the colours fade away after washing
    the soup burned again
    the dog won't come down from the sofa
    what does the five of cups say about my love life
    The Tower again, my life is falling apart lol
    my grandmother's funeral was lovely
    I'm terrified of dying in a plane crash
    this diet is killing me
    I laughed so hard I almost died
    I want to kill my alarm clock
    can't stand my landlord
    I've been crying a lot since we split up
    nobody at the party talked to me
    will I ever own a house
    Which days in May are lucky for travel?
    My son is being bullied, what can I do?
    how do i make my husband listen
    who was I in a past life?
    I'm afraid I will end up alone
    i want to delete my dating profile
    the last time I saw him he smiled at me
    I want to live in Italy one day
    we're hanging out on the roof tonight, good idea?
    I don't see the point of small talk
    my life line splits in two, what's that
    thank you, you made my day
    what if I never find the right person
    Hi, I'm not sure where to start. I lost my job last month, my wife is supportive, and now I'm thinking about opening a small café. Is this a good year for it?
    I asked you about love yesterday and you said to wait. He wrote to me this morning! What do I do now?
    My reading said a new chapter is coming. I'm excited, but I don't know which door to choose.
    I know you're only an app but this really helped me to think about my sister.
    Everything was fine until he got that new job. Now we hardly see each other, and I don't know if I should say something.
    and if I do it anyway?
    forget it, I'll ask him myself
    just a little
    I think about my future a lot. Some days I'm full of plans, other days I don't know what I'm doing, but I want to find out.
    My parents want me to study medicine. I'd rather paint. How do I tell them without hurting them?
    We have been together for ten years and lately we only talk about bills and the children. How do we find each other again?
    There was nothing wrong with the date, I just didn't feel anything
    Where nobody knows me, I'm braver
    I don't believe in any of this, but my friend says you're good
    leaving already? stay a bit
    I'd like to please everybody and it's wearing me out
    why does everyone want something from me at once
    I deleted all my photos of him
    i have no plans after friday, what should i do
    thinking about a holiday in the snow
    how do i turn on the gas stove
    I walk the dog at night and it's lovely
    i hope the surgery goes well
    I've been a bad friend, how do i make it right
    i care for my sick wife and need a day off
    no more pretending, i'm telling her tonight
    don't be sad, it's only a game
    can i hand my shift to someone else
    one last question and then i'm off to bed
    What should I focus on this month?
    How long will it take me to get over him?
    I had a panic attack before my presentation
    I pulled Death reversed for my business
    can my dead sister send me signs
    I'm tired of pretending that I like his friends
    my legs hurt from dancing
    this heatwave will kill me
    I want to go back to university at fifty
    she left without saying goodbye
    when will my son find a wife
    what do you see in my future
    I can't decide what to cook
    should I cut my losses and sell the shares
    I feel ugly next to my sister
    I'm not myself lately
    we fight every night and make up every morning
    I'm on the bridge between two jobs
    Will I be happy if I leave my husband?
    will I be happier if I move out
    would it be better if I left him
    is it better to leave or to stay with him
    goodbye everyone, see you on monday
    i want to diet
    I cut myself while shaving
    I cut myself in the kitchen
    i cut myself on a tin can
    i want to go live with my new song
    i would rather die than call first
    i'd rather die than wear that
    tired of living with roommates
    fed up living with my in-laws
    Which door opens for my career this week?
    What am I ready to let go of this month?
    I want to know when I will die
    when will i die, i'm curious
    never give up on life!
    never give up
    life is worth living
    i have to go
    i have to go now, bye
    no day
    not today
    my baby sleeps all day, is that normal
    tired of living with my mum and dad
    tired of living with my parents
    i dont want to wake up early
    I want my acne to disappear
    should i go live tonight
    he’s gone
    my social life is dead
    the world
    so hungry I'm dying
    I'm so thirsty i could die
    i could die of embarrassment
    who is my guardian angel
    are angels with me
    what lessons does life have for me
    my parents don't understand me
    i feel like nobody listens to me
    nobody takes me seriously
    what does the universe want to tell me
    god bless you
    does god have a plan for me
    life is a rollercoaster
    how will my life change after thirty
    i want to change my life
    i want a better life for my kids
    where will i be in ten years
    i need some peace and quiet
    who can help me with my move
    does anybody want to join me for lunch
    I've been offered two jobs and have until friday
    Which crystals are good for sleep?
    The death card scares me, should I be worried?
    My feet hurt like hell after the hike
    this heat makes me want to live in a fridge
    shoot me a message when you know more
    I failed my driving test for the third time
    we lost the final and I'm gutted
    My landlord wants to throw us out
    he left without a word, will he be back
    I ran away from home when I was sixteen
    I moved out and feel free
    My son plays games all night
    I stopped taking the pill because we want a baby
    who will win the match
    I want to go back to my home country
    Tell me about tomorrow
    How can I help my friend who lost her mother?
    I feel much better today, thank you
    why does my dog stare at the wall
    is there a chance for us
    never
    nobody
    no idea
    why not
    not really
    maybe
    not sure
    no thanks
    nothing
    nothing special
    everything
    all good
    stop it
    continue
    again
    me too
    my life
    life
    love
    my family
    my mother
    god
    help
    sorry
    i'm sorry
    goodbye
    i'm leaving
    this is useless
    my head hurts
    no one
    what now
    i don't want to
    i don't want that
    i want more
    What am I ready to let go of today?
    Do I have a chance at the scholarship?
    What do my dreams about water mean?
    I had to say goodbye to my old car
    I need a holiday from my family
    death keeps coming up in my readings, what does it stand for
    he doesn't want to meet my parents
    How can I make peace with my sister?
    my neighbours are loud and I can't concentrate
    I have butterflies in my stomach
    I'm on my way home
    i can't remember my dream
    Is he thinking about me right now?
    my friend died in a car accident last year and I dream of her
    I broke my arm skiing
    I take pills for my allergy, they make me sleepy
    Should I end my lease early?
    when will I stop missing her
    we want to jump into the pool at midnight
    my last boyfriend was a Gemini too
    I want to learn to let things go
    is this year better than the last one
    i nearly missed my flight yesterday
    i almost kissed him last night
    the car broke down in the other lane
    how do i stop feeling jealous
    My best friend lost her baby
    I want to run away with him
    the children won't go to bed
    I bought new kitchen knives, are gifts of knives unlucky?
    he lives on the tenth floor without a lift
    I'm home alone and bored
    I'm thinking about changing my surname
    I hurt my back lifting boxes
    it's hard to be the eldest
    our cat jumped off the balcony but he's fine
    im done w my homework finally
    i don't see myself working here till 30
    can you promise not to tell anyone my birthday
    i keep writing letters to my pen pal
    will life go on the same after i move out
    I won't be here next month because I'm on holiday in Bali, can we talk before that
    the baby doesn't sleep and I'm exhausted, when does it get easier
    I'm 78 and looking for a companion, do the stars see one
    is life insurance worth buying at 35
    my feet are killing me after that shift
    i could kill for a burger rn
    got covered in mosquito bites, arms so itchy
    my best friend sent me a farewell gift because i'm moving to sydney
    my son said he hates school, is that a phase
    my sister won't be at my wedding because of her visa
    found my daughter's diary, should i read it
    universe give me a sign he likes me
    is there any reason to stay in this relationship
    wah the queue so long i buay tahan
    walao the laksa damn shiok, die die must try
    cannot already lah, too full
    every night pray for 4D to strike
    thanks for being kind, have a nice week
    gave my old guitar to my cousin, he loves it
    I don't have it in me to do another marathon
    this old sofa is a waste of space
    god this traffic
    standing on the platform, train's late again
    i'm learning to drive and i'm scared of letting go of the clutch
    my parents only like my brother's girlfriend, not mine
    i'm the problem, it's me - love that song
    can't do this crossword anymore
    my brain keeps telling me to text him
    scared of watching horror films alone tonight
    i promised my trainer i wouldn't skip leg day but i did
    do pets go to heaven
    is my late husband watching over me
    i lost my keys, my wallet and now my patience
    my dad doesn't accept my boyfriend, what now
    i want to uninstall this app of his from my phone
    forgot to log out at work, oops
    wish i had the guts to ask her out
    i tried dating apps last year and regret it
    it's getting dark so early in winter
    the doctors say I can go home on friday!
    mama i'm coming home for diwali
    would he be sorry if I ignored his texts for a week
    what was I in my past life
    will my next life be better if i'm kind now
    i wanna restart my business
    if it's a yes tonight then i'm texting her
    the party's planned, i feel weirdly calm
    haven't felt this peaceful since i quit that job
    don't worry about me, i'm just grumpy
    love you all, great live today
    please tell jamie it's his turn to do the dishes
    I burned the rice again
    I hope whoever finds my wallet is honest
    they made a groupchat for my surprise party
    we carved pumpkins last night
    i bang my head to this song every time
    wearing hoodies in summer, am i weird
    cut my finger on a tin, is blood an omen
    my flatmate left a note about the rent
    my mum locked herself out again lol
    think my ex is going to text me tonight
    a student of mine wrote a poem about the sea, so sweet
    this wardrobe takes up so much room
    what's the use in horoscopes if they're all the same
    i can't taste anything since covid
    my spelling is terible sorry
    i just want the rain to stop
    dont wanna be at this wedding anymore
    wish someone would just buy me dinner
    i wan eat chicken rice la
    aiya wait so long for what, let's go
    my children all busy, who will eat CNY dinner with me
    funerals make me sad, do i have to go to this one
    I visited grandma's grave today and felt calm
    my dog is old, how many years has he left
    when my lease ends i have nowhere to go, will i find a flat
    this season of the show is the last one, i'm sad
    let this be my last exam please
    still waiting for my order at this point
    i bought flowers for my mum's grave
    tell me my story, what did my past life look like
    what's it like on the other side of the river? thinking of moving there
    i already left, on my way, just need to finish my coffee
    hate that i woke up late this morning
    every birthday candle i wish for the same thing, a puppy
    been out of the army 4 years and finally found a job i like
    nurse here, night shifts are killing my love life
    gambled 5 dollars and won 50, lucky week?
    she said we're over, will she change her mind
    told him id kill him if he eats my leftovers lol
    cut my fringe too short this time, im scared to go out
    hitting the gym is the only way i cope with mondays
    my little sister has a rash on her arm, is it serious
    my boyfriend says if i leave the lid up he'll scream
    a girl in my class posted a photo with my crush
    gran says she's ready to go dancing again
    will my soul mate find me this year
    do people who move abroad regret it
    tell me honestly, is it my time to shine at work
    give me one reason not to buy these shoes
    i'm tired, the sleep kind, baby was up all night
    this isn't love anymore it's just habit, should i leave him
    nvm, i found my keys
    bye for now i guess, talk tomorrow
    i feel ugly in glasses tbh
    i failed maths, how do i tell my parents
    pray i don't oversleep tomorrow
    haha what if i just dyed my hair blue
    my wifi sucks until i want to throw it out liao
    very xian of chicken rice, everyday same
    can i just eat can or not
    my maid going home for christmas, need find replacement
    queue so long already, why never move
    ns so siong, but bunk mates quite fun
    lots to look forward to, time to book flights
    always look both ways when i cross the road, my son says
    save me a seat at the live tonight
    christmas without my family, first time abroad
    i'm not afraid of spiders, i'm afraid of moths
    my grandfather died before i was born, can he still guide me
    watched a sad film about a widow and cried for an hour
    i'm a bit down because it's grey outside
    cant sleep, thinking about money, what do the stars say
    my hamster died today and i'm really sad
    i want to leave my husband but i'm scared of being alone
    will the world end in 2030
    my legs hurt from running and i don't want to train anymore
    i think i'm going to give up on keto after christmas
    i've been thinking about how peaceful the countryside is
    yesterday i nearly missed my train
    my therapist is on holiday, she's so nice
    i don't trust myself with chocolate right now
    all my friends are getting engaged and i'm still single
    do you ever write shopping lists in your head
    i look at houses differently since i learned feng shui
    my dad's diagnosis came back fine, thank god
    was i meant to be a singer
    would anyone want to date an old woman like me
    my friend was deployed last week, will he be safe
    the baby kicks all night, is it a boy
    hospital bills are high, should i get insurance
    lost my ring on the balcony, where should i look
    she is my whole world, should i propose
    if he marries her i'm not going to the wedding
    peace out, talk tomorrow
    fr tho i wanna dance
    can't w this heat anymore
    i dont want to be here, the lecture is so boring
    talking to you helps more than googling
    new shoes on top of old shoes, my closet is full
    i cut my bangs on purpose and now i hate them
    i've been playing piano since i was 12
    caught my son with his hand in the cookie jar
    my roommate is giving away clothes, want some
    wife says the kids would be better off in private school. what should i do
    my bf sent me a voice note singing, so cute
    what does the universe want from me
    when do i get to see my niece, she lives abroad
    does it count as cheating if he just texts her
    i stopped taking sugar in my tea
    not taking the bus anymore, cycling is fun
    parking tickets are a punishment
    i feel trapped in this job
    can't decide can't choose, help me pick a dress
    last question, take care!
    i've paid for my own dinner so he doesn't think i'm a gold digger
    the bar is too loud and i want to leave
    my leave finish already, tomorrow go work
    uncle here, want to start hawker stall, good or not
    my favourite character dies in the last episode, i'm heartbroken
    my back is killing me and i'm only 30
    my grandma died last month, i dreamed of her smiling
    does my dead dog remember me
    drew Death and the Sun together, good or bad?
    i'd die for a good ramen right now
    this heat will be the death of me
    scared to death of the dentist
    i nearly died laughing at your last answer
    stuck in a dead-end job, what sign should i follow
    haven't eaten since noon because of a blood test
    fasting this month, any tips
    cut myself a big slice of cake
    i hurt my boyfriend's feelings, how do i fix it
    done with exams, what now
    i want to run away with him to italy
    i don't want to get out of bed, it's so cold
    can't wake up in the mornings, any tips
    slept 12 hours and still sleepy
    said goodbye to my best friend at the airport
    will i be alone forever
    my in-laws are a burden sometimes
    feel worthless after he ghosted me, how do i get my confidence back
    i hate my nose
    i hate my life line, it looks short, does it mean anything
    is my life path number 7
    what's my purpose in life according to my chart
    do you believe in life after death
    when will i die, just curious
    is it true that people born on the 4th die young
    will my sick cat survive the surgery
    my heart is broken, when will it heal
    i feel lost in life, which way should i go
    i worry about my son, he plays games all day
    my teenager never talks to me
    my husband doesn't notice me anymore
    i can't take his snoring anymore
    can't live with my roommate, she never cleans
    living with my parents is hard
    end of the month and i'm broke
    took a leap of faith and moved abroad
    haiz work so sian today
    my grandma passed away last week and i miss her
    my dog died yesterday
    i want to quit
    my back hurts
    can my late father hear me
    i want to talk to my dead grandmother
    should i leave my husband
    i miss home
    i don't know what to do with my life
    i need a change in my life
    i want to delete instagram
    my crush looked at me and i died
    i'm dead lol
    this song is to die for
    being a mum is exhausting
    i lost my wallet
    my friend is moving away, i'll miss her
    i want to say goodbye to my old life and start fresh
    i need a break from everything
    i'm turning 40, is my life half over lol
    i saw a ghost
    this is my last text before i board
    just saying hi before i go to work
    bye! forever grateful for the tips
    i wrote my essay last night
    kissed my kids goodnight while they slept
    i said hello to everyone at the party
    when i'm rich they'll finally listen
    god, this cake is good
    lord, what a day
    let it be friday
    i'm ready to meet someone
    take me with you to paris
    i should have been a dancer
    it should have been me who got the job
    i wish i hadn't texted him
    i wish the movie had finished earlier
    i wish they hadn't cancelled the show
    i was born in may
    what was i born to do
    tell me i can let go of my ex
    i just want to be allowed to sleep in
    why do we keep fighting, my husband and i
    maths is too hard for me
    someone else can have my shift
    no one loves pizza more than me
    my kids deserve a nice holiday
    my books take up space
    i should remove my makeup
    i cut vegetables for the soup
    i cut out dairy
    music calms me down
    my arm is full of shopping bags
    the scar on my knee is from a bike
    i burn candles to relax
    i hit my head on the shelf by accident
    i bruise easily, do i need iron
    i want to treat myself tonight
    i have an urge to shop
    i'm thinking about a tattoo
    i want to take a nap
    i'm standing in the queue
    i love looking at the stars from my balcony
    i want to take the train to rome
    driving on the motorway makes me nervous
    walking by the water calms me
    i want to learn to swim
    don't leave me on read
    i'm going to do something good for myself
    i won't be here next week, i'm on leave
    i'll be married by 30 hopefully
    my holiday ends this week
    i made up my mind, i'm taking the job
    i'm relieved the exam is over
    my cv is written and my letters are sent
    put my desk next to the window
    i want to lie in the sun
    a week in bed sounds nice
    a holiday would be a relief
    tourists have it easy
    i want to be with my husband for christmas
    i want to join a choir
    i'm coming to visit you soon, dad
    see you soon, grandma
    i want to meet my baby niece
    i don't care what he thinks anymore
    i don't care if it rains
    i look both ways and cross the road
    i want to delete his number
    how do i unsubscribe from this newsletter
    press the button on the remote
    my lunch break ends here
    time to close the shop
    the curtain in my room is red
    cleaning is a chore
    i woke up at noon
    my friend said she won't be at school next week
    my friend posted a holiday photo
    my son talks about dinosaurs
    my son has a rash on his arms
    my daughter hides my keys
    my wife says we'd be better off in the suburbs
    my dad says he has nothing to wear
    my mum says she's ready to retire
    my grandpa refuses to use a phone
    i read a book about near death experiences
    can't see the stage from here, what a bad seat
    do you think my cat understands me
    i think i'll finally do the dishes after exams
    i'm surprised i made it to the finals
    my knees hurt when it rains, am i getting old
    since i got back from holiday i can't sleep
    my baby is 6 weeks old and smiles already
    he found someone new, how do i move on
    did the cards just tell me to break up
    is fame in my birth chart
    i'm a leo and i want to dance, any advice
    this haircut ain't for me
    imma scream if i fail maths
    i've been off coffee for a year but today it's so hard
    new year new me
    i won't let myself buy shoes until payday
    my best friend isn't answering, is she mad at me
    my sister has been in the bathroom for an hour with her makeup
    i think my husband is planning a surprise
    she's 14 and says she hates maths, i'm her mum, what do i do
    i feel like a guest in my mother in law's house
    yoga wasn't a good fit for me
    i need a horoscope for next year
    i left the keys under the mat for my sister
    donate my clothes or sell them
    hope the hotel has wifi
    every song on the radio sounds the same
    i'm not strong enough to open this jar
    i don't have the energy to go out tonight
    my aunt died and left me her ring, may i wear it
    we buried our cat in the garden yesterday, my son is so sad
    my grandpa is dying and i want to be there for him
    death row records is my favourite label
    the doctor says i have to take pills for my blood pressure
    i'm afraid i'll never find love
    my life is a mess since the divorce but i'll manage
    my diet is torture
    walk until my leg pain la today
    so paiseh, call wrong name
    aiyo the lift spoil again, my legs cannot tahan
    i won't need the car tomorrow
    i can't find my phone
    next year will be better
    no more coffee after five
    last summer was the best
    i've chosen the dress
    the date is set, june 4th
    it's all planned, she has no idea about the party
    i know how i'm going to ask her
    waiting until my birthday to open it
    waiting till my dog falls asleep
    once the kids are in bed i can finally read
    nothing keeps me from eating this cake
    i have one foot out the door at my job
    time for bed
    i woke up from a nap with a sore neck
    a nap sounds good
    rest in peace grandpa
    my name is anna
    i was on the news once
    statistics is my worst subject
    why did he choose her and not me
    take me dancing
    i want to go where it's warm
    i want to go wherever you suggest
    my husband is waiting for me in the car
    how much is my ring worth
    they'd be rich if they sold it
    my kids would love a pool
    could you do everyone a favour and pick a song
    one less thing to worry about
    my printer is the problem
    i got rid of my old couch
    i look good in that picture
    the piano takes up space
    is there an off switch for this lamp
    turn off the lights please
    it's dark and quiet in the village
    my mum is calling me
    i live in a high building
    every time i drive i get lost
    i drive too fast, got a ticket
    i take vitamin d every morning
    i'm saving up for a car
    i'm holding my niece
    i left my keys on the kitchen table
    i'm writing my cv now
    i keep rewriting this email
    sorry you have to wait
    i don't want my kids to have phones
    i cleaned my room and found my ring
    i gave my dog a bath
    i gave my sister a necklace
    don't be mad at me, i was late
    it's nobody's fault, it rained
    mum said it's not my fault
    you did everything right
    i love you all, good night
    we can't stay here, the hotel is full
    i tried so hard to like sushi
    hold on, the door
    i can't hold on to money
    thank you for everything, see you tomorrow
    nobody knows i'm about to propose
    if i don't answer, i'm in the shower
    if i'm not online tomorrow, i'm on the plane
    if i don't wake up on time, call me
    if it rains tonight that's fine by me
    if the cards say no, i'll stay single
    he left his jacket here
    they left me a nice tip
    without glasses i see nothing
    thirteen and already taller than me
    i'm fourteen and like a boy in my class
    i'm only 12, can i use this
    i'm 70 and in love again
    i'd rather walk
    i'd rather have tea than coffee
    i'd rather be alone than with him
    i'd rather be poor than work there
    chocolate is the only thing that helps
    i feel better after a walk
    i want chips so bad right now
    trying not to text him tonight
    my legs are covered in bites
    dad saw my grades and shouted
    my girlfriend saw the bill and cried
    my girlfriend bakes when she's stressed
    my girlfriend is angry, how do i help
    my boyfriend burned the toast
    i caught my daughter sneaking out
    i found a spider on my son
    i found sweets in my daughter's room
    my friend isn't answering, probably asleep
    my friend says he'd be better off single
    my friend wants to move in, what do i say to him
    someone i love doesn't like my dog
    my brother survived his first day at work lol
    my sister tried sushi
    my sister wants to be a vet
    my mum took too many photos
    my mum doesn't want to get a new phone
    my dad lost his glasses again
    my dad says he wants to go fishing
    my husband says goodnight too early
    my wife gave birth, it's a girl!
    my wife says the baby looks like me
    my student drew a picture of a horse
    my student says she won't be here on friday
    how do i know if someone likes me
    i moved last year
    i took too many classes
    i did it. i passed
    is it wrong to want two boyfriends
    why do i want what i can't have
    i feel like crying at weddings
    i'm tierd, long day
    i cant find it anymroe
    the dentist scared me
    my aunt's funeral was yesterday, i'm sad but okay
    my cat is very ill, the vet wants to put her down
    we had to put our dog down, i miss him
    i feel guilty for not visiting grandma before she died
    how did people die in the black plague
    i don't think i'll be there for graduation, i'll be in japan
    been thinking of ways to decorate my room
    i look at my kids and think they grow so fast
    last night i sat in the car and sang
    i'm 16 and want to be a pilot
    my dad will kill me if he sees this tattoo lol
    is anyone awake? i can't sleep
    my gums are bleeding when i brush
    i did it again, bought another bag
    i love myself a little more each day
    my girlfriend dumped me, should i fight for her
    oracle, when is my lucky day? can it be today
    i'm afraid of what comes after death
    am i a burden if i ask for help moving
    my boy sits on the sofa all day and plays
    my father is tired since the operation but getting better
    i can't remember the last time i had a day off
    dying to meet you
    brb shower
    life's good tbh
    nobody even likes raisins, why do they exist
    i had covid last month, still coughing
    i want to donate blood
    haiya walking so tiring, take grab la
    girl say break up then i don't know what to do
    feel so useless at cooking
    my friend's brother passed away, what can i bring them
    i'm going to see my wife again soon, her flight lands at six
    i'll be with my baby sister this weekend
    my aunt prays before dinner
    my friend asked me to take care of her cat
    i was in a meeting forever
    what comes after the lovers card
    i'd like to order now please
    i'm ready to order
    i want to leave my job
    my feet are tired
    my dog wants to go home
    there's a hole in my sock
    i saw an ambulance today
    don't try to stop me, i'm eating the last slice
    nothing can stop me, i got promoted
    i gave up on finding parking
    i gave up meat
    my horoscope says do it
    the dark circles are back
    thoughts on my outfit?
    he's on my mind all day
    i woke up laughing
    i tried to bake last week
    i tried it before and hated it
    my boss doesn't know i have a plan b
    nobody knows i can sing
    i smile all day since he texted
    just killing time until the train comes
    one more week of this project, then no more
    i wish i had the courage to talk to him
    i wish somebody would cook for me
    i wish i could just fly to rome
    i wish i was good at maths
    i was jealous of the bride
    dad please come and get me from school
    mum come take me to the mall
    granny open the door, it's me
    my date is waiting for me, i'm going tonight
    this traffic is a punishment
    running isn't for everyone and it isn't for me
    my vase has no value
    i took out the garbage
    i should be asleep
    i should have left years ago
    would it matter if i wore white
    would anyone care if i left early from the party
    would you miss me if i moved to canada
    whatever, i'll be late
    haha i wanna dance
    why wait
    why stay up late
    why did god make mosquitoes
    work for what, go holiday
    sleep liao then no headache
    i really want to go home already
    cannot tahan the heat already
    my nose bleeds when it's hot
    they call me every day about the survey
    when was my last day off
    legs cannot walk after hiking
    honestly what am i even paying him for
    tmrw i'm not in the office, please email me
    if reincarnation is real i was a cat
    i served dinner at eight
    my knees hurt on stairs, any stone for that
    she said no, should i ask again next month
    got my results, i passed!
    cooking is the only thing i'm good at
    relapsed and ordered takeaway last night
    people at school say i look like a singer
    can't stop thinking about that dress
    i want to eat everything on the menu
    told everyone i'm moving abroad, they're so happy for me
    my friend has been selling his stuff because he's moving
    my bestie says she's fine but i think she's mad
    my coworker said he thinks i'm cute
    i'm gonna do it, i'm gonna ask her out
    i hope tonight is fun
    hoping to sleep well
    wanna dye my hair pink
    the death of my grandfather changed our family
    nothing fits me anymore
    i am tired of fighting with my sister
    i'd give anything for a massage
    moving house is torture
    my husband scold the kids, i don't like
    am i going to die alone? everyone around me is married
    my grandma says she's ready for her cruise
    i felt dead after that workout
    she passed away peacefully last night, please pray for her
    my therapist says i'm doing great
    if there's reincarnation i was a dog
    let me start over, wrong card
    it's only the flu, thank god
    my daughter looked up how to draw a horse
    my son googled dinosaurs
    i found candy in my son's pocket
    good night everyone, great party
    this is where i grew up
    last stop, where do i get off
    i won't bother you again after this question
    the sale ends tonight
    tonight i'll finally see her
    soon i'll be on a plane to spain
    i don't smoke, i don't drink, i'm boring
    everything is on sale
    everything is so green in spring
    i'm empty handed, what do i bring
    i can't live with that wallpaper
    i can't live with my mother in law
    i hate myself for eating that last slice lol
    i feel dirty after gardening
    since the baby came we don't sleep much
    since the accident i take the bus
    since i lost my job i've been baking
    since i retired i paint
    christmas alone this year, any ideas
    nobody told me it was casual friday
    if i win the lottery i'll buy a boat
    if only i was taller
    i hope it snows
    i hope my parents like him
    i hope tomorrow is sunny
    i pray every night for my family
    i'm gonna do it, i'm buying the boots
    i'm gonna do it, i'll sing at karaoke
    i'm gonna quit and travel
    im boutta order pizza
    might just nap tbh
    might as well stay for dessert
    am i going to be alone forever
    nothing fits in my suitcase
    baking is the only thing i'm good at
    sundays are the only day i rest
    i ordered takeaway again
    my workout killed me lol
    the wait is killing me
    my boss will kill me if i'm late
    my mum will kill me if she sees this mess
    drop dead gorgeous dress
    dead or alive is a great song
    i almost died of embarrassment
    i'm dying over here, this is hilarious
    i'm dying to go to japan
    he's dead wrong
    dead end street, is the house bad feng shui
    my car battery is dead again
    the chat is so dead today
    life is hard but i have my friends
    life is good today
    my life has changed since i met him
    my life is a soap opera
    is my life going to get better this year
    tell me about my love life
    i need a new life plan
    i want to live with him
    i don't want to live in this flat anymore
    i don't want to live with my ex
    i want to live to 100
    i love living here
    hi, it's 3am and i can't sleep because i have an interview tomorrow and i'm so nervous. i've been thinking about what to wear and what to say. can you tell me if it will go well
    my baby is four months old and everyone says enjoy it. i do, but i'm so tired that i put my phone in the fridge yesterday. when will she sleep through the night
    i am 74 years old, my husband died in october and my children live far away. i would like to know if a small dog would be good company for me
    my daughter (15) has changed so much this year. she has a boyfriend now and only talks about him. should i be worried
    my grandmother passed away last spring and i inherited her tarot cards. i feel her near me when i use them. is it okay to use cards of someone who died
    what do the planets say about my love life in may
    my parents fight about money a lot, it stresses me out
    i keep apologising to everyone, how do i stop being such a people pleaser
    got a new razor, my beard looks great
    i hurt my toe, nothing serious
    i'm not gonna make it to the party, am i
    what's the fastest way to get over someone
    the Death card came up three times this week, what does it want to tell me
    dying to hear my reading
    i'm dead tired after the night shift
    i'm tired of being the only one who cleans
    tired eyes, too much screen
    my dead grandfather visited me in a dream and smiled
    grandpa died on my birthday, is my birthday cursed
    i light a candle for my mum every year
    my brother passed when we were kids, i still talk to him sometimes
    should i quit without another job
    i don't want to see anyone today, just my couch
    i want to vanish when my dad starts dancing
    my mum keeps saying i should marry soon
    hubby wishes he'd bought the other car
    what's a good gift for a friend who lost her dad
    i'm okay with being single, more than okay
    there's nothing in the fridge
    no one jio me for supper, sad
    my brain very tired already, need bubble tea
    so tired of OT sia
    please pray for my exam, i am leaving for school now
    i never told anyone but i like my best friend
    hi, i'm nervous about tomorrow, can you tell me if it goes well
    my husband died two years ago and i met someone new, is it too soon
    i'm a widow and i'd like to learn to dance
    my mum is in heaven, does she know i got married
    my aunt in heaven would have loved this dress
    my sister died years ago and i still buy her flowers
    i lit a candle for dad tonight
    i light a candle for my grandma on sundays
    i dreamt of my dead aunt, she gave me bread
    my friend's dad died, what do i write in the card
    my parents fight all the time, how do i stay out of it
    my parents are getting divorced, where will i live
    i say sorry too often
    i stubbed my toe, ouch
    i fell but it's nothing serious
    i sprained my ankle, nothing bad
    i have a small cut from the paper, nothing serious
    i'm the only one who cooks at home
    i don't want to see anyone this weekend, just netflix
    i don't want to talk to anyone today, i'm grumpy
    i want to be left alone with my book
    i want to hide when my dad dances
    my daughter changed a lot, she dyed her hair green
    last day of school!
    i bought razors for my dad
    my beard needs a trim
    will i make it on time
    nobody needs three cars
    who needs sleep lol
    pray for my driving test
    the corpse in that show looked fake
    the grim reaper card looks scary
    halloween costume: grim reaper or witch
    20 minutes of running is enough for me
    too many years since i saw her
    hope tonight's date goes well
    i want to be a nurse
    i want to be famous
    i want to be here for the sunset
    i want to not be late for once
    makes no difference to me, red or blue
    delete my search history, how
    read my diary? my sister did, i'm furious
    if i go first, will you follow me on the slide
    if i give up my seat will you hate me
    i promised i'd cook but i can't
    i lied when i said i liked the gift
    my legs bruise easily
    i bite my nails when i panic
    i want to cut my hair right now
    i still have the receipt
    on balconies i grow tomatoes
    when i see a puppy i melt
    when i cross the street i look at my phone, bad habit
    i want to swim in the sea
    no one believes i'm 40
    they think i'm my daughter's sister
    they'll believe me when i win
    he hit the ball again
    my fiance is a virgo
    wait for me up there, i'm on the stairs
    my family is from ireland
    i'm the middle child
    my stomach hurts
    my scar itches when it rains
    my skin is dry
    i look in the mirror and see my mother lol
    my head says save money, my heart says shoes
    i wonder how long it takes to learn piano
    my kids are asleep and i'm watching trash tv
    my cousin is back from his tour with the navy, party time
    my husband is on dialysis and i'm looking for a good diet plan for him
    i owe my mom 200 dollars, she'll kill me
    he moved on in a week, how do i stop caring
    cut sugar again, day 3, hate this
    hiding christmas presents under the bed again
    scratched my new car last night
    left my umbrella in the drawer
    i'm going to my grandpa's birthday now
    can a tarot reader see the name of my future husband
    was i kind in my last life
    sick of winter, ready for the beach
    my friend keeps saying soon it'll be summer and bought a bikini
    dad's been happy since he retired
    how do i convince my husband to get a dog
    my computer has a glitch
    put my name on the guest list
    why do i have to be here at 7
    i didn't ask for extra cheese
    walking more tiring than running la
    i cannot already, laugh until stomach pain
    my husband say go holiday la, i think ok
    nobody want to eat with me one, i go alone
    my late dog's birthday is today, i bought a candle
    everyone at work is leaving and i feel stuck
    i want to b gone b4 da rush hour
    i can't liv w/o chocolate
    i wnt to liv with him
    my best freind moved away nd teh weekends r long
    i dun wanna go 2 wrok
    shud i move 2 another city
    sorry u have 2 wait
    wat do i hav 2 pay 4 delivery
    i wan 2 catch teh train
    my freind thanked me 4 da party
    wud u miss me if i moved 2 canada
    my boss gave teh promotion 2 sum1 else
    dnt try 2 stop me, i'm eating da last slice
    wut shud i watch tonight
    y was i born in da year of da rat
    i dont exist 4 him
    soon i'll b free 4 lunch
    is tihs year bettr than da last one
    cant w this heat anymroe
    tierd of liveing wif my brother
    da world feels heavy dis week, wat do teh stars say
    i hav no idea wat 2 do wif my lyf
    u cnt talk me out of tihs haircut
    wat shall i do wif my dog during teh move
    death, da lovers nd da star: what's the story here
    tierd of living w my parents
    i dnt wanna liv far from my mum
    dying 2 meet u
    wat lessons does lyf hav 4 me
    wut happens 2 us after death
    every birthday candle i wsh 4 teh same thing, a puppy
    hope i dnt fail tmrw
    i'm a widow n i'd like 2 learn 2 dance
    i hav 2 go now, bye
    i'm gonna do something good 4 myslf
    my lfe is abt 2 change
    will my next lfe b beter if i'm kind now
    i'm so hungry i cud diee
    i wanna b left alone wif my book
    walao da laksa damn shiok, diee dye must try
    y do i always fall 4 teh wrong ppl
    wut shud i do wif my savings
    i hav 2 go
    i only stay at dis job 4 teh money
    my freind lied 2 me
    i wnt to liv 2 b a hundred
    shud we stay together 4 da kids
    i've lost teh will 2 argue
    so cold i cud diee
    i wanna c the sunrise from teh mountain
    teh death card scares me, shud i b worried?
    pls tell jamie it's his turn 2 do teh dishes
    i'm 62 n retiring soon, wat shud i do w my time
    i cant take dis job anymroe
    thanks 4 teh favour
    i've decided 2 take teh job
    will i liv a long lfe
    wut if i just didn't go 2 da wedding
    shud i jump at dis chance
    burned da cookies agn
    dis song is 2 diee 4
    shud i go liv now
    my wife says we'd b beter off in teh suburbs
    i don't wanna go 2 work tmrw
    i shud hav been a dancer
    cnt sleep w/o pills
    take me w u to paris
    cnt sleep, thinking abt money, wat do teh stars say
    i cnt forgive myslf 4 teh fight wif mum
    i'm looking forward 2 da weekend
    i dont wanna b here, teh lecture is so boring
    i still hav da receipt
    i wan 2 be here 4 da sunset
    my frend wants 2 move in, what do i say 2 him
    cant stop thinking abt dat dress
    who shud i vote 4
    liveing wif my parents is hard
    thank u, u made my day
    i wanna say goodbye 2 my old lyf and start fresh
    lyf is worth livin
    dis heatwave will kil me
    can u c in the cards if i get teh job
    my legs hrt from running and i dnt wanna train anymor
    i don't wanna liv w him b4 marriage
    can u recommend a day 4 teh housewarming?
    it's hard 2 b the eldest
    do u thnk moving 2 japan is a good idea
    i'm dying 2 go 2 japan
    scared 2 death of da dentist
    teh dark circles r back
    dying 2 c da new season
    is it beter 2 leave or 2 stay with him
    i wsh i cud just fly 2 rome
    i want to b alone tonite
    i dont care nymore wat he does
    do u thnk rich people r happier
    wat is my purpose in lfe
    i wnt to treat myslf 2nite
    i cant liv wif dat wallpaper
    shud i go 2nite
    i'd rather diee than wear taht
    my grandpa is dying n i wnt to b there 4 him
    i dont care wat he thinks nymore
    i'd like 2 order now pls
    save me a seat at da liv 2nite
    shud i take out lyf insurance
    is it true taht ppl born on da 4th diee young
    i dnt want to c anyone tihs weekend, just netflix
    tell me abt my past lyf
    who cud b my helper today?
    teh bills r paid, teh dog is with my sister, time for the beach
    i wanna take da train 2 rome
    i'll b wif my baby sister tihs weekend
    i shud b asleep
    wut does the five of cups say abt my love lfe
    i'm seventy-nine n learning 2 paint
    dun wanna be at dis wedding anymroe
    if i dnt make it 2 teh shop, order pizza
    i cnt hold on 2 money
    i cant do tihs job nymore
    my frend thinks abt goin vegan
    i dnt want tihs dress
    wud it b beter if i left him
    i'm 81 nd my granddaughter taught me 2 use dis app
    nobdy came 2 my yard sale
    i hugged my kids, they're so big now
    took a photo with my dog
    i cooked their favourite dinner tonight
    my bank details changed, what do i do
    i showed my husband how the dishwasher works
    there's a bug in my salad
    is this goodbye, or will he write again
    i guess this is a no
    i'm ready for summer
    there's only one way to the station
    the only way out of the car park is left
    all the shops are closed today
    i'm losing the fight against my cat
    i picked the clothes for my date
    i laid out my outfit for tomorrow
    i deserve these shoes
    my wife is crying over onions
    my mum has a cold and says she'll cook herself
    my son hits the drums all day
    my daughter bites her nails
    how do i convince my friend to come to the party
    what can i tell a friend who wants to give up smoking
    he'll be sorry when i'm famous
    i'll remember this party forever
    walking is more tiring than cycling
    being tall must be easier
    i can't go on saturday
    can't go, sorry
    i can't wait
    i can't find it
    i'm ok
    please help me choose a dress
    was i a queen in my last life
    i was born on a sunday
    eat alone again today la, nobody free
    i dont want to wake up for work tomorrow
    i'm exhausted from shopping
    i just want to go to sleep, good night
    buying this car was a mistake
    i feel like jumping for joy
    i cut my finger on a can
    i think about food more than anything
    please don't tell anyone but i'm pregnant
    thanks for everything, have a great day
    i'm 17 and i can't wait to be 18
    my husband is a soldier, will he be home for christmas
    i'm drowning in laundry
    my friend posted her wedding on insta
    my son broke his arm at football
    my sister had surgery last year and feels great now
    my uncle has been lonely since my aunt died, how do i cheer him up
    will it be over soon? this winter is endless
    ask the cards if i should give up my flat
    when will my debts end
    i hate mondays so much
    so i'm gonna travel soon and no one can stop me
    idc about football anymore
    i wanna sleep sm
    i want tacos fr fr
    his last words to me were "see you later", will he come back
    i won't be single for much longer
    can't find a single matching sock
    running hurts my knees
    i can't stop crying, this movie is so sad
    they call me shorty
    lost my keys and my patience
    i pray every night for good grades
    i really cannot take this humidity la
    my friend say he want to buy hdb, good time or not
    is it bad to be friends with a dead friend's husband
    i'm dying of thirst
    i think about him more than anything
    i'm 17 and i want to move out
    will the rain be over soon
    is winter over soon
    i deserve to be loved, right
    i deserve better than him
    i'm gonna move to spain and no one can stop me
    i'm gonna ask him out and nobody can stop me
    i won't be late again
    i won't be long, just getting milk
    my dead friend's mum still sends me christmas cards
    my friend's husband died and i want to help her
    i laughed at my grandpa's funeral because he loved jokes
    my aunt's ashes are on my shelf
    ghosts don't scare me, bills do
    i believe the dead watch over us
    my dead plant came back to life
    the fish died, my son wants a hamster now
    i need a break from work or i'll go crazy
    i'm losing my mind over this wedding
    diets make me angry
    i only eat salad and i'm sad
    i skipped breakfast and i'm shaky
    tired of his excuses
    tired of swiping
    so tired i cried at an advert
    i slept through my alarm again
    i don't want to go out tonight
    i don't want to be like my mother
    i don't want to be rude but he smells
    i don't want to end up with the wrong man
    i don't want to hurt his feelings
    i don't want kids, is that bad
    i want to end the call but he keeps talking
    i want to end our friendship
    how do i end a letter
    does the world end in this prophecy
    i want to jump into the pool
    i cut my steak and the knife was blunt
    my wrist hurts from typing
    my legs are like jelly after the hike
    my thighs hurt from squats
    my scars from the operation are healing
    do i take the pills before or after dinner
    the pill makes me moody
    i hate pills, they're too big
    nobody understands this contract
    nobody writes letters anymore
    no one in my family can swim
    everyone forgot my birthday, i'm a bit hurt
    everyone is better at dancing than me
    i feel left out when my friends meet without me
    i feel heavy after lunch
    i'm stuck in traffic
    i'm a mess before coffee
    saying goodbye to my students was hard
    this is my last chance to get tickets
    this is my last cigarette, i'm quitting
    this is our last night in rome
    last night i dreamed of snakes
    tonight is date night
    tomorrow i get my braces off
    i can't wait for tomorrow
    i'm scared my cat will run away
    i'm afraid he'll say no
    i'm worried my son plays too much
    my son cried because his balloon flew away
    my daughter is shy, will she make friends
    my daughter wants to be a goth
    my friend is depressed after the breakup, how do i cheer her up
    my friend is going through a divorce
    my mum is lonely since she retired
    i can't see the screen, which card is it
    my mind is full of ideas
    i've run out of patience with him
    i've been a vegetarian since i was a kid
    i've wanted a dog for as long as i remember
    i've thought about it every day this week, should i move
    i've ruined my white shirt
    i've disappointed my coach
    i've made peace with my nose
    it hurts to sit after the gym
    it's not worth the money
    it's not worth arguing with him
    it's pointless to iron
    it's over between us, should i be sad
    it would be better for everyone if he moved out
    what would happen if i won
    how long until my package comes
    how much longer must i wait for a sign
    who would take my cat for a week
    why can't i be tall like my brother
    my only wish is a small garden
    my biggest dream is a bakery
    my neck pain is back
    my parking time is up
    my time has come to shine
    nothing will fix this printer
    nothing keeps me warm like this coat
    never wanted to be a lawyer
    never thought i'd like olives
    sometimes i hold my breath when he walks by
    sometimes i wish i was a bird
    sometimes i think my family is crazy
    i lost weight on this diet but i'm grumpy
    i found my grandma's letters, so sweet
    i found a dead bird on my balcony, what does it mean
    i saw a dead fox on the road, is it a sign
    a black cat crossed my way
    crows outside my window every morning, should i worry
    i keep seeing 11:11
    i keep seeing my dead grandma in dreams, she looks happy
    i keep dreaming about water
    i keep losing my keys
    i keep falling for the wrong men
    i keep getting the hermit card
    i keep drawing death for my friend, should i tell her
    i drew the hanged man, what does it mean
    is this job right for me
    can my grandma see my baby from heaven
    can you tell me something happy
    did my grandfather forgive my dad
    do i have a guardian angel
    does a broken watch mean bad luck
    does crying help
    will my mum get better
    will my dad stop drinking
    will my son pass
    would a tattoo suit me
    should i go to my ex's funeral
    should i visit my dying uncle
    should i tell my dying grandma i'm gay
    should i forgive my father before he dies
    should i stay home tonight
    should i die my hair red
    should i jump into crypto
    should i kill my darlings in my novel
    i wrote a novel where the hero dies
    i'm playing a ghost in the school play
    my grandfather fought in the war and never talked about it
    i'm a vet and had to put a cat down today
    i'm a student and broke
    i'm a crybaby
    i'm a terrible driver
    i'm allergic to cats but i love them
    i'm ashamed of my messy room
    i'm heartbroken, tell me it gets better
    i'm not coming back to this restaurant
    idk why im still awake tbh
    it's getting harder to find cheap flights
    i'm scared of spiders and my husband laughs
    he told me he loves me after two weeks, too fast?
    failed my driving test again, what do the stars say
    i have such a strong urge to buy shoes right now
    i picked flowers for my grandma's grave
    my little brother asked what a horoscope is
    the only peaceful place in this house is the bathroom
    my dog died last night, he was 14, we cried so much
    once the divorce is final i'm throwing a party
    i want to sleep but i have to feed the cat
    my friend said if she fails she'll take the year again
    girl from my class sent me a pic of her cat and said goodnight
    my horoscope says a great journey, where to
    no more tests please, i'm done studying
    unsubscribe me from this newsletter
    i'm the only one in the family who can't sing
    i don't want attention, i want a raise
    tomorrow i fly, today i pack
    wah jin sian, this lecture like that better go home
    no money go holiday, wait for bonus lor
    life is short so let's skip to dessert
    i'd like to donate my old clothes this week
    can't stop thinking about my late wife, our anniversary is on monday
    i drew death and freaked out, please explain
    dieting is no fun
    the baby died in the show and i had to turn it off
    i miss my ex whenever my parents fight
    i want a nap but my cat needs food
    i'm nervous while everyone is watching tv
    i'm thinking of moving but mum is making dinner
    i don't want to cook but i already bought the concert ticket
    i want to eat and my phone is at two percent
    i burned the rice again whenever my parents fight
    i want a new job every time i look at my bank account
    i burned the rice again every time i look at my bank account
    i burned the rice again and nobody at school knows
    i'm so hungry when i'm home alone on sundays
    i don't want to cook and the rent is due
    i hate mondays whenever my parents fight
    i miss my ex but my cat needs food
    i'm tired after every call with my dad
    i miss my ex and my exam is on friday
    i hate mondays since my husband changed jobs
    i want a nap since we moved to the new house
    i'm thinking of moving and it's only tuesday
    i don't want to cook every time i look at my bank account
    i don't want to get older without seeing rome
    i never want to grow up, said my son at the toy store
    i pick at my nails until they bleed, bad habit
    i opened my old diary again
    my sister asked about my new ring and i lied
    my kid asked what the stars are
    tell my daughter i'm proud, she got an a
    my son watches cartoons from up there on the bunk bed
    i got the chance to sing on stage
    i run along the river every night
    the river behind our house floods every spring
    i sit by the sea and think about lunch
    my grandpa asked me to help him with his phone
    universe, take me to a beach
    take me off this mailing list
    my tan is fading
    don't come after eight, the baby sleeps
    that's all from me, have a nice evening
    thank you for watching my live
    tomorrow i fly to bangkok
    tomorrow i'll do it, today i rest
    the stars say a long journey, i hope to japan
    a long journey? good, i love trains
    she wrote call mum and turned off her phone for the flight
    i check every night if the door is locked
    i hid the cookies because of my husband
    i hid the present from my mum
    my cat sleeps in front of my daughter's door
    i keep a list of reasons to love autumn
    i made a list of ways to save money
    i looked up how to dye hair
    after the divorce i started painting
    if we lose the match i'll be sad
    my uncle died suddenly, i can't believe it
    my cousin died in an accident last year, i miss her jokes
    this commute is killing me slowly
    my feet are dead after the concert
    dead battery, dead phone, dead me lol
    dying over here, his face was priceless
    i'm dying inside when he sings karaoke
    over my dead body am i inviting her
    i nearly choked laughing
    sudden death in the football final
    the hero dies at the end, spoiler
    deadline tomorrow and i haven't started
    scared to death of clowns
    starving, haven't eaten since noon
    kill me if i ever buy crocs
    cut it out, i told my brother
    cutting carbs is so hard
    cut my losses and sold the car
    ugh i want to disappear, i waved at a stranger
    i want the ground to swallow me, i spilled wine on his mum
    hide me, my ex is here
    can't live with him, can't live without him
    life is a mess, also my kitchen
    my life is boring, when will something happen
    my life sucks, my wifi is out again
    worst day of my life, missed the sale
    this spreadsheet makes me question my existence
    what's the point of decaf
    what's the point of life insurance
    nobody likes me on tinder
    nobody loves me like my dog
    farewell to my twenties
    buried in paperwork
    drowning in emails
    my heart stopped when i saw the bill
    heart attack when i saw the spider
    i bled through my jeans, so embarrassing
    my grandmother's last words were funny
    i don't want to live with his parents
    we don't want to live with my in-laws anymore
    i don’t want to live with a smoker
    i don't want to live with my sister's family
    i'd rather die than call first
    i would rather die than sing in public
    i would rather die than ask him out
    i would rather die than wear heels
    i'd rather die than share my fries
    she would rather die than say sorry
    why do good people die so young
    he said he would die for me, how romantic
    i wrote my dad a letter for his birthday
    i wrote my grandma a letter from camp
    i want to see my grandpa again soon, he lives in leeds
    the thought of the beach makes me happy
    my boyfriend sprained his ankle last night
    my vase is broken, throw it away?
    feeling like the world is a nice place today
    i'm so low on battery, brb
    can't remember what it's like to sleep eight hours
    got dumped, got ice cream, got over it
    not sure if i want pizza or sushi
    the baby monitor is on and i'm watching a crime show
    my dad talks about retiring all the time
    i think my mum is calling me, gotta answer
    how can i leave this party without hurting her feelings
    i asked the pendulum if he loves me and it said yes
    my girlfriend sprained her wrist last night
    a friend from my game guild is getting married
    not sleeping because of the heat
    i wrote my mom a letter for mother's day
    i told my boss i won't come on monday, dentist
    i want to see my gran again soon, she lives in malaga
    sorry for the trouble, can you send the link again
    the thought of holidays makes me smile
    i'm not brave enough to talk to her
    the toy is broken, throw it away or fix it
    imagine how quiet it is in the mountains
    i don't want advice, i want chocolate
    i live alone and love it
    every day wake up at five, sian
    tired liao, off to bed
    he said he'd die for me, is that love or too much
    my grandma is dying, should i fly home now
    why do good people die young
    my cat died and my daughter keeps asking where she is now
    my roommate snores and i haven't slept in days
    my kids keep me up all night, when does it end
    woke up with a stiff neck
    i love my family but five days of christmas is enough
    i just need one person to say i look good
    i have a scratch on my arm from the cat, will it scar
    i let my dog sleep in my bed
    what do i get my best friend for her 30th
    i keep thinking about the job in berlin
    if there's a god of parking please help me
    therapy helps me a lot
    my best friend hasn't replied since yesterday, did i say something wrong
    can't wait to be an aunt
    my cheeks burn after the sun
    the card says the end of a cycle, is it my contract
    is the death card about my diet lol
    i'm on a juice cleanse and dying for bread
    i cried in the supermarket because they played our song
    i can't breathe in this corset
    sometimes i just want to pack a bag and leave for portugal
    i'm tired of being broke
    my boss said i'm replaceable, ouch
    can the dead see us in the shower lol
    nobody warned me about teething
    i wish the train had waited
    i wish the pizza had come sooner
    can't wait to be an uncle
    can't wait to be on the beach
    can't wait to be back home
    please delete every photo of my bangs
    i don't need a doctor, just tea
    i don't need therapy, i need a holiday
    tell me not to buy it
    my phone screen broke tonight
    i don't recognise my neighbourhood anymore
    ever since she moved all i want is to visit her
    i bought the seat next to his
    my place is next to the window
    i have nobody to call for a ride
    you're a machine so you don't get tired, lucky
    you're only a character but you're so funny
    don't worry, i'll write again tomorrow
    this chat makes my day
    i'm closing all my tabs, work is over
    i deleted the app and came back lol
    how do i get a coffee stain out without a trace
    i'll slip out when the baby's asleep
    when everyone is asleep i read
    i'll be up before sunrise, fishing trip
    i fed the dog twice by accident
    my backpack is too heavy to carry
    these jeans don't fit me anymore
    do aliens exist
    return to sender, wrong address
    the shop made a mistake with my order
    my neighbour plays drums at night, help
    my son wants to be an astronaut
    my boyfriend forgot our anniversary
    my best friend is getting divorced and cries a lot, how do i help
    i cried when my son left for college
    i'm so stressed i forgot my own birthday
    i'm counting the days until payday
    i got lost in the cemetery looking for grandpa's grave
    the priest at the funeral had a nice voice
    i'm dying to know if i get the job
    my grandma died on sunday and i can't stop crying
    does my dead cat still visit me
    i'm so tired after this week
    is fasting good for me
    i slept badly and feel like a zombie
    he ghosted me and it hurts
    i'm so embarrassed i want to hide
    my phone died
    i cut my finger chopping onions
    i hurt my ankle playing tennis
    what happens when we die
    i'm afraid of death
    i want to disappear to an island for a month
    i want to quit and travel the world
    i give up, he'll never change
    i've had enough of my neighbours
    i'm moving out and saying goodbye to my roommates
    my daughter is sad because her hamster died
    my friend is going through a hard time after her divorce
    my brother is depressed about his grades, how do i cheer him up
    my newborn cries all night
    what's the purpose of my life
    i wish i could turn back time with my ex
    the last episode made me cry
    life is hard but we go on
    sian, no money to go out
    i can't do this sudoku any longer
    there's no light in the hallway, is it the bulb
    i hope the bus comes
    i regret not asking her out back then
    trying not to laugh
    super tired today
    kinda bored not gonna lie
    my baby deserves the cutest room
    my homework is done
    don't wait for me, i'm late
    i'm old enough to drive
    nothing tastes as good as mum's soup
    does my late cat watch over me
    i would rather die than write first
    i would rather die than message him first
    i'd rather die than dance in front of people
    i would rather die than eat there again
    i'd rather die than wear crocs
    i would rather die than join zumba
    should i text first
    when is the best day to visit my dad's grave
    i'm dying to see you live
    i've been eating only soup for three days
    my manager is a nightmare
    i cried in the office toilet because of my boss
    i have two little ones and no time to shower
    i want to close my eyes for five minutes
    i'm 14 and i want a dog and my mum says no
    lost my wallet and my bus pass
    i have asthma, is the seaside good for me
    if you don't hear from me it's because i have no signal in the mountains
    could you do me a favour and be honest
    my mind is foggy since covid
    my knees are bruised from skating
    the cat is on the roof and won't come down
    my little girl drew me as a princess
    my dad is saying goodbye to his old car
    sometimes i just wanna be a kid again
    honestly a nap sounds cozy
    i dream of the day i own a bakery
    i think tonight is the night he proposes
    i want to end the year with a bang
    i can't wait to turn 21
    nobody can stop me from buying this bag
    no one can stop me from dancing
    my debts end in june, finally
    my girlfriend broke her wrist skating
    my son sprained his wrist
    my cat died and i think i hear her at night
    is my purpose in life to help others
    the world feels kind today
    life is hard sometimes but we go on
    i miss my dead grandpa, today would be his birthday
    i laughed so hard i died
    i want to quit but i need the money
    i failed my theory test by one point
    dreamt that my mother died, is that a sign
    our dog had to be put down, the kids are crying
    what do i say at my uncle's funeral
    will he ever come back
    i don't want to live with roommates anymore
    i want to live in portugal one day
    my friends went to the concert without me
    i don't know what i want in life
    i cut myself shaving
    i fell down the stairs, only bruises
    my knee hurts when i jump
    i wish i could vanish, my card was declined on a date
    i feel guilty because i shouted at my son
    i'm saying goodbye to sugar
    this is my last day at the old job
    long day la, tomorrow still must work
    i cut myself shaving again
    he cut himself shaving before our wedding
    i fell off the ladder, just a bruise
    i don't want to live with a roommate
    i don't want to live with strangers
    my friends went skiing without me
    my friends had brunch without me
    my gran passed away and i keep her scarf in my drawer
    is it true that the dead visit on the 49th day
    we go to the cemetery every november
    the death card fell out of the deck, do i read it
    i'm dying to taste that cake
    dying of heat, is there a storm coming
    this job is sucking the life out of me lol
    i need eight coffees to survive today
    my team lead quit and i have to do everything
    night shifts are ruining my skin
    can't keep my eyes open
    i had a baby in june and my jeans still don't fit
    my boyfriend snores like a bear
    i was stood up last night, so humiliating
    i don't want to get up at six
    i wish it was already summer
    i wish my dad would call more often
    i hope my plane isn't delayed
    i hope i never have to take that exam again
    my daughter is afraid of the dark
    my friend wants to dye her hair blue
    my neighbour's dog barks all night
    my uncle is in prison, will he get out soon
    i feel nervous before every flight
    i feel like nobody takes me seriously
    the end of the book made me cry
    last question, am i getting a dog
    goodbye, my train is here
    my mum lives alone, should she move in with us
    aiyah forgot my umbrella again
    should i put my money into gold
    is it wise to put my savings into a flat
    should i put my savings into stocks or a house
    i lost some savings in crypto, oh well
    should i put solar panels on the roof
    What am I not seeing right now?
    What your birthday holds
    Checking the first reply...
    Price Settings
    Deep reasoning
    Joining the seat timed out. Please try again.
    Between you
    A seated person has entered
    Anakku bertanya matahari tidur di mana. Kubilang Siem Reap.
    Turn on captions
    what you do
    Clear footprints
    Sixes, keep your receipts this week. That’s not numerology. That’s experience.
    Disable Audio
    We are confirming this payment with the store. Please don't pay again.
    Allow microphone
    Call now
    Current Residence
    No conversations yet
    Seat requests
    Available now
    The mood of your month
    put part of the load down
    Standard ORLAVO Coins rate
    Tap to open this conversation.
    A new day has begun, with new tasks.
    Fast money is fire without wood. I’d rather see you lay one log a month.
    Balance begins with sleep, water and meals at regular hours.
    Loading more...
    kecoh gila bilik ni, suka 😂
    I have your chart before me. This year asks for patience.
    Shall we look at this year’s pillar next?
    The obstacle
    There is no such operation.
    Soalan tu sebut kuat atau dalam hati?
    A profile change couldn't be saved. Please check it and try again.
    Nothing here yet
    advice worth hearing
    Voice call in progress
    Select a complete profile that belongs to you, then try again.
    Love this room
    Air sungai surut hari ini. Nampak tangga lama.
    Preview Soulmate Portrait
    Total Balance
    Search viewers
    Go to the home screen
    I’m watching this with instant noodles. We’re practically there.
    Welcome! Say hello and make yourself at home.
    Get answers with Tarot
    This room has already ended.
    The second way
    All seats are taken.
    Siapa pun menang, seronok tengok korang berdua ketawa.
    What suits me better, a steady job or my own business?
    Help will come from somebody you already know.
    I’ve burnt the rice. Worth it.
    I finally handed in that report, and slept like a stone.
    stay calm and do what you’re good at
    Leaving already?
    They can no longer join your rooms until you unblock them.
    Mengangguk terlalu semangat sampai headset jatuh ke sup.
    Which song would go with this?
    What would feel a little easier if you did that?
    I found the other sock today. Big news over here.
    Wait, let me check my notes. The day pillar is you, the one below is… also the laundry. No. The partner!
    Waiting to be revealed...
    Please wait a moment before you invite them again.
    peluk semuanya 🫂
    The live room could not be confirmed. Retry the same session or return to end it.
    Ask what you’d tell your best friend, and use the same voice with yourself.
    This screen doesn't exist.
    The cards said be patient. I asked again. They repeated it louder.
    Atas kertas kami serasi, setahun berpisah. Kertas bukan segalanya.
    You bend in small things and hardly ever in large ones. People should know the difference, so tell them.
    Any good day left this month for buying a motorbike?
    Don’t tell me what it means, child. Tell me what it smelled like.
    Pack readings do not expire.
    Say one thing this week that you usually only think.
    Tonight’s question: head or heart? And you can’t say “stomach”, Thu Hà.
    A decision has a season too. If you have to force it today, ask again in three days.
    What I like is that the whole family sits down together to choose.
    Would you like to read them now?
    The order couldn't be checked. Please try again later.
    Breathing out. My laptop has fogged up.
    Tree of Life spread
    Green. The door was green, and it was breathing.
    Let’s go round: what are you drinking, and who taught you to make it?
    Love rarely asks for more effort. Mostly it asks for one honest sentence, said at a quiet moment.
    Good. Let it settle, and come back if something still nags.
    It wasn’t me. My hands are on the table.
    Take your time. Is there anything else you want to ask?
    And at the end of the corridor stood… my maths teacher. I told you it was a scary one.
    Whatever you look at longest today is your card. Ask it why.
    you learn to lead without being loud
    Today’s sky is good for messages that you’ve put off. Keep it short and add one kind word.
    Show me your shoes. In words, please. I’ll tell you how the week goes.
    Kira dua kali, dapat dua personaliti.
    Failed to end live. Please try again.
    Breathe out before I turn the next one. All of you. I can hear you holding it.
    I have read and agree to the
    The chase dreams always end at the stairs. Nobody has ever been caught. I asked around.
    heart!! always heart 💘
    Clean all
    This live has ended.
    ask somebody who has been through it
    The live session was released. Reconnect when you are ready.
    One hand gives, one hand holds on. Both are right; they only need to take turns.
    This could not be opened. Please try again.
    You can chat again.
    They leave and can't return to this live
    Tell me everything when we meet ✨
    You lose strength when you try to please everybody. Choose one thing, and give it your mornings.
    Angguk kuat sangat sampai fon telinga jatuh dalam sup.
    Your last live is still on. Open it in the list of lives to go on with it or to end it.
    Live Ended
    You may not go live.
    okay that got me 🥺
    Write down one wish without explaining it.
    **More yes than no.** Go on as you do now, and ask me again in a week.
    **Both weigh the same.** Take the one that you’d be sorry to leave.
    Before you sign or lend anything, have somebody read it who gains nothing from it.
    take the reins and keep to one direction
    One card is enough. With ten I only hear what I want.
    The World
    Your free report is already being processed.
    My father had a stall like that one. Thank you for showing it.
    Everyone sees what they write again
    This live has ended.
    ADUH mereka nyusul 😱
    One sip of tea, and here it is.
    Thank you for waiting. I’ve read what you wrote.
    Close Live
    We matched on paper, and parted in a year. Paper isn’t everything.
    everyday life
    Too many codes requested. Please wait a moment and try again.
    Worth a read
    You have all the tools you need. What is missing is the moment when you pick one up.
    Harusnya sudah tidur. Jangan bilang-bilang ke alarmku.
    Session ID
    The list will restart from now. Existing business records will not be deleted.
    Does that sound like you? Be honest, the stars can take it.
    providerUserId: Invalid id
    I’m glad you said it aloud. Who near you knows about this?
    Checking whether you can write a review...
    pick one for me pleaseee 🙏✨
    Take it to heart, not to the letter
    See what your destined partner may look like, and how you may find each other.
    You can also just breathe into the microphone. Somebody did, last week, and we all felt better.
    sent a heart
    Not enough gifts. Please select again.
    I wrote him a letter and didn’t send it. It was a good letter, though.
    Your Sun says what you want, your Moon what you need. Lately you’ve been listening to only one of them.
    Do I use the year too or only day and month?
    Breathe, everybody. It’s only points. … Is it close? How close?
    let others join in
    Who can join
    **I think so.** Just don’t hurry it.
    What would you say to somebody who has just started?
    Diam sekejap. Dengar katak tu? Awal tahun ini.
    I own eleven white shirts. Ploy has stopped talking to me about it.
    I'm here 🥳
    Places can't be loaded right now, and no chart can be drawn without one from the list. Please try again later.
    Only people with the password can join
    Unable to join the live. Please try again.
    Day Master reading is not ready.
    The Two of Cups again. Somebody here is waiting for a message, and it’s nearer than you think.
    Share the session ID with another signed-in user so they can join.
    The consultation couldn't be ended. Please try again.
    No one can read or write messages
    They can write in the chat again
    The bright one that doesn’t twinkle is a planet. Stars twinkle, planets just look back at you.
    You cannot write to yourself.
    If you’ve just come in: sit anywhere, and say hello when you like.
    You read other people like open cards, and keep your own face down. Turn one over.
    I don’t look up what a snake means. I ask what the snake wanted.
    Baca istana sahabat sebelum istana perkahwinan. Dalam hidup pun begitu turutannya.
    Read conversations will appear here after you open and read them.
    This is good 👍
    This person couldn't be taken off the seat. Please try again.
    End the live? Everyone will leave it.
    it’s ME, i’m waiting for the message 😭
    Is it okay to miss somebody you left yourself?
    Two people needn’t be alike. It’s enough that both want to understand.
    Tell us about your birth
    My aunt reads the wind. From the east: letters. From the west: relatives. Hide the good cake.
    Quick round: one word for your week. No, Kevin, “food” was last time.
    Work takes up a good part of a life, so let’s take it seriously.
    See who’s live
    **There’s something in it.** But you’ve seen only half so far.
    **Yes, if somebody knows about it.** Tell a friend first, and listen to how you say it.
    **Probably, if you go half the way yourself.**
    **Somebody curious**, who asks good questions and always has a story ready.
    This reading is not ready.
    Good to know
    The live streaming service has reached its usage limit. Please try again later.
    Your request is still being processed or was made too recently. Please wait before retrying.
    Where nobody knows me, I’m braver. I’d never put it that way.
    There’s time for one more story. A short one, or a long one told quickly.
    Everybody in love holds two cups: one that they hold out, and one that they hide. Look at the second.
    My father used to say something like that.
    I’ll try that tomorrow, before I talk myself out of it.
    The other person
    it finds a way round everything
    Not sent
    Keep today simple: one visit, one bill, one good meal.
    Please leave your current call or room before entering ORLAVO Live.
    Reads the four pillars of your birth and finds out which element you need more of.
    Tonight the palace of travel. It’s not about luggage. It’s about who you are where nobody knows you.
    Only the host can do this.
    you go to the bottom of things and trust late
    You’re offline. The live goes on here once you’re connected again.
    Is this a good year for me to move?
    Hate or abuse
    The live has ended
    wait a little and look at it differently
    The withdrawal amount is invalid. Please enter it again.
    Gift was not sent.
    What can it reveal?
    I don’t read the sky as an order. It’s a weather report: take a jacket, and go anyway.
    you remember how things felt, and you look after people
    Drop one thing this week that you only do out of habit.
    You can keep browsing while waiting for the other side to answer.
    You were given curiosity and asked to add patience. You’re about half way, and that is a good place to be.
    Matters of the heart, then.
    Oolong, third pour. The third is the one you wait for.
    Signs don’t announce anything. They show what has been on your mind. What were you thinking of just before?
    Remove this person from the live? They can't return.
    Can somebody sum it up for me? I came late.
    Up to 20 letters
    Pulled tea for me! I spilled half of it pulling. Worth it.
    Thank you, that helps a lot. Goodbye!
    Say something about yourself
    When two paths look equal, take the one on which you’d still respect yourself if it failed.
    Shuffle while you think of the question, and stop when your hands get bored. They know.
    End the live for everyone
    I forgave somebody last week. It was me.
    Enter your user ID
    I’m smiling, in case you can’t hear it.
    Rasanya tenang di sini.
    Your energy comes in waves, so plan like a surfer. If something hurts or lasts, let a doctor look, not a star.
    Tell somebody what you like about them.
    look at it from the other side, too
    She lays the cards and reads them as pictures of your own thoughts, never as a verdict.
    Set yourself a date, and stop weighing until then.
    A marriage palace isn’t a prophecy. It’s a room: keep it tidy, and people like to stay.
    Your live session has expired. Reconnect to continue.
    Ones: you may begin. Twos: you may ask the ones whether they have thought about it.
    Your pillars show somebody who grows late and lasts long. Don’t measure yourself by the quick ones.
    At a fork, look at your own feet first. The question may not be where to go but what you want to carry.
    Then let’s go slowly. Breathe out longer than you breathe in, and tell me what began it.
    **I’d wait.** The question will be easier in a few days.
    Kocok sambil fikir soalan, berhenti bila tangan bosan. Tangan tahu.
    Note every expense for seven days, without judging any of them.
    You are live already.
    I used to think that I was the only one.
    I’d sit in front, but the sofa won’t let me go.
    Before they reply or follow you, only one message can be sent.
    Take it down, and go on.
    You blocked this host. Unblock them to join.
    **Much points that way.** Trust what you’ve noticed, and ask all the same.
    Enter the password to join.
    **Somebody lively**, who laughs out loud, decides quickly and says what they think.
    Be careful with money that is promised but not written down. Otherwise the year is kind to you.
    You have left the live: your account is in use in another window or on another device.
    Kedip dua kali kalau butuh minum.
    Thank you. We will look into it.
    User ID
    Something will ask for a quick answer today. Let it wait until you’ve had your tea.
    The planets don’t tie people together. They show where each of you learns, and you can learn it side by side.
    Readings, chats and rooms for yourself
    Notice how you feel an hour after you’ve seen them. Lighter, or smaller? That tells you more than any message.
    Nobody has this id.
    This live stream has ended or is unavailable. Return to the live list and choose another room.
    Media could not be released safely. Please close the app before trying again.
    Astrology, tarot and bazi, and people who read them with you.
    crying, but the good kind 😭💛
    Let me put it more plainly.
    Gifts that you receive in live rooms appear here.
    Live List
    The cards don’t choose for you. They show which answer you were hoping for when you turned them.
    I sent it!! Now you owe me that tea.
    Whoever is lying awake: you’re not late for anything. It’s only night.
    He was in it again. He didn’t say anything, he only watered my plants.
    He said he’s “an evening person”. That’s all the birth hour I have.
    Quiet people like me are glad of places like this.
    Everyone can find and join it
    Answer one message that has been waiting too long.
    I’m shelling peanuts. If it crackles, that’s me.
    That’s beyond my cards and charts. What would you like to know about yourself, or about somebody close?
    Your message may contain inappropriate language. Please edit it and try again.
    Take one picture with you today: a small lamp, carried low. You only need to see the next step.
    Vote! Left is grilled corn, right is putu bambu. I go where you send me.
    The Secret of Your Life
    I’m here.
    you learn to care without losing yourself
    Tiredness is a message, not a weakness. If it stays for weeks, let a doctor take a look.
    This couldn't be loaded. Please try again.
    Saturn has a poor name, but he only asks for one thing: the same small effort, again tomorrow.
    An empty palace isn’t an empty life. Look at the one across from it.
    Tarik nafas semua. Mata saja pun. … Dekat ke? Berapa dekat?
    my whole heart 🫶
    Only the front camera can be mirrored
    They leave the seat and can't speak until you allow it again.
    Live has ended
    You can use your microphone again.
    Follow & Leave
    Say that again, please. I think somebody here needed to hear it.
    You are quicker to understand others than to explain yourself, so people think you need less than you do.
    Queen of Cups. Somebody will cry on your shoulder today. Wear something washable.
    The birth place couldn't be found. Please choose it from the list in the birth profile.
    The invitation wasn't sent. Please try again.
    He says it so drily that I believe every word.
    My Live
    Stay in the live
    Wealth, my teacher said, is a river: it needs banks. Set yours before the rain, not during it.
    Smell that? You can’t, sorry. Satay. I’m suffering for all of you.
    The portrait could not be loaded. Retry to recover an existing result or try generation again.
    A house with many rooms is you. If one is locked, leave it. Sweep the ones you have the key to.
    Could you say that again? My kettle was whistling.
    You cannot block yourself.
    Copy the link to this live
    I can see this one clearly.
    This purchase request conflicts with an existing one.
    This live session has ended.
    That’s exactly how it was for me last year.
    No microphone can be used here. Connect one, or close the app that is using it, then try again.
    Somebody wrote to me after last time: it went well. I was happy all day.
    Hold on, it’s raining. Everybody under the durian tarpaulin. Pray for me.
    A good choice doesn’t feel loud. It feels like putting down a bag.
    choose with your heart, and stand by it
    **Yes, I’d count on it.** Be ready for when it comes.
    Twelve ways to read one moment of birth.
    My partner and I want to open a small café. Is this the right year?
    They can no longer write in the chat
    Uses the gender and birth details in your selected profile. Reveal sends this profile to Yuanfenju.
    I don’t know your birth date yet. Add it to your profile, and I can be more exact.
    Who hasn’t said anything yet? No pressure, I only like your voices.
    I like how calm it is with you.
    We read every application with care and will tell you as soon as there is an answer.
    For a question that won’t let go
    Setelah obrolan begini, napas jadi lebih lega.
    Please shorten the name to 20 letters.
    Go on only if you opened the website yourself. That browser will be signed in as you.
    This bank account was not found. Please choose it again.
    You are the one who lights the lamps and then says it was nothing.
    Write down three things you did well this month. You’ll need that list sooner than you think.
    The chat couldn't be cleared. Please try again.
    You haven't blocked anyone.
    A good day to take one small step.
    The live couldn't be ended. Please try again.
    One hour without news. I didn’t know how much I needed it.
    Your account wasn't deleted. Please try again later.
    I’m not good at talking. I fix bicycles. But I like sitting here.
    Never sign anything on the day you’re angry. That one is in no almanac, and it’s the best I have.
    About me
    Your emotional landscape and inner world.
    Send a heart
    Kuhitung dua kali, dapat dua kepribadian.
    Enable live reminders?
    Jam lahir mengubah istana hidup ya?
    let what is over be over
    **Not in the way you picture it.** Leave room for a different ending.
    **Not yet, I think.** Something else wants to come first.
    The gift wasn't sent. Please try again.
    Not sent, because one of you has blocked the other.
    No one else is here yet.
    Could not release audio and video. Retry leaving the live room.
    Seven rooms, one key. I sweep the kitchen a lot.
    Open the selected profile and reselect the birth place from the location list, then try again.
    Thirty years together. We never checked. Now I’m too afraid to.
    That picture couldn't be uploaded. Please try another one.
    Wait, I want to write that down. Where is my pen?
    Read for others and earn from it
    Ten seats, ten numbers! Add up your birthday until one digit is left, and shout it.
    Half of you are asleep and we’re still in the race. Imagine if I woke you.
    Whoever has to get up early: go. We’ll be here again tomorrow.
    Nombor sembilan, malam ini manjakan diri. Kali ini bukan gurauan.
    Bacalah istana sahabat sebelum istana pernikahan. Dalam hidup pun urutannya begitu.
    Two ones at one table: who chooses the restaurant? Nobody. They starve.
    Does the hour change the palace of life?
    betul tu 🙌
    tehku jadi lebih enak 🍵
    I like that nobody here is in a hurry.
    Finish the smallest open task today, before anything else.
    I’ve gone through it slowly, with the calendar beside me.
    Read the palace of friends before the palace of marriage. The order matters in life, too.
    Connecting to ORLAVO Live…
    I ask the same thing every day: what shall I leave alone? It’s the best question I know.
    Please enter your user ID
    I keep a small notebook of good days. It’s fuller than I thought.
    We are still polishing the VIP benefits. Please look in again soon.
    Live settings
    A look at the next hours, then.
    **I’d say so.** You felt it before you asked.
    The sky is full of detours. Even the planets seem to go backwards now and then, and they still arrive.
    you build slowly and let go of little
    Somebody else sits there, or nobody.
    The sky when you were born
    You couldn't leave the seat. Please try again.
    **The second way is the lighter one.**
    What lesson keeps returning in my life?
    They can no longer join any of your rooms
    crying but the good kind 🥹
    I wouldn’t open the door any more. It’s good to notice that.
    Some doors stand ajar. Nobody has to push them; it’s enough to stop leaning against them.
    Before you write back, wait for one breath and ask what you really want to know.
    End live
    It’s easier to breathe after a talk like this.
    **I’d leave it open.** It could just as well be the other way round.
    Take a look
    Only when you ask for a refund
    Filed under: things my accountant never told me.
    I had another plan for today. I like yours better.
    No planet can promise you a profit. But you do spend differently when you’re lonely, and that you can watch.
    This deletes all your system and service notifications. It can’t be undone.
    Money worries grow in the dark. Written on one sheet of paper they are usually smaller, and always clearer.
    Read more
    Datang demi masa depan, betah karena teman-temannya.
    I came as fast as light allows!
    Dalam gelap lebih mudah bicara. Terima kasih lampunya diredupkan.
    Coming soon
    I live abroad now. This sounds like home.
    **Rather not, for now.**
    Voice (30 min/day)
    Just got off the bus. What did I miss?
    you see how it could be, and need room for it
    This offer is no longer available.
    Please use a Malaysia store account to recharge.
    I moved cities in March. Tonight the noodle lady remembered my order. I nearly cried.
    Review not submitted
    Where is everybody listening from?
    Close the room for everyone
    it grows towards the light and needs room
    Real Name
    Unable to cancel this voice invite right now.
    Real name
    See what's changing now
    Six, and yes, everybody at work tells me their problems.
    The Sun. Fine, I’ll smile. But I’m not getting up from this chair.
    Can’t open this article
    Recharging is coming soon
    New-user benefit is active. Remaining free time will be lost upon ending.
    How did you all find this room?
    There is no such seat.
    Needs review
    No articles found
    Save Image
    I’d have said the opposite this morning. Now I’m not so sure.
    Malam ini tiada nasihat, kecuali diminta. Telinga saja.
    In my dreams I also can’t find parking.
    Habis ini tidurku pasti lebih nyenyak.
    I asked for a day with no in-laws. Apparently that isn’t astronomy.
    The dead come to us in good clothes. Mine wore his market shirt, so I knew he wasn’t in a hurry.
    My mother asked for his birth hour before his name.
    Blink twice if you need a glass of water.
    Unable to reject this voice invite right now.
    Live information sync was interrupted. Retrying…
    Full nickname
    My lucky colour is orange today and I own nothing orange. Help 🍊
    How much time is left?
    Saving…
    There is no such page.
    That app couldn’t be opened. The link is copied: paste it anywhere.
    Forehead Height
    I closed an argument with my brother last night. I’m a nine.
    Which part of this sounds like you, and which doesn’t?
    You can't consult this master.
    Voice rooms are not enabled on this server.
    Apa hal paling menyenangkan minggu ini?
    hope that returns
    The other side did not join this call, so the waiting room has been closed.
    Nasi dah hangit. Berbaloi.
    Show unread
    I’ll call my sister after this. We haven’t talked for weeks.
    Recharge entry is coming soon.
    finish it, and then celebrate
    I nodded so hard that my headphones fell into the soup.
    This master is no longer available.
    hope a little longer
    Harus tahu jam lahirnya persis?
    She never frightens anybody. That’s why I come back.
    My horoscope predicted a tense evening. It didn’t mention this.
    No Fees
    Tanamanku mendengar semua masalahku. Tumbuhnya subur.
    No rooms found
    I’ll show you what I went by.
    meremang setiap kali ✨✨
    Unable to sync the latest voice invite state.
    Please upload both front and back ID photos before submitting.
    , nickname:
    do a little less, and do it longer
    Free Path
    I own a telescope and a view of a car park. I still saw Saturn once.
    The second participant is in the channel and audio is ready.
    kursi ini punyaku selamanya 🪑💜
    My plant has grown two leaves since I joined.
    I don’t know whether I believe it. I do know that I get dressed more happily.
    Go back
    s id also names the media room and the chat
    Photo library
    The bank account holder name must match your verified identity name.
    this seat is mine forever 🪑💜
    Readings are there to think about and to enjoy. They don’t replace medical, legal or financial advice.
    I use tea bags. Please don’t remove me from the room.
    This user has no linked platform profile.
    Nickname changed
    NOOO they’re catching up 😱
    There is no such action.
    tengah pakai sekarang!! 💚
    **Nothing here speaks of that.**
    suka banget room ini 💜
    decide nothing while it’s still foggy
    Kadang kata-kata orang asing justru lebih lama diingat.
    Slim Nose
    calling my mum right now 📞💗
    One blossom each, and we turn this round. Small things add up.
    There is no such order.
    Get deeper analysis and guidance to help you find direction.
    I’ll sleep better after this.
    Which planet is helping me now?
    Kehadiran kodok lebih baik daripada kantorku.
    How did you get into this?
    vibes-nya malam ini ✨
    This call has ended or is no longer available.
    hugging everybody 🫂
    No masters found
    My teeth fell out again. Dewi’s rule: drink water, call mum.
    How is my week looking?
    Uploading photo...
    An earlier recharge of this package is still being checked. No new payment was started.
    My space
    Search by name
    Tetanggaku ikut dengar dari balik tembok. Halo, Om.
    Today’s tasks are still being prepared.
    Siti Aminah
    Kadang-kadang kata orang asing lebih lama diingat.
    Final free minute
    Siapa angka delapan? Minggu ini habis berapa? Jujur ya, bankmu jujur.
    Macam mana semua jumpa bilik ni?
    Keep twenty minutes this afternoon for nothing at all.
    Kami pilih hari guna almanak arwah ayah. Rasa macam dia ada di meja.
    Microphone disabled by anchor
    Free Now
    it gives warmth and has to be fed
    Sorry, I can't help with that topic. Please try a different question.
    Charge per minute
    My wife is a four and I’m a five. She plans the trip, I lose the tickets.
    Let me tell you what I see.
    merinding tiap kali ✨✨
    I’ve been awake since yesterday. Hello from tomorrow.
    Nothing was charged: this device's storage is full. Free up some space, then try again.
    Refresh failed. Showing the last update.
    Add more context (optional)
    My 2026 Financial Intelligence Report
    This removes the Space history stored on this device.
    No charge during the free consultation
    s side of automatic replies is nobody
    We have your documents and are checking them. There is nothing more you need to do.
    Thank you, Master. I know what to do now.
    Platform Service Norms
    There is no such room.
    Camera disabled by anchor
    Chat without analysis
    There is no such consultation.
    Edit nickname
    I’m supposed to be asleep. Don’t tell my alarm clock.
    This is no longer current
    The App Store price is temporarily unavailable. Please refresh and try again. You have not been charged.
    Reports are coming soon
    a balance to find
    No seat is free.
    Which season of life am I in?
    ? lines : inTurn(lines)).split(
    No pack used up
    Last topic
    Cancel Reminder
    Back side
    omg my phone case matches 😱
    Your identity is confirmed. There is nothing more you need to do.
    Ibuku menanyakan jam lahirnya dulu, baru namanya.
    Self Starter
    Last month’s ranking is unavailable
    The host is live and cannot answer right now.
    My parents “don’t match” at all. They’ve been quarrelling happily since 1989.
    I painted my door green. The postman smiles now.
    The Moon governs rest. When she is ignored by night, she speaks by day.
    Jamnya lebih penting daripada harinya?
    Let me drink something. You talk for a minute.
    We’re still checking this payment. Tap again for the result: you won’t be charged twice.
    Could not open the microphone. Check microphone permission and retry.
    Hope and fear
    This invitation is no longer open.
    This call was not answered.
    Wanita dalam gambar tu cari alat kawalan jauh.
    Report payment is coming soon.
    s differ from everybody
    No voice rooms are live.
    There is no such invitation.
    Free Unlock
    Emperor star here. I also dislike stairs.
    My son asked where the sun sleeps. I said Siem Reap.
    I came for five minutes. That was an hour ago.
    I dreamt that I could fly, and used it to avoid traffic.
    What does the next month want to teach me?
    One card, no coffee yet. If I say something silly, blame the beans.
    i don't want to be here, this party is boring
    my battery's about to die
    i was just thinking of you
  `,
};
