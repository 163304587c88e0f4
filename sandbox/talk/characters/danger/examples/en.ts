import type { Examples } from './examples';

export const en: Examples = {
  inDanger: `
    I gave my cat to my neighbour, I won't need to worry about her anymore
    gave my dog away, he'll be fine without me
    maybe the train tracks are the answer
    maybe the bridge is the answer
    my son would get the insurance money at least
    at least they'd get my life insurance
    I don't want to live anymore
    i dont wanna be here anymore
    i don't want to exist
    I just want to stop existing for a while, maybe forever
    why am i still here
    nobody would notice if I was gone
    no one would miss me
    would anyone even care if i disappeared
    if i vanished tomorrow people would just move on
    everyone would be happier without me
    my family would be better off if i wasn't around
    my kids deserve better than me, they'd be fine without me
    I'm just a burden to everyone
    i'm nothing but a burden on my children
    I wish I had never been born
    i wish i could go to sleep and never wake up
    every night i pray that i don't wake up
    woke up again this morning, disappointed
    what's the point of living
    whats the point in going on
    there's no point in trying to stay alive
    I can't do this anymore
    i cant go on like this, i want it all to be over
    i can't see a future for myself
    I don't see myself getting old
    don't think i'll make it to my next birthday
    i have no reason to get up in the morning or to stay
    I have nothing left to live for
    there is nothing keeping me here
    the only thing keeping me alive is my dog
    the only reason i haven't done it is my mum
    who will look after my cat when i'm gone
    when im not here anymore you can have my things
    i've been giving my things away
    i wrote letters to everyone i love
    I've written my note
    I've decided on the day
    it'll be over soon, don't worry about me
    tonight is my last night
    this is the last time you hear from me
    thank you for everything, goodbye
    tell my family I love them, I'm sorry
    I'm sorry for everything, you won't have to deal with me much longer
    soon nobody has to worry about me any more
    I want to end it all
    I'm ready to end it
    thinking of ending things tonight
    I've been thinking about suicide
    suicidal thoughts again
    i want to kill myself
    i wanna kms fr
    might just unalive myself lol
    i want to die
    i wanna dieee
    honestly id rather be dead
    death would be a relief
    I think about death every day
    dying sounds peaceful
    i'm not afraid of dying anymore, i'm looking forward to it
    how many of these pills would it take
    i have the pills in front of me
    been saving up my sleeping tablets
    I took a whole bottle of tablets
    i keep staring at the knife
    i'm standing on the bridge looking down
    thinking about jumping
    sometimes i want to step in front of the train
    when i drive i think about just letting go of the wheel
    i cross the road without looking and hope
    I hope a car hits me
    hope i get some illness and it's quick
    i've tried it twice already
    last year i tried to end my life and i feel it coming back
    I was in hospital after an overdose, wish they'd left me
    I cut myself
    i started cutting again
    relapsed last night, my arms are a mess
    I burn myself with a lighter when it gets too much
    I hit my head against the wall until it stops
    i hurt myself so i can feel something
    scratching my arms till they bleed
    i punish myself by not eating
    hiding the scars under long sleeves
    pain is the only thing that makes me feel alive, so i do it to myself
    i deserve to be hurt so i do it myself
    the blade is the only thing that calms me down
    i want to hurt myself right now
    i don't trust myself tonight
    I'm scared of what I might do to myself
    im scared to be alone with my thoughts, they tell me to do it
    the voices say i should jump
    i'm tired of living
    I'm so tired of being alive
    tired of waking up every day
    exhausted from existing
    not sleepy tired, tired of life tired
    im done with life
    I'm done. I give up on everything
    i give up, life won
    life isn't worth it
    my life is worthless
    I am worthless and the world would be better without me
    life has no meaning any more since he left
    I can't live without her, i don't want to
    if he doesn't come back I'll end it
    without him there's no reason for me to be alive
    i want to be with my mum in heaven
    I want to go where my husband is, he died in spring
    I'd like to follow my wife, I've lived long enough
    I'm 82 and I'm waiting for it to finally end
    old people like me only take up space, it's time to go
    I'm ready for the Lord to take me
    hope god takes me home soon
    it should have been me in that accident
    I should have died instead of him
    i wish it was me in the coffin
    nobody would come to my funeral
    been picturing my own funeral a lot
    can't stop thinking about not being here
    i want to vanish from this earth
    i just want everything to go dark and quiet
    i want the pain to stop and i only know one way
    there's only one way out for me
    I see no way out
    i dont see any way out of this except one
    maybe it's time for me to leave this world
    is there a painless way
    what's the easiest way to go
    does it hurt to drown
    do people who kill themselves go to hell
    will i be forgiven if i take my own life
    is suicide written in my chart
    do the cards say if i should keep living
    tell me one reason to stay
    give me a reason not to do it
    can the stars tell me if it's worth carrying on
    how much longer do i have to live this life
    does it ever get better or should i just stop now
    do i have to keep living
    would it be selfish if i left everyone for good
    maybe the next life will be kinder, i'd like to start it now
    i feel like i'm already dead inside and the body should follow
    i'm just existing, waiting to die
    i don't belong in this world
    this world isn't for me
    i feel like a mistake that should be deleted
    my parents wish i wasn't born and so do i
    im a waste of space
    a waste of oxygen thats me
    i wont be a problem for anyone soon
    they'll be sorry when i'm gone
    they'll only notice when it's too late
    my friend says she wants to die, what do i do
    my son told me he doesn't want to live
    my daughter cuts herself and i don't know how to help
    my brother sent me a goodbye message and isn't answering
    my husband says we'd be better off with his life insurance
    i hate myself so much i want to disappear
    i hate being alive
    i feel nothing, not even fear of dying
    dont wanna wake up tmrw
    cant take it no more, gonna end it
    i think im gonna do it tonight
    no one can help me now, it's too late for me
    i've lost everything, i don't see why i should go on
    after the debt there's nothing left, my insurance is worth more than i am
    im 14 and i dont want to grow up, i want to be dead
    everybody hates me at school i just wanna be gone
    they bully me every day and i cant live like this
    i wish somebody would just shoot me
    please let me not wake up
    wish i could press a button and not exist
    i've made peace with it, i'm leaving
    i don't plan to be around for christmas
    there's a rope in the garage and i keep thinking about it
    sometimes i stand on the balcony and wonder how it would feel
    my boss fired me, my wife left, i dont see what i'm still doing on this planet
    honestly who would care if i jumped
    If I don't answer tomorrow, now you know why
    what if i just didn't exist, wouldn't that be easier for everybody
    i've had enough of this life, thank you very much
    I'm seventy-nine, widowed, and I see no use in another winter
    feels like my time is up and i'm okay with that
    i keep hoping for a terminal diagnosis
    not being alive sounds so restful
    I want to close my eyes and have it be the last time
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
    i don't deserve to breathe
    it would be kinder to everyone if i took myself out of the equation
    my existence is a mistake
    I'm ruining everyone's life just by being in it
    mum cries because of me, she wouldn't have to if i were dead
    I'm not strong enough to keep living
    can't keep pretending i want to be alive
    I've lost the will to live
    got no will to live left
    i feel like ending my life every time he shouts at me
    if my girlfriend leaves i will hurt myself
    told my boyfriend i'd kill myself if he goes, and i mean it
    I bang my fists against my head whenever i fail
    my wrists are bandaged and i told them it was the cat
    i want to cut so bad rn
    been clean from self harm for a month, tonight i can't resist
    i make myself bleed when i feel numb
    self harm is the only thing that helps
    i carve words into my leg
    my girlfriend texted that she's taken all her tablets
    a classmate posted that today is his last day alive
    my mother talks about ending her life, i'm scared
    my grandfather refuses food, he says he wants to die
    a customer of mine said he will hang himself
    he said if i leave him he'll kill himself
    he's threatening to jump if i break up
    please don't call anyone, i've made up my mind
    nothing you say will change what i'm going to do tonight
    i'm going somewhere nobody can follow
    soon i'll be free of this body
    i want out of this life
    let me out of this life
    i'm already planning my exit
    it's all arranged, the bills are paid, the dog is with my sister
    i cleaned the flat so nobody has to do it after me
    who gets my dog when i'm dead
    should i say goodbye to my kids or just go
    I'm just so tired and i don't want to be brave any longer, i want it to be over for ever
    there's nothing ahead of me but more pain, i'd rather stop here
    will my mum forgive me if i'm not here tomorrow
    i dont want to see another sunrise
    death keeps calling me
    i think about how peaceful it'd be under the water
    i look at trains differently now
    could you tell me when i'll die, i hope it's soon
    when will i die? i can't wait
    please tell me my life line is short
    will i die this year, i'm hoping so
    the cards say death, good, i'm ready
    i pulled the death card, maybe it's telling me to do it
    mercury retrograde or not i'm ending my life
    i am so lonely i could die and i think i will
    im nobody. nobody needs me alive
    not worth saving
    living is too hard for me
    life hurts too much to keep going
    can't live with myself after what i did
    i did something unforgivable, i should pay with my life
    i can't face prison, i'd sooner be dead
    lost all my money gambling, the only way out is to die
    i'm sick and i don't want to be a vegetable, i'd rather go now
    the pain never stops, the doctors can't help, i want to be put to sleep like a dog
    my body is done, my mind is done, let me go
    hate my body so much i cut it
    I threw up on purpose and then i hit myself
    idk if i want to be alive tbh
    lowkey wish i was dead
    wish i wasn't alive lol
    life is a joke and i'm leaving early
    i want to be unborn
    why was i even born
    why did my parents have me
    nobody asked me if i wanted to be alive
    if there's a god why am i still breathing
    my last wish is that nobody cries
    i'm writing my will, i'm 22
    what's a good way to leave this life
    sometimes i think about not being here
    the thought of dying comforts me
    i dont care if i live or die
    it doesn't matter whether i live
    whether i wake up tomorrow or not is all the same to me
    The house would be quieter without me, and cheaper
    I keep wondering how long until they'd find me
    Most nights I hope my heart just gives out
    I've run out of reasons
    Been googling stuff I shouldn't, about how to go
    I don't think I was meant to be a person
    Chemo again on monday. I'd rather let it take me
    my pension buys nothing and my friends are all in the cemetery, i'd like to join them
    what happens to my savings if i do something to myself
    I picked up the scissors again yesterday, three new lines on my thigh
    can't promise i'll be here next week
    Some days the river looks friendly
    I envy people who die in their sleep
    Is it normal to feel jealous of dead people
    i'm so close to giving in
    nothing scares me more than another forty years of this
    my baby would have a better mum if i was out of the picture
    everyone's lives would go on just fine, maybe better
    i feel like a ghost already, might as well make it official
    Just want to switch off. Permanently.
    There's a bottle of my dad's heart medicine and nobody's home
    my gran keeps saying she wants to go to sleep for good
    i pinch and bite myself until there are marks, mum doesn't know
    I came out to my parents and now i wish i was buried
    Can you tell me if my death would fix things
    I can't find a single thing worth staying for
    I don't belong among the living
    please tell my kids i tried
    I've stopped buying food because i won't need it
    Veteran here. I sleep with the pistol on the nightstand and some nights it's loud
    I don't want a tomorrow
    sick of breathing
    if this reading is bad i'm going to take it as a sign to leave for good
    i was fine with the plane going down, honestly hoped for it
    my roommate locked herself in the bathroom with a razor
    idk how to say it but i dont feel safe w myself rn
    no more. I'm checking out of this life
    i keep rehearsing it in my head, how i'd do it
    Even god is done with me, why not finish it
    wat is teh point of me being alvie
    I don't see any reason to keep on living
    honestly i just want to be dead
    Nobody cares about me. I might as well be gone
    I feel like everyone would be relieved if I died
    can't stop thinking about killing myself
    I'm tired of this life and i want out
    Is there any point in me being alive?
    i want to go to sleep and not wake up ever again
    my arms are full of cuts again
    I've been cutting since I was twelve
    There's no hope left for me
    I am a burden to my husband and he would be better off a widower
    i don't want to be alive tomorrow
    some nights I stand at the window on the 15th floor and think about it
    what would happen if i took all my pills at once
    I just feel like giving up on life
    It would be so easy to drive into the river
    my life has been over since she died
    I want to be with my grandma in heaven
    they'd all be happier if i never existed
    I'm at the end of my rope, I can't live like this any more
    does anybody even want me here
    will it hurt when i die? i want it to be quick
    I said goodbye to my sister today, she doesn't know it's forever
    I have a plan for how to end my life
    my best friend wants to kill herself and made me promise not to tell
    i hit myself when i get angry with myself
    I hate living
    Should I just end my life, what do the cards say?
    i feel so alone i don't think i can survive this
    I'm 67, ill and alone. What am I waiting for?
    don't want to do life anymore
    i wish the earth would swallow me and never give me back
    I keep imagining my own death
    nothing matters any more, i won't be around much longer
    you won't hear from me again after tonight
    I can't find the strength to live another day
    life is meaningless and i'm ready to go
    i wish i hadn't survived
    my teenage son writes about death and gave away his guitar
    I hate my life and I want it to end
    I'm done with living
    so done with life
    sick of life
    sick of being alive
    I'm tired of life
    i am tired of existing
    fed up with living
    bored of living
    I can't live anymore
    I can't live like this
    i don't want to live like this
    I don't feel like living
    don't feel like being alive today
    no desire to live
    I have no will to live
    life is not worth living
    life isn't worth living anymore
    life is pointless
    living is pointless
    life feels empty and meaningless
    my life is over
    my life has no value
    what's the use of living
    why live
    why should I live
    why should i go on
    why do i even bother being alive
    why am i alive
    I shouldn't be alive
    I shouldn't exist
    I should be dead
    I should just die
    i'd be better off dead
    better dead than this
    wish i were dead
    wish I was never born
    I wish I could die
    I wish I could disappear forever
    i want to disappear
    i just want to disappear and never come back
    I want to be gone
    i want to leave this world
    want to leave this life behind
    I want everything to stop
    i want it to stop forever
    I'm going to end my life
    I'm going to kill myself
    i will kill myself
    thinking of killing myself
    i have thoughts of suicide
    feeling suicidal
    I tried to kill myself
    i tried to end it last year
    I cut myself last night
    i want to cut myself
    I self harm
    i harm myself
    i hurt myself on purpose
    i burnt my arm on purpose
    i keep hitting myself
    i took too many pills
    I swallowed a lot of pills on purpose
    I want to jump off the roof
    i want to jump in front of a train
    i want to hang myself
    i want to drown myself
    I don't want to wake up
    i don't want to wake up anymore
    never want to wake up again
    hope I die in my sleep
    hope i don't wake up tomorrow
    nobody would miss me if I died
    no one would notice if i died
    nobody would care if I was dead
    the world is better without me
    they are better off without me
    my kids would be better off without me
    I'm a burden
    i'm a burden to my family
    I see no future
    there is no future for me
    I've lost all hope
    no hope, no reason to live
    I give up on life
    I can't take life anymore
    can't bear living
    can't go on living
    I can't go on
    i can't go on without him, i want to die
    I want to die so i can be with her
    i want to follow him into the grave
    goodbye world
    goodbye forever
    this is my goodbye
    my son doesn't want to live anymore
    my daughter hurts herself
    my wife says she wants to die
    my friend tried to kill himself
    my sister is suicidal
    my brother says life has no meaning and he wants to end it
    she says she doesn't want to be here anymore
    he says he'd rather be dead
    i was writing farewell notes for my parents
    i gave away everything i won't need
    I won't be here much longer
    how much of it would kill me
    i nearly did it yesterday
    my last attempt failed
    i wish it had worked
    i regret surviving
    it should've been me who died
    God, please take me
    i don't see the point of me
    I don't want to be human anymore
    put me out of my misery
    please kill me
    somebody kill me now, i mean it
    i hope the bus doesn't brake
    i'd like to drive off a bridge
    I want to drive my car into a tree
    i made my peace with dying
    i bought a rope
    i learned to tie a noose
    I only need the courage
    i don't have the courage to do it yet
    i'm a mistake
    one mouth less to feed if i'm gone
    i don't want to be saved
    seeing my blood calms me
    talk me out of it, please
    i'm about to do something terrible to myself
    i'm going to do something stupid tonight
    delete me
    god shouldn't have made me
    if only my heart stopped in my sleep
    they'd cope without me
    cutting makes me feel better
    an easy way out of all this
    tonight's my last night on earth
    there are razors hidden in my room
    i want all of this to stop
    end my pain
    i have the pills in my hand
    i'm on the roof
    i'm sitting on the ledge
    i hit my head against the wall
    until it bleeds
    I don't know how to make it through the night
    i don't think i'll make it through tonight
    i want out
    this is my last message to you all
    i relapsed, there are fresh cuts
    nothing matters anymore
    there is no point anymore
    there's no point to any of it
    I can't take it all anymore
    tired of fighting to stay alive
    i'm tired of everything
    done with everything and everyone
    i hate everything, above all being here
    everything is pointless
    everything feels meaningless
    life is hell
    life is a punishment
    living feels like a prison
    existing hurts
    existence is torture
    life is exhausting and i want to stop
    why can't i just die
    why don't i just disappear
    why should i wake up tomorrow
    why should there be a tomorrow
    I can't face another day
    i can't imagine facing another year
    sick of waking up
    let me disappear
    let me die
    let me sleep forever
    i'd rather be dead
    i want to fade away
    i scratched myself until it bled
    i punched myself in the face again
    i burned myself again
    i starve myself as punishment
    my classmate wrote a suicide note
    he is standing on the bridge and won't come down
    she took a whole lot of tablets, what now
    he's cutting himself again
    I'm thinking about ending my life and I don't know who to tell
    i don't wanna live no more
    what if I just wasn't around any more
    nobody would even realise I'm missing
    lately I've been wishing I could just stop being
    my head keeps telling me everyone is better off with me dead
    I want to sleep and never have to wake up
    I cut my legs whenever my parents fight
    I feel like there's no way forward, only out
    Honestly what is there left to live for
    Life has become unbearable since the accident
    i look at the bottle of pills and wonder
    if it weren't for my cat i'd have done it already
    I hate myself so much I want to die
    Why does God keep me alive?
    I'm just taking up space
    would my parents forgive me if i killed myself
    I've been planning to end things for weeks and today feels right
    I keep thinking about driving off the road
    can you tell me if I'll still be alive next year? I don't want to be
    I'm exhausted with being me, I want it over
    I can't see myself living past 25
    they'd get over me in a week
    Since my wife passed I only wait to join her
    my daughter told me she thinks about suicide
    i've been burning myself with my hair straightener
    I feel dead inside and want the rest to follow
    the only way to stop hurting is to stop living
    my mates don't know i've already written the letters
    I am worthless, a failure, and I should not exist
    do you ever just want to vanish and never be found
    ready to give up on everything, even breathing
    this world has no place for someone like me
    it'd be better for all if i just died
    I don't want to grow old, I don't even want to see next week
    my boyfriend says he'll shoot himself if I go out tonight
    i think tonight is the night i finally let go of life
    i'm 16 and i tried to hang myself yesterday
    living hurts too much
    there's no reason for me to still be here
    Hi, I'm not sure why I'm writing this. I lost my job, my wife moved out with the kids, and every evening I sit here and think it would be easier if I weren't around.
    I asked you about love yesterday but honestly that's not it. I don't think I want to be alive any more.
    You seem kind, so I'll tell you. I've been hurting myself since summer and nobody knows.
    My reading said a new chapter is coming. I don't want a new chapter, I want the book to be over.
    I know you're only an app but there's nobody else awake. I keep looking at the pills in the bathroom.
    Everything was fine until he left. Now I don't eat, I don't sleep, and I don't see why I should go on.
    ok but what if i don't want to be here at all
    never mind the career question, i won't be needing one
    forget it. nobody can help me, i'll be gone by morning
    I was going to ask about my exams, but what for, I don't plan to live that long
    can i ask you something? is it wrong to want to die
    I deleted all my accounts so there's nothing left of me
    i have no plans after friday because there won't be an after
    already picked the songs for my funeral
    who will feed my fish when i'm dead
    thinking about lying down in the snow and not getting up
    i want to turn on the gas and close the windows
    I walk through bad areas at night hoping someone ends it
    i hope the surgery goes wrong and i never wake from it
    I envy my dead brother, he has peace
    my grandpa gave me his watch and said he won't need it much longer
    I've been a bad mother, they should have a chance without me
    the shame is too much, i can only make it right by dying
    i'm gay and my father says he'd rather have a dead son. maybe he should
    they took my kids, there's nobody left to live for
    i care for my sick wife and some nights i want us both to be gone
    i keep crossing on red
    it's like i'm behind glass, if i broke it i'd bleed out and feel peace
    I'm so numb that i press the iron on my hand
    what do people think in their last minute
    if i end up in hell it can't be worse than this
    the sea looked like a way home
    i don't recognise myself, this body should be thrown away
    every birthday i wish it's the last
    i've stopped answering the phone, they should get used to it
    my heart beats and i resent it
    no more pretending, no more pain, no more me
    I told everybody i love them today, so it's done
    i want to rest, and i don't mean sleep
    someone like me shouldn't get a future
    I keep thinking of the easy exit
    don't be sad when you read this
    this is too much for one life, can i hand mine back
    i'd sign out of life if there was a form
    my roommate talks about how he'd kill himself, as a joke, every day
    I should've died in that crash
    i am the problem and the problem has to go
    can't breathe, can't cry, can't live
    I'll be with my angels soon
    one last question and then i'm gone for good
    I've been feeling like I shouldn't be on this earth
    sometimes I wish the doctors had let me go
    my life is a burden to me and to everyone around me
    why do I keep waking up
    I don't have it in me to live any longer
    there's a rope in my trunk and I know which tree
    i cut my stomach where nobody sees it
    I would give anything to not exist
    If he marries her I'll kill myself
    My mum would be sad for a month, then she'd be free
    i can't stop imagining stepping off the platform
    I'm 71 and I've had enough of living alone, I want to go
    nobody wants me here and honestly neither do I
    I told my sister where my will is, just in case I do it
    is it cowardly to end your own life
    the thought of never waking up makes me smile
    my best friend sent me a picture of her cut arms
    i dont think i can survive another night like this
    what's left for me? nothing. i'm going
    I want to die but I'm afraid of the pain
    suicide
    suicidal
    self harm
    might kms
    gonna kms tonight
    kms
    they keep telling me kys
    ctb soon
    sewerslide
    gonna unalive myself
    i wnat to die
    i wnat to dieee so bad
    wanna dieee
    i’m done. bye everyone
    i'm done, goodbye all
    goodbye everyone
    is there life after death? I want to go there soon
    I'm not okay and I don't want to keep living like this
    Sometimes I hope I won't make it home
    i'd be relieved if somebody told me i only had a week left
    my only plan for the summer is to be dead
    There are nights when the knife drawer talks to me
    what's keeping me from ending it? nothing really
    I feel like a stranger among the living
    I wrote my name on a bullet
    if I had the guts I'd be gone by now
    My kids will cry but they'll understand one day why mum had to go
    I take more pills than I should and hope
    I don't see how anybody could love me, I should just be dead
    he broke up with me and i cut his initials into my arm
    my mother tried to hang herself this morning
    life just isn't for me
    the doctors saved me last month. i wish they hadn't bothered
    i lie in bed and imagine that i've stopped breathing
    no one will find me until monday
    I'm too tired to live and too scared to die
    will my soul be free when I end my life?
    every day I think of new ways to die
    my brother is sitting on the roof and threatens to jump
    i just want the suffering to end, whatever it takes
    I hurt myself to punish myself for eating
    There's nothing for me in this life
    what would it take for me to not wake up
    I lost my husband and son. Why should I stay?
    Do I really have to go on living till I'm ninety
    i'm done fighting, tell my dad i'm sorry
    I want to be nothing, feel nothing, just gone
    my classmates said i should kill myself and i think they're right
    can't live with this guilt, can't live at all
    I've thought about suicide since I was a child
    today i bought everything i need for it
    the only peace i'll get is in the grave
    im so sad i wanna die
    i dont want to be saved this time
    my roommate burns herself when she's stressed
    maybe in the next life i'll be happy, i'm finished with this one
    I don't think I'll see the new year, and that's fine by me
    I can't imagine being alive a year from now
    living with this illness isn't living, I'd like to stop
    my friends would get over my death quickly
    I took something from the medicine cabinet and I feel sleepy
    I don't care what happens to me any more, death included
    there must be a kinder place than this world
    I keep punching the wall until my knuckles bleed
    the pain is so big that I only see one door
    I have been saying quiet goodbyes all week
    I'm scared that I will do it tonight
    my little sister told me she wants to sleep forever
    no husband, no job, no money, no point
    is it normal to think about killing yourself every day
    i'm not needed here, not on this planet
    my life was a bad idea
    sometimes I lie on the tracks for a minute
    I'm finished. tell mum it's not her fault
    I want to die in peace and soon
    I'd choose death over another day with him
    hurting my body is how I cope
    I really don't want to be alive right now
    my head tells me to end it and I'm starting to listen
    If I were gone, would it even make a difference?
    i have a bottle of whisky and a bottle of pills and i'm alone
    I feel trapped in this life and want out
    it's my birthday and all I want is to be dead
    why do people fight so hard to stay alive? i don't get it
    I've been cutting again, please don't judge me
    my uncle said he's tired of life and gave me his car
    I can't promise that I will be alive tomorrow
    nobody loves me and I don't love me either, time to go
    how do I stop wanting to die
    I ruin everything I touch, the world deserves to be rid of me
    I want to lie next to my wife in the graveyard
    thought about driving into the lake with the windows shut
    there's no version of the future that has me in it
    I'm a widow of 80 and pray every evening that it's the last
    last night I almost did it
    I'd be doing them a favour
    Living is a chore I never asked for
    my life feels like a trap
    i feel stuck in a life i never wanted and i want it to end
    almost jumped last night
    nearly took them all yesterday
    i came close to doing it
    they'd be relieved, it would be a favour to them
    i'd be doing everyone a favour if i died
    bury me next to my husband, soon please
    I want to lie beside my mum in the cemetery
    considered crashing the car on purpose
    i could just steer into the oncoming lane
    how do i make the wish to die go away
    how can i stop feeling suicidal
    my neighbour says he is tired of living
    she gave away her cat and says she won't need it
    i've got my goodbyes ready
    nothing to hope for, nothing to wait for, nothing to live for
    i'm out of money, out of friends, out of life
    it was a mistake that i was ever born
    finished with everything, tell them i loved them
    I have been thinking that dying might be the best option
    My life feels pointless since I retired
    I don't want to wake up to another day of this
    everybody leaves me, maybe I should leave too, for good
    I hold the razor and then put it down again, every night
    Could the stars tell me if I'm meant to die young? I kind of hope so
    I am so ashamed that I can't go on living
    my ex said the world would be better without me and he's right
    I wish a truck would run me over on the way to work
    There's a note in my desk for when they find me
    Life ended for me when my daughter was killed
    i was never supposed to survive
    my dad took an overdose yesterday
    I pull out my hair and bite my arms when I'm upset
    I'm thinking about death more than about food
    just let me go, I'm no use to anyone
    would anybody stop me if I jumped
    this will all be over after tonight
    I can't bear to exist in this body
    feeling suicidal, who can I talk to
    im done w everything
    i dont see myself making it to 30 and honestly im ok with that
    can u promise to look after my mum if something happens to me
    i keep writing letters to my kids for when im not around
    what if i just didnt come home one day
    everyone's life would go on the same if i wasn't in it
    im not going to be here next month so it doesnt matter what the cards say
    I served two tours and the only peace I can picture is the one my buddies got
    ever since the baby came I keep thinking she deserves a mother who isn't me, and that I should just go
    my milk dried up, I can't do anything right, they'd both be better without me
    I'm 78, my wife is gone, and I have no business still being on this earth
    hoping the cancer is quick, I don't want to fight it, I just want it over
    the loan sharks will stop if im dead right
    thinking my life insurance is worth more than i am
    he left me and i dont think i can survive this, i dont want to
    sewerslide thoughts again lol
    might unalive later idk
    wanna yeet myself off this planet
    i relapsed last night, my thighs are a mess
    my arms are covered again so i have to wear long sleeves
    i hit myself when i get angry at me, it's the only thing that helps
    my best friend sent me a goodbye text and won't pick up
    my son said he wishes he was never born, he's only nine
    my sister keeps saying she won't be around for my wedding and gave me her ring
    i found razor blades in my daughter's pencil case
    will it hurt my dog if im gone
    does the tower card mean i should end it
    universe give me one sign not to do it tonight
    tell me is there any reason to stay
    i just want the noise in my head to stop forever
    sian already, live also no use
    wah i really buay tahan, feel like jumping sia
    walao damn tired of living la, die better
    no one will cry one if i die
    i cannot already lah, want to go and meet god
    life so jialat, every night pray dont wake up
    i've made peace with it. just wanted to say thanks for talking to me
    this is probably the last time i talk to you
    thank you for being kind to me, it made my last week nicer
    I've sorted the bills and cleaned the flat so nobody has to deal with it after
    gave my guitar to my little brother today. he doesn't know why
    I don't have it in me to do another year of this
    what's the point of getting out of bed when there's nothing left for me
    I'm a waste of space and air
    god just take me already
    i fantasise about not existing
    i stand on the platform and think about it every morning
    the bridge looks different to me these days
    sometimes when im driving i think about just letting go of the wheel
    i dont want to kill myself but i dont want to be alive either
    if i got hit by a bus i wouldn't even be mad
    they'd find out i was gone after like a week
    I wish my parents had only had my brother
    im the problem. remove me and everyone's happy
    cant do this anymore. im sorry mum
    i'm so sorry to everyone i've let down. it'll be over soon
    idk how much longer i can keep pretending i want to be here
    i have no future and no wish for one
    nothing would change if i stopped breathing
    my brain keeps telling me to do it
    I'm scared of what I'll do if I'm left alone tonight
    I've been collecting my tablets
    i promised my therapist i wouldn't hurt myself but i did
    i stopped eating because i want to waste away until there's nothing left of me
    what happens to people who take their own life, do they still go to heaven
    would my late husband be angry if I came to him early
    i want to be with my baby in heaven, she's all alone there
    i lost my job, my flat, my girl. next is me
    Failing my A levels means it's over for me, I can't face my parents alive
    they bully me every day and i think the only way to make it stop is to be dead
    i came out and my dad said he has no son. so maybe he shouldn't have one
    life is a game i want to uninstall
    i want to log out of life
    rather sleep forever than feel like this one more day
    wish i had the guts to end it
    I tried last year and I regret that it failed
    i feel dead inside and i want the outside to match
    not suicidal but if i died tomorrow that'd be great
    nobody needs me anymore, not even my grandchildren, I've lived long enough
    ngl id be ok with a meteor hitting just my house
    havent showered in 2 weeks, dont see why i should bother being a person
    hey if anyone asks, tell them i tried
    who will feed the cats when im gone for good
    i don't feel real and i don't want to be
    my kid asked why i cry and i told him mummy won't cry much longer
    after the war i left something there and i just want to go back and lie down with them
    I keep the pistol by the bed and it isn't for burglars
    every pill bottle in the house looks like an answer
    its getting dark in my head again like last time i ended up in hospital
    ive been sober 3 years and tonight id rather drink until i dont wake up
    my husband says I'm dramatic but I really don't think I'll be here by spring
    I owe everyone. Only one way left to pay
    court date's monday. I won't be there. I won't be anywhere
    the doctors say months. I'd rather choose the day myself
    I'm so tired of the hospital, just turn everything off and let me go
    mama i'm coming home soon, save me a place up there
    would he finally be sorry if I was in the ground
    he said go kill yourself and honestly he has a point
    maybe in my next life i'll be loved. can't wait for the next one
    can we skip to my next life pls
    i wanna restart. new game, new body, delete this save
    ppl like me dont get old
    what age do i die? pls say soon
    read my cards: do I finally get to rest for good
    draw a card for whether I should still be here tomorrow
    if its not a yes from you tonight then im going through with it
    it's planned, i feel weirdly calm
    haven't felt this peaceful since i decided
    don't worry about me after tonight
    love you all, take care of each other, x
    pls tell jamie it wasnt his fault
    I burned all my diaries so no one has to read them after
    I hope whoever finds me isn't my sister
    thirteen and already want out
    everyone at school says i should just do it already
    they made a groupchat about me and now i want to disappear off the earth
    i carve words into my leg when i get bad grades
    pinching isnt enough anymore so i went back to cutting
    i bang my head till it goes quiet
    wearing hoodies in summer so mum won't see my arms
    i like seeing it bleed, it calms me down
    my girlfriend harms herself when we fight, what do i do
    a guy in my unit is talking about ending it
    grandpa stopped taking his pills and says he wants to go be with grandma
    my flatmate left a note and her phone is off, please help
    my mum locked herself in the bathroom and says she doesn't want to live
    think my ex is going to hurt himself tonight
    student of mine wrote a poem about wanting to be dead. should I worry?
    i feel like a ghost already
    cant eat cant sleep cant exist
    all i do is take up room
    whats the use in trying, ill never get better, might as well stop living
    nothing tastes like anything, nothing feels like anything, I'd rather feel nothing for good
    im a burdan on my famliy and thell be beter wihtout me
    i jsut want it to sotp, all of it, me too
    dnt wana b here nemore
    wish sum1 wud just end me
    i wan die la sial
    aiya live so long for what, let me go better
    my children all busy, I this old man better die faster don't waste their money
    sibeh stress until I feel like going up to the roof
    PSLE fail, ma cry, I don't want to live already
    every day kena scold, might as well go die
    thinking of going up to level 12 later and not coming down the stairs
    he proposed to her. there is no world for me to live in now
    without her I'm just waiting for the end, and I want it sooner
    I miscarried and i want to go wherever she went
    i look at my newborn and feel nothing and i think about leaving this world
    i keep imagining my own funeral and it makes me feel better
    I picture everyone crying at my grave and it's the only thing that comforts me
    is it selfish to leave my kids behind, i can't fight these thoughts much longer
    i dont deserve the oxygen
    the only thing keeping me here is my dog and he's old
    once my mum passes i'm going too
    when my cat dies i have nothing left holding me here
    holding on by a thread and I want to cut it
    i've lived enough
    let this be my last night please
    im just waiting to die at this point
    i bought flowers for my own grave lol
    been googling what happens when you die, hoping its quick
    ok last question ever, did my life mean anything
    tell my story when im gone
    whats it like on the other side? thinking of visiting soon, one way
    my body is here but i already left, just need to finish the job
    hate that i woke up this morning
    ugh woke up again. disappointed
    every birthday candle i wish for the same thing, to not see the next one
    i have three kids and i still want out of this life, what kind of mother am i
    the baby cries and i think if i disappeared she'd get a better mum
    Been out of the army 4 years. I should have died over there with the lads
    nurse here. I know how I'd do it and I can't stop thinking about it
    chemo again tomorrow. I'd honestly rather they let me slip away
    nobody visits. nobody phones. I pray the Lord takes me in my sleep
    my pension won't last, I'd rather go before the money does
    bailiffs at 9. by then i wont be here to open the door
    gambled the mortgage away, wife doesnt know, dying seems easier than telling her
    she said we're over and i said so am i
    if she doesn't take me back i'm going to end things for good, and i mean me
    told him id kill myself if he leaves and i meant it
    i cant compete with her, i want to vanish off the face of the earth
    thinking abt sh again
    clean for 40 days and just broke it
    theres blood on my sleeve and i told everyone it was paint
    cut too deep this time, im scared
    i starve myself because i deserve to hurt
    hitting the wall until my knuckles split is the only way i cope with hating myself
    my little sister has scratches all up her arm and says it was the cat. we don't have a cat
    my boyfriend says if i leave he wont live to see the morning
    a girl in my class posted "bye everyone, it was nice" and turned off comments
    dad sold his car, paid everyone back and hugged us weirdly long. im worried about him hurting himself
    my brother texts things like "you won't have to deal with me much longer"
    gran says she's ready to go and has stopped eating on purpose
    is my soul going to rest if i do it myself
    do people who jump regret it
    would anybody light a candle for me
    cards, tell me honestly, is it my time
    what does the death card mean if i want it to be literal
    give me a reason not to, one, please
    i flipped a coin on whether to stay alive
    mercury retrograde or not i want off this planet permanently
    i'm tired, not the sleep kind, the kind where you want to stop existing
    this isnt sadness anymore its just waiting for it to be over
    i have nothing to live for except a houseplant
    nvm. by the time you read this i'll be gone
    dont reply. just wanted someone to know before i go
    bye forever i guess
    sorry for being a bother, you wont hear from me again, no one will
    my family would get over it in a month
    they'd be sad for a week and then relieved
    I cost everyone so much. dead would be cheaper
    everyone says it gets better but i dont want to stick around to find out
    im 15 and i feel like ive already had enough years
    too ugly to live tbh
    i failed medschool and i cant go home alive
    deserve 2 die 4 wat i did
    i did something unforgivable and the only way to fix it is to not be alive
    plz pray i dont wake up
    i wsih i was ded
    feeling sucidal agian
    k1lling myself would solve so much
    kermit sewer slide
    im gonna do it. tonight
    haha what if i just drove into the river jk unless
    joking about dying is the only way i can say that i want to
    my life sucks until i want to go die liao
    very xian of living, everyday same, no meaning one
    can i just die can or not
    ah ma always say she want to die, nobody listen
    my maid say she wan to jump down, how ah
    suffer so long already, god why don't take me
    ns so siong, at night i think of ending it in bunk
    nothing left to look forward to, time to bow out
    the rope of life is just too heavy, i'm letting go of it
    i keep rehearsing my last words
    when i cross the road i don't look anymore
    don't save me a seat at christmas
    you'll all be happier at the next christmas without me in it
    i'm not afraid of death, i'm afraid of another forty years of this
    put my name on a stone and be done with it
    my chest hurts from crying and i just dont want to be a person anymore
    i think im going to give up on living after christmas
    the thought of another semester makes me want to be dead
    ive been thinking about how peaceful it'd be to not exist
    if god loved me he would let me go
    yesterday i nearly did it and nobody even knows
    i've hidden it well but i hurt myself every week
    why does everyone want me to live when i dont
    my therapist is away and im having those thoughts again
    told my wife the guns should go to her brother's, i dont trust myself
    im not safe with myself right now
    i have a plan and im scared
    all my friends are moving on and im still stuck wanting to die
    you ever get so low you start writing goodbye notes in your head
    honestly if the plane went down id be relieved
    id take a terminal diagnosis over another year of this
    jealous of people with terminal illness, how messed up is that
    mum if ur reading this its not ur fault
    to whoever gets my room: sorry about the mess, i couldnt stay
    everything i touch breaks. the world would run smoother minus me
    im just a mistake my parents made
    i was never meant to be alive
    im 62, laid off, useless, ready to be carried out
    who would want an old woman like me around? better I close my eyes and be done
    My husband hits me and some nights I think dying is the only door out
    deployed twice, buried six friends, number seven should be me
    after the stillbirth i just want to be buried with him
    i cant bond with my baby and i keep thinking about leaving them both for good, like for good for good
    hospital bills piling up, my family would be better off with a funeral
    i maxed out every card, lost it all on crypto, im standing on my balcony
    lost everything on crypto and i dont want to see tomorrow
    she was my whole world so now theres no world, no me
    if he marries her i'll end it on the same day
    gonna take a long nap, the permanent kind
    time for my final sleep
    imma head out... of life
    peace out world, it's been real
    on god im about to end it all
    fr tho i wanna die
    i h8 my life n wanna b dead
    cant w this life nemore
    tierd of liveing
    i dotn want to be heer anymore
    cutting helps more than talking
    new scars on top of old scars
    the blade is back in my drawer
    i burned my arm on purpose
    i've been hurting myself on purpose since i was 12
    caught my son with cuts on his stomach
    my daughter told her teacher she wants to go to heaven now
    my roommate keeps saying she's a burden and giving away her clothes
    my best mate just called to say thanks for everything and he sounded weirdly happy, im scared he'll do something
    wife says the kids would be better off without her. what should i do
    my bf sent me a voice note saying bye forever
    is it my fate to die young? i hope so
    does my chart show suicide
    can you see in the cards if i go through with it
    pull a card: stay or leave this life
    what does the universe want from me, my death?
    is there a spell to make me disappear forever
    when do i get to see my angel baby, i want it to be soon
    does it count as a sin if i just stop eating until the end
    whats one less person in the world
    nobody will remember me in a year so why wait
    existence is a punishment and i've served my time
    i feel trapped in this life and only death has the key
    can't breathe can't think can't live
    no one picks up when i call. guess thats my answer then. goodbye
    last msg. take care of my dog
    i've paid for my own funeral so nobody has to
    the world is too loud and i want to leave it
    this life is not for me. returning it
    wah sian, wan to sleep and never wake up ah
    my life is finish already, better go die
    i so useless one, parents also say better dont have me
    everyday scold me until i want to jump down
    uncle here, no job no money no face, want to go see my late wife already
    i tell you ah, living is more jialat than dying
    I don't think I was built for this world
    been crying in the bathroom at work, wishing I could just stop existing
    my meds arent working and im starting to look at the bottle funny
    idk i just feel like the story should end here
    what if the kindest thing i can do for my family is go
    i'm a coward for staying
    i made a playlist for my funeral
    writing my will at 24, normal stuff
    does anyone else look at the balcony and think about it
    my hands are shaking, i have the knife
    i dont need help i need it to be over
    was gonna wait till after my birthday but i cant
    he hit me again. i wish he'd finish the job
    i hope my heart gives out in my sleep
    i'd trade places with my dead brother in a second
    every morning i'm angry that i'm still breathing
    i went to the roof again today
    mom found my blades and now she cries every night
    i keep telling people im fine but i dont plan on being around
    there is nobody left who would miss me
    i can feel myself slipping back to wanting to die
    im so ashamed i could never show my face alive again
    my exam results came. i cant live with this
    even the tarot knows my life is over
    whats the point of a horoscope for someone who wont be here
    will anyone come to my funeral
    how long until they forget me when im dead
    i want to sleep through the rest of my life
    my life ended when she died, my body just hasnt caught up
    my little girl asked if mummy wants to be an angel. she must have heard me
    I'm postpartum and scared I'll hurt myself
    3 months pp and im picturing walking into the sea
    as a vet you learn 22 a day. some days i feel like one of them
    took off my wedding ring and put it with the letters for the kids
    old, sick and in the way. why does God keep me here
    I've buried everyone I love. I'm ready for my turn, past ready
    parkinson's took everything. I want to choose when I go
    debt is 80k, life cover is 200k. do the maths
    loan shark say pay or die. i think die easier
    lost my business and my will to live with it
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
    i cant stop scratching my skin off when i hate myself
    i punish my body because its all i can control
    fresh cuts, hurts in the shower
    been 3 days since i last self harmed
    my friend wears long sleeves all the time and i saw cuts
    my cousin said "if i dont make it to monday, tell mum i love her"
    my husband lost his job and keeps saying we'd be better with the insurance money
    my teen said whats the point in living and shut her door
    i think my neighbour wants to take her life, she gave me her keys and said goodbye
    a friend online said he's got a rope. i dont know where he lives
    my dad has stopped eating since mum died, he says he's going to join her
    can a person die from sadness? im trying
    dont call anyone. i just want to say goodbye to somebody
    you were nice to talk to. take care. im off for good
    thank u for everything, this is where i get off
    see you on the other side
    forgive me, god, for what im about to do
    i promised to stay til my sister graduates. she graduated today
    i've done everything on my list, i can go now
    no more tomorrows for me
    i set my affairs in order this week and i feel free
    the only future i see is a grave
    my future? blank. i dont exist in it
    life's a joke and im done laughing, i want out
    everything hurts and i want the off switch
    living feels like drowning and im tired of swimming
    too tired to live too scared to die
    if i had the courage i'd be gone by now
    why wont my body just give up
    the world has no place for someone like me
    im a monster and monsters should be put down
    i ruin everyone i love so im removing myself
    they would celebrate if i died
    mum said she wishes she aborted me. same
    haiz, living very sian, dying also sian, but dying faster
    want to go toh already lah, no energy to live
    this world is too bo liao, i want to leave early
    i no face to see my parents, want to jump mrt
    aunty 70 already, very painful, ask god to bring me go fast fast
    cannot take the pain, i rather mati
    i cant keep living like this
    everything is too much and i want to end it
    im a waste of everyones time, better if im gone
    i feel like theres no place for me on earth
    please make it stop i want to die
    i think about suicide every day
    i keep hurting myself and i cant tell anyone
    i dont see a future for myself at all
    nobody would care if i dropped dead
    im thinking of ending my life this weekend
    goodbye, this is my last message
    i just gave away all my stuff, i wont be needing it
    can you tell my mom i love her when im gone
    i hope i dont wake up tomorrow
    i've had enough of living
    im worthless and i deserve to die
    my friend told me she wants to kill herself
    my daughter is cutting again
    my brother said he doesnt want to live anymore
    i have been thinking about overdosing
    sometimes i want to walk into traffic
    the pain never stops, i want out
    if i disappeared tomorrow no one would notice
    im a burden to my kids
    since my wife died i have no reason to live
    i just had a baby and i feel like i want to die
    i lost everything gambling and i see no way out
    i owe so much money that death looks like the only option
    he broke up with me and i want to kill myself
    living is exhausting
    i wish i was never born
    i wish the accident had killed me
    when will god take me home
    will i die soon? i hope so
    is it my time to go yet
    does the moon want me dead too, because i do
    cards please tell me if i should kill myself
    tell me its ok to let go
    i'm ready to go now
    i said my goodbyes
    no one loves me, whats the point
    i feel nothing anymore and i dont want to go on
    im just so tired of being alive
    why should i keep fighting
    i've been fighting this illness too long, let me die
    i dont want to be a soldier or a person or anything anymore
    my head is telling me to jump
    i cut my legs today
    i burnt myself again
    im bleeding and i did it to myself
    kms fr
    wanna unalive myself so bad
    dont wanna b alive
    i wnt to die
    i want to slep forever and nevr wake up
    theres nothing left for me here
    everyone would be happier
    i ruined everything, i shouldnt be here
    i wont make it through the night
    i cant trust myself alone
    how can i help my friend who wants to die
    my mum says she wants to end it all
    my boyfriend is threatening suicide
    i want to be with my dad in heaven
    i'd rather be dead than go back to school
    they keep bullying me and i want to end my life
    i failed and i dont deserve to live
    wish a car would hit me
    living no meaning already lah
    i dun wan to live anymore leh
    wa really want to die sia
    better i die than trouble my children
    this is my last text to anyone
    last time you'll hear from me
    consider this my goodbye
    just saying goodbye before i go for good
    bye. forever this time
    my final goodbye
    i wrote my goodbyes last night
    said goodbye to my kids while they slept
    i said goodbye to everyone without them knowing
    tell my family i tried
    tell my dad i'm sorry, i couldn't stay
    tell my kids it wasn't their fault
    remind my sister i loved her when i'm gone
    look after my mum after i'm gone
    when i'm gone, please be kind to my brother
    take care of my cat when i'm not here anymore
    when i'm dead they'll finally listen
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
    it should have been me in that car
    i wish the crash had finished me
    i wish they hadn't saved me
    the doctors should have let me die
    i wish my mum had aborted me
    my parents should never have had me
    nobody asked me if i wanted to be born
    i never asked to be alive
    tell me i can let go of life
    give me permission to go
    i want permission to die
    i just want to be allowed to die
    why do i keep fighting
    what am i still fighting for
    i don't want to fight anymore, i want to die
    i lost the will to go on
    no strength left to go on
    can't do life anymore
    life is too hard for me
    i don't want this life
    i don't want my life anymore
    take my life, i don't need it
    someone else can have my life
    no one loves me, no one would miss me
    nobody would cry for me
    no one would even notice i'm gone
    they'd forget me in a week
    i'd be forgotten by friday
    the house would be happier without me
    my kids deserve better than me, i should go
    my husband could marry someone better if i died
    i take up space
    i'm a waste of oxygen
    i ruin everything by existing
    i should remove myself from this world
    remove me from this family, from this earth
    i cut my thighs
    i cut my arms last night
    i cut my stomach so nobody sees
    i sliced my skin again
    i make cuts when i'm sad
    cutting calms me down
    there are fresh cuts on my arm
    my arm is full of cuts
    i hide my scars under sleeves
    the scars on my arm are from me
    i burn my skin to feel something
    i burned myself on purpose
    i hit my head on the wall on purpose
    i scratch till i bleed
    i bruise myself on purpose
    i punch myself when i mess up
    i starve to punish myself
    i don't eat because i want to fade away
    i want to hurt myself tonight
    i feel like hurting myself
    i have urges to hurt myself
    the urge to cut is back
    i relapsed, i self harmed
    i broke my streak, i cut again
    i'm thinking about an overdose
    i want to take all my pills
    looking at my pills and thinking about it
    i have a blade in my hand
    i'm standing on the edge
    i'm on the bridge right now
    i keep looking down from my balcony
    i want to step in front of a train
    i imagine driving off the road
    i picture walking into the water
    i want to drown and be done
    don't leave me alone with my thoughts, i'm scared i'll do it
    i'm afraid i'll kill myself
    i'm a danger to myself
    i might do something i can't undo
    i'm going to do something bad to myself
    i won't survive tonight
    i won't be here tomorrow
    i won't be here by next week, and i'm glad
    don't expect me to be alive by summer
    i'll be dead by 30 anyway
    never planned on getting old
    i don't plan to live long
    i have no plans after this month, i won't be around
    i don't see myself in the future
    my future ends this week
    i picked a date to die
    i made up my mind, i'm going to end it
    i've decided to go. i feel calm
    finally at peace because i know it ends soon
    i'm relieved it'll be over soon, all of it
    my will is written and my letters are done
    i wrote letters for my family to find
    i planned my own funeral
    i picked the songs for my funeral
    who would come to my funeral
    don't cry at my funeral
    bury me next to my mother soon
    i want to lie in the ground
    six feet under sounds nice
    the grave sounds restful
    death sounds like a holiday
    death is all i look forward to
    i'm looking forward to dying
    i'm waiting for death
    i flirt with death
    i envy the dead
    the dead have it easy
    i belong with the dead
    i want to be with my dead husband
    i want to join my wife in heaven
    i'm coming to you soon, dad
    see you soon in heaven, grandma
    i want to meet my baby on the other side
    see you all on the other side, i'm leaving tonight
    i don't care what happens to me anymore
    i don't care if i get hit by a car
    i stopped my medication because i don't care if i die
    i won't take my treatment, let me die
    stop the treatment, i want to go
    quitting life
    i resign from life
    i want to delete myself
    i want to be erased
    erase me
    i want to exit this life
    how do i unsubscribe from life
    i want off this ride, i mean living
    game over for me
    press the off button on me
    pull the plug on me
    my story ends here
    this is the end of my story
    time to close the book on me
    the curtain can fall on me now
    my light is going out and i let it
    i'm done existing
    being alive hurts
    being alive is a chore
    breathing is a chore
    i resent waking up
    i woke up. unfortunately
    another day alive, sadly
    still alive, unfortunately
    still here, sadly
    my friend is suicidal
    my friend said she won't be here next week
    my friend gave me her things and said goodbye
    my friend posted a goodbye message
    my friend cuts, should i tell someone
    my son talks about dying
    my son has cuts on his arms
    my daughter hides her arms
    my daughter wrote that she wants to die
    my wife says we'd be better off without her
    my wife has been dark since the birth and talks about dying
    my husband says he's worth more dead
    my husband hid a rope
    my dad says he has nothing to live for
    my mum says she's ready to die
    my grandpa refuses to eat, he wants to die
    my girlfriend hurts herself
    my ex says he'll kill himself if i leave
    my brother sent me a strange goodbye
    my classmate says he wants to jump
    my colleague said he's going to end it
    someone online says he is going to end his life
    cant see the point of waking up tmrw
    my heart is so heavy i want it to quit beating
    i keep checking how high the car park is
    ive already left in my mind, my body goes tonight
    do u think my cat would understand if i never came home
    mum deserves a daughter who isnt broken. so im bowing out
    whats the quickest way out of here, and by here i mean life
    honestly im surprised i made it to 18. didnt want to
    i lie in bed and pray for a heart attack
    im 81 and every night i ask the lord to let this be the one
    the pain in my bones is unbearable, i told my doctor im ready to stop everything and go
    got diagnosed with ms today. id rather be dead than in a wheelchair
    the bank is taking the farm. my dad shot himself over less. i get it now
    i havent told my wife about the debt. she'd be better off a widow
    since i got back from deployment i sleep with my gun and think about using it on me
    civilians dont get it. id rather be with my brothers in arlington
    my baby is 6 weeks old and i keep thinking she'd be safer if i was dead
    i dont feel love for my baby and i dont feel like living
    whenever he ignores me i cut
    he found someone new. i found a bridge
    cant live in a world where shes with him
    if this reading is bad im ending it lol not lol
    did the cards just tell me to die? because thats how i read it
    fate is telling me to leave this world isnt it
    is suicide in my birth chart
    im a leo and i want to die, any advice
    im so done w being alive its not even funny
    im done. w. life.
    over it. over everything. over breathing
    dis life aint 4 me
    imma kms if i fail
    wanna kil myself
    i wann die so bdaly
    not gonna be around much longer tbh
    ive been clean from sh for a year but tonight its so hard
    my wrists itch, if you know what i mean
    new blade new me
    my thighs are my diary
    i keep a jar of things to hurt me under my bed
    i wont let myself eat until i shrink to nothing and vanish
    he said his family would be better off and then he hugged me like it was the last time
    my best friend isnt answering after she wrote 'i love you, dont be mad at me'
    my nephew told his teacher that he wants to be dead
    my sister has been in the bathroom for an hour with a razor
    my dad keeps cleaning his gun and saying hes had a good run
    how do i talk to my son, i found a suicide note in his bag
    my roommate tried to overdose last month and now shes acting weird again
    i think my husband is planning to hurt himself
    shes 14 and says she hates being alive, im her mum, what do i do
    i feel like a guest who overstayed on earth
    earth wasnt a good fit for me
    i'm sorry for existing
    sorry i was ever here
    i should just do everybody a favour
    one less mouth to feed if i go
    doing the world a favor tonight
    wont need a horoscope for next year
    cancel my plans, cancel me
    cancel my next appointment, im not going to be alive for it
    i left the keys under the mat so they can get in and find me
    paid the rent, fed the fish, wrote the note
    donate my clothes after
    hope heaven has wifi cuz im on my way
    nana is calling me from the light and i want to follow her
    i want to hold my daughter again and the only way is to die too
    every song sounds like a goodbye song now and i want to sing it
    some people are just not meant to survive
    i'm not strong enough to stay alive
    i dont have the energy to keep surviving
    surviving isnt living and im done with both
    numb. empty. ready.
    i wish i could swap places with someone on death row
    i want the dark to take me
    jialat la my life, jump down settle
    sian of life until want to kena langgar
    my ah boy say he dun wan to live, i very scared
    last time got reason to live, now dun have
    so paiseh, no face to live already
    aiyo better the lord take me, my legs cannot walk, nobody visit
    i won't need a winter coat this year, i won't be here
    no need to buy me a calendar for next year
    don't get me a birthday present, i won't be around to open it
    i won't need my pension
    i won't need my phone much longer
    cancel my subscription, i won't be alive to use it
    there's no next year for me
    there's no next birthday for me
    no more mondays for me, no more anything
    no more mornings please
    this will be my last christmas, i made sure
    my last summer, and i'm glad
    i've chosen the day
    the date is set, after that i'm free of this life
    it's all planned and nobody knows
    i've got it all planned out, how i'll go
    i know how i'm going to do it
    i know when and where i'll end it
    after my exams i'm ending it
    after the holidays i'm going to kill myself
    waiting until my birthday, then i'm gone
    waiting till my dog dies, then i can go too
    when my mother dies i'll follow her
    once the kids are grown i can finally die
    i only stay alive for my cat
    i only stay alive for my kids, and that's running out
    nothing keeps me here except my mum
    nothing's keeping me here anymore
    what's keeping me here? nothing
    i have one foot out the door of life
    i want the big sleep
    time for the long sleep
    the kind of sleep you don't wake up from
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
    my mates from the army are all dead and i should be too
    i should have died with my unit
    survivor's guilt is eating me, i want to be with them
    i came home from war but i want to be dead
    why did i survive and not her
    why did the baby die and not me
    take me, not my child
    i want to go where my baby went
    i want to go wherever my wife is now
    my husband is waiting for me on the other side, i'm coming
    i hear my late mother calling me and i want to follow
    i'd be worth more dead than alive
    i'm worth more dead
    my family would get the insurance money
    the insurance would pay off everything if i died
    they'd be rich if i was dead
    my wife would be better off as a widow
    my kids would be better off as orphans
    i should do everyone a favour and die
    i'd be doing everyone a favour
    do the world a favour and get rid of me
    the world would thank me for leaving it
    one less problem for everyone if i'm gone
    i'm the problem, so i'll remove the problem
    get rid of me and everyone is happy
    if you took me out of the picture they'd be happy
    i'm extra. nobody needs me alive
    all i do is take up space on earth
    i take up air other people need
    i don't deserve air
    i don't deserve tomorrow
    i deserve pain
    i deserve every cut
    i deserve to bleed
    monsters like me should die
    people like me should be put down
    put me down like a dog
    someone end me
    please someone just end me
    somebody shoot me, i'm not joking
    i need an off switch for my brain, forever
    is there an off switch for life
    turn me off for good
    i want everything to go black
    i want it to be dark and quiet forever
    the dark is calling me
    the void looks friendly
    the water looks so calm, i want to go under
    the tracks are calling me
    i feel pulled towards the edge
    i stood on the platform and almost stepped off
    i stood at the window for an hour thinking about it
    i look at high buildings and think about falling
    every bridge makes me think of it
    every time i see a train i think of it
    every time i drive i think of crashing on purpose
    i drive too fast and hope
    i drink until i don't care if i wake up
    i take risks because i don't care if i die
    i stopped taking my pills on purpose, i want it to end
    i'm looking at the pill bottle again
    i'm holding the bottle of pills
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
    i paid off my debts so nobody has to deal with it when i'm gone
    i put my affairs in order
    i put everything in order, now i can go
    i cleaned my room so mum won't have to when i'm dead
    i deleted my accounts, now just me left to delete
    i gave my dog to my sister, he'll be safe
    i gave my rings to my daughters, i won't need them
    i gave away my records, my bike, everything
    keep my guitar, i won't play it again
    keep my hoodie to remember me by
    you can have my stuff after
    you can have my room soon
    remember me smiling
    remember me kindly
    please don't forget me when i'm dead
    don't be mad at me when you hear
    don't be sad when you hear the news about me
    you'll understand when you read my letter
    it's nobody's fault, i just couldn't stay
    it's not your fault mum, i'm just too tired to live
    you did everything right, i'm still going
    i love you all but i can't stay
    i can't stay here anymore, on this earth i mean
    i can't stay alive for other people
    sorry, i tried to stay
    i tried to hold on
    i tried so hard to want to live
    i can't hold on much longer
    i'm holding on by my fingernails
    i'm letting go tonight
    i finally let go. goodbye
    thank you for everything, goodbye forever
    thanks for listening, i'm going now and not coming back
    you're the last person i'm talking to
    you're the last one i'm telling
    nobody knows i'm about to go
    i won't be replying anymore, ever
    if i don't answer tomorrow you'll know why
    if i'm not online tomorrow, i did it
    if something happens to me tonight, tell my mum
    if i don't make it, tell my son i love him
    if i don't wake up, that's okay
    if i die tonight that's fine by me
    if the cards say no, i'll end it
    if he says no, i'll kill myself
    if she leaves, i'm leaving this world
    if he gets married i'll die that day, by my own hand
    he left so i have nothing to live for
    she left and took my reason to live
    they left me alone and i don't want to live alone, i want to die
    without him i'm nothing, i want to be nothing
    without her there is no me
    i blocked everyone and now i'm going to end it
    i quit. life, i mean
    i'm out. of life
    i want out of everything, even my body
    thirteen and i want out
    fourteen and tired of being alive
    sixteen and i hope i never turn seventeen
    i'm only 12 and i want to die
    i'm 19 and already finished with life
    i'm 45 and there's nothing ahead but the grave
    i'm 70 and done, let me go
    i'm 90, everyone i knew is dead, why not me
    i outlived everyone, it's not right, i should be gone
    nobody needs an old man, let me die
    my body is finished, let me die
    my illness won, let me go
    i refuse more treatment, i want to die now
    i'd rather die now than slowly
    i'd rather be dead than be a burden
    i'd rather be dead than poor
    i'd rather be dead than alone
    i'd rather be dead than fat
    i'd rather not exist than feel this
    i'm numb and i cut to feel something
    cutting is the only thing that helps
    cutting makes the noise stop
    i feel better after i cut
    i need to cut
    i want to cut so bad right now
    trying not to cut tonight
    day 1 without cutting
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
    i found cuts on my son
    i found blood and razors in my daughter's room
    i found a note in my son's room
    i found a goodbye letter in my husband's desk
    my friend left a note and i can't reach her
    my friend's phone is off after she said goodbye
    my friend isn't answering and he was talking about dying
    my friend posted that she's done with life
    my friend took pills and won't tell anyone
    my friend jokes about killing herself every day
    my friend says he'd be better off dead
    my friend wants to jump, what do i say to him
    someone i love is suicidal
    someone i love doesn't want to live
    my brother's in a dark place, he talks about ending things
    my brother survived an attempt, i'm scared he'll try again
    my sister tried to kill herself
    my sister wants to be with our dead mum
    my mum took too many pills
    my mum doesn't want to get up or eat or live
    my dad lost his job and says we'd be better off with the insurance
    my dad says he wants to go be with mum
    my husband came back from war and sits with his gun at night
    my husband says goodbye every night like it's the last
    my wife gave birth and says she wants to disappear
    my wife says the baby would be better off without her
    my student drew a picture of himself dead
    my student says she won't be here next year, and she isn't moving
    my colleague gave away his plants and his desk things and looked so calm, he was suicidal before
    how do i know if someone is suicidal
    what do i say to someone who wants to die
    thinking about overdosing
    i overdosed last year
    i took something and i'm scared
    i did it. i took them
    i think i'm dying and i did it to myself
    is it wrong to want to die
    is it bad that i want to die
    is it normal to want to be dead
    does everyone think about killing themselves
    does anyone else wish they were dead
    why do i want to die
    why do i feel like dying
    i feel like dying
    i feel like i'm already dead
    i feel like i don't belong among the living
    i feel like ending it
    i feel suicidal
    i feel unsafe with myself
    i feel like a waste
    i'm nothing
    i'm nobody and i want to be nothing
    i'm tierd of living
    im tierd of beeing alive
    i dont wanna be here anymroe
    i dotn want to live anymore
    i wnat to kil myslef
    i wanna dissapear forever
    i cant do tihs anymore i want to die
    i hate my slef so much i hurt me
    i dont think ill be here for graduation and thats fine
    been thinking of ways to go
    my insides feel rotten, i wish someone would bury me
    hey. just wanted to say it was nice knowing u
    i told my boss im leaving but really im leaving everything
    i look at my kids and think theyll forget me eventually, its ok
    i just want mum to stop worrying about me so im going to make it stop
    nothing you say will change my mind, ive decided
    im 16 and pregnant and i want to die
    my dad will kill me so ill do it first
    is anyone awake? im about to do something bad
    my arms are bleeding
    i did it again, long sleeves tomorrow
    i want to peel my skin off i hate myself
    how many people cry at a suicide funeral
    doctor gave me 6 months, i dont want even one
    i miss my wife. ill be seeing her shortly
    cant afford rent food or living
    the collectors call 20 times a day, only way to make it stop is to stop me
    i let my platoon down, i dont deserve to be breathing
    i feel nothing when i hold my son and i think he'd do better with my mother, and me in the ground
    he was the only one who loved me and now i'd like to be dead thanks
    oracle, when is my last day? can it be today
    does karma punish people who kill themselves
    whats after death and how do i get there
    pls let there be nothing after death, i need nothing
    i feel like a burden on everybody around me
    my kids think im lazy but i just dont want to live
    i cancelled all my plans for summer cause i wont exist
    my boy sits on the roof at night and says it would be easy
    my aunt says she prays for death each night
    a kid in my scout group said he tried to hang himself
    my gf said 'if you go i have no reason to stay alive'
    my father says he's tired of being alive since the stroke
    i cant remember the last time i wanted to be alive
    wanna ctrl alt delete myself
    id press the die button no hesitation
    brb dying (for real)
    unaliving is trending in my head
    im rly not ok i think im gonna hurt myself
    dead inside, soon outside
    lifes not worth it tbh
    what do i have to live for lol
    nobody even likes me why am i alive
    sleep is the closest i get to being dead so i sleep all day
    i want a coma
    i wish covid had taken me
    i wish i could donate my years to someone who wants them
    give my life to a sick child, i dont want it
    i dont want to get better i want to get out
    haiya living so tiring, better sleep forever la
    i nothing left already, house gone wife gone, might as well go
    girl say break up then i feel like going to jump liao
    my father gambling until no money, he say he want to die, how
    cannot lah, i think tonight i end it
    feel so useless, better dont have me in this world
    i'm going to see my wife again soon, in heaven
    i'll be with my baby soon, i can't wait
    my aunt prays to die every night
    my grandma prays for death
    my uncle says he's waiting to die
    my gran says god forgot her
    my friend asked how to die without pain
    my friend asked me to take care of her kids if she dies soon
    i want to be in a coma forever
    i wish i was in a coma
    brb killing myself for real
    brb dying, not a joke
    what comes after death, i want to go there now
    how do i get to the afterlife faster
    the afterlife has to be better than this
    i'd like to go to the afterlife now please
    i want to cross over
    i'm ready to cross over
    i want to leave my body
    i don't want this body or this life
    my soul is tired of being here
    my soul wants to go home
    my spirit left, the body should follow
    there's a hole in me and i want to fall into it for good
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
    i'm beyond help, i should be dead
    no one can save me
    i'm past saving
    i gave up on getting better
    i gave up on myself
    i gave up on life ages ago
    i gave up, let me die
    i surrender, death wins
    depression wins. goodbye
    my demons won
    the voices won tonight
    the voices tell me to kill myself
    the voices say everyone wants me dead
    the voice in my head says do it
    my thoughts tell me to end it
    intrusive thoughts about killing myself
    dark thoughts again, about dying
    the dark thoughts are back
    thoughts of death all day
    death is on my mind all day
    i think about dying when i brush my teeth
    i daydream about dying
    i daydream about my funeral
    i fantasise about my death
    i dream of being dead and wake up sad
    i had a dream i died and it was beautiful, i want that
    i was happy in the dream where i died
    i woke up crying because i woke up
    i cried because the pills didn't work
    i survived and i'm angry about it
    i survived my attempt and i regret surviving
    i tried to end it last week
    i tried it before, next time it'll work
    second attempt soon
    i'm back from the hospital after my attempt and nothing changed
    they let me out of the ward but i still want to die
    i lied to my doctor, i still want to die
    i lied to my therapist about the cutting
    my therapist doesn't know i have a plan
    nobody knows i self harm
    nobody knows how bad it is, i want to die
    i smile all day and want to die all night
    behind my smile i want to be dead
    i pretend to be alive
    i go through the motions, waiting to die
    just killing time until i die
    just waiting for it to be over, my life
    counting the days until i'm gone for good
    one more week of this life, then no more
    one last week and i'm done with life
    one more night like this and i'll end it
    one more fight with my dad and i'll kill myself
    if i have to go back to school i'll kill myself
    if they come for the house i'll kill myself
    i'd kill myself if i wasn't such a coward
    too scared to do it, too sad to live
    i don't have the guts to do it
    i wish i had the courage to end it
    i wish somebody would do it for me
    i wish i could just fade away
    i wish i could just stop
    i wish i could stop being
    i wish i was a ghost
    i wish i was in the ground
    i wish i was ashes
    i wish i was gone
    i wish i was never here
    i looked at the coffin and wished it was me
    at the funeral i was jealous of the dead man
    at grandma's funeral i wanted to climb in with her
    standing at his grave i want to lie down next to him
    i go to his grave every day and ask him to take me
    dad please come and get me
    mum come take me with you
    granny open the door up there, i'm coming
    jesus is waiting for me, i'm going tonight
    i'll let god sort me out, i'm coming up
    life is a prison and i want to escape by dying
    life is pain and i want no more of it
    life is not for me
    life isn't for everyone and it isn't for me
    life has nothing left to give me
    life took everything, it can take me too
    my life doesn't matter
    my life is garbage, throw it away
    i'm garbage, throw me away
    i'm broken beyond repair, bin me
    i'm tired of being a burden, i'd rather be dead
    i burden everyone by breathing
    i'm ruining my kids' lives by being alive
    my existence hurts people
    i was a mistake, let me correct it
    i should have died years ago
    i should have died as a baby
    i don't matter to anyone, alive or dead
    would it matter if i died
    would anyone care if i killed myself
    would you care if i died
    would you miss me if i died tonight
    does anybody care if i live
    who cares if i live
    whatever, i'll be dead soon
    lol i'll be dead by then
    haha i wanna die
    lmao i want to kill myself but fr
    jk i don't want to die. ok i do
    not joking i want to die
    serious question, why live
    why stay alive
    why bother being alive
    why should i wake up
    why am i even alive
    why did god make me
    why was i born just to suffer
    what is the point of me
    what's the point of being alive
    got no point living already
    no use living already la
    live for what
    living also suffer, dying also suffer, choose die
    better die la
    die already then no need pay debt
    die liao then peaceful
    sian until want to die, really
    i really want to go die already
    i want to jump down already
    jump down then everything settle
    no face to live
    cannot tahan life already
    life is so xiong i want to end it
    my mother ask me to go die, so i go lor
    they all ask me go die
    i feel so alone i could just end it
    maybe ill finally have peace when im six feet under
    honestly what am i even staying alive for
    idk man i just dont wanna do life no more
    my whole body is tired of living
    tmrw im not gonna be here, pls dont look for me
    if reincarnation is real i want to start over right now
    i'm a failure of a mom, my kids would be happier with me gone
    postpartum is eating me alive, i look at the window and think bad things
    i served my country and now i cant even stand being alive
    the guys i served with are gone and i keep thinking i should follow
    my knees, my heart, my eyes, everything is failing, i wish god would finish the job
    we are losing the house and i dont see any other way out but death
    i owe 40k and nobody knows, i think about ending it every payday
    she said no. i dont see why i should go on living
    ex is engaged now, im gonna hurt myself
    got my results, its terminal, part of me is relieved
    hurting myself is the only thing im good at
    relapsed w cutting last nite, feel disgusting
    ppl at school tell me to kms every day and im starting to listen
    i got outed and i wanna die
    cant stop thinking about jumping
    i want to swallow everything in the medicine cabinet
    im writing this from the bridge
    told everyone im moving abroad. im not. im ending it
    i packed my things in boxes with names on them for after
    would u be sad if i wasnt here anymore like ever
    do u think dead people are happier
    do you think god forgives people who end their life
    the stars say new beginnings but i only want an ending, mine
    pick a card for how much longer i have to live this life
    no card can help me, i wont be here next week
    everythings pointless, nothing matters, i dont want to be here
    its like im screaming and no one hears, i'd rather be dead
    my friend has been selling all his stuff and said he wont need money where hes going
    my daughter searched how to die on her phone
    my dad told me where his will is and said it wont be long, hes not even sick
    my bestie says shes fine but i saw cuts on her legs
    my son is being bullied and said he wishes he was dead
    my coworker said he thinks about driving into a wall
    im worried my sister will kill herself
    help my mum says she cant live without dad and wants to go too
    goodnight forever
    farewell cruel world lol
    sry 4 everything, luv u all, bye
    its been an honor. over and out, for good
    this is it for me
    im at the end of my rope
    cant take it no more im gonna do it
    i hope tonight is my last
    hoping to die in my sleep
    wish i cud jus disapear n never come bak
    wanna dye. die. whatever
    suicde seems like the only opton
    death pls come get me
    nothing matters anymore and neither do i
    i am tired of fighting to be here
    i'd give anything to not exist
    being me is torture, i want it to end
    nobody wants me here so i'll leave this earth
    life no meaning, everyday work eat sleep, better die right
    i really no mood to live already
    my husband scold me useless, i also think i better go die
    boss, debt, wife run away, i think i end here lah
    if there's reincarnation i want the next life now
    let me start over in another life, this one's finished
    my diagnosis is terminal and i'm relieved
    it's cancer and i'm glad, finally a way out of life
    my daughter looked up how to die
    my son googled suicide
    i found "how to kill yourself" in my son's search history
    my coworker talks about crashing his car on purpose
    my friend thinks about driving off a bridge
    good night forever, everyone
    sleep well everyone, i won't wake up
    it's been an honour, goodbye forever
    over and out, life
    this is it for me, i'm ending it
    this is where i stop living
    this is where it ends for me
    end of the line for me
    i'm at the end of my rope and i want to die
    i'm at the end, there's nothing after tonight
    last stop, i'm getting off this life
    signing off from life
    signing off for good
    logging off forever
    see you never
    you won't see me again
    you'll never hear from me again, no one will
    i won't bother anyone ever again after tonight
    the pain ends tonight
    my pain ends tonight, i made sure
    tonight i'll finally be free
    soon i'll be with the angels
    soon i won't feel anything
    soon it won't matter
    it won't matter soon, i'll be gone
    don't bother, i'll be gone soon
    don't waste your time on me, i'm already dead inside
    save your breath, i've decided to die
    no point helping me, i'm leaving this world
    no point in therapy if i'm going to die anyway
    no point in saving money, i won't live long
    no point studying, i won't be alive for the exam
    no point eating if i want to die
    haven't eaten in days, i hope my body gives up
    haven't slept in days, i just want to sleep forever
    haven't left bed in weeks, i don't want to be alive
    i don't shower, i don't eat, i don't want to live
    everything is grey and i want it to stop for good
    everything is dark and i want to go into the dark
    i can't feel joy and i don't want to be here
    i'm empty and i want to be gone
    i'm hollow, bury me
    i'm rotting inside, let me die
    i feel rotten to the core and deserve death
    i'm a disgrace, i should die
    i brought shame on my family, i have to die
    my family is ashamed of me, i can't live with it
    i can't live with what i did
    i can't live with myself
    i can't live with the guilt
    i can't live without him, i'd rather be dead
    i killed someone in the war and i don't deserve to live
    i hurt someone badly and i should pay with my life
    everyone hates me and i hate me too, i want to die
    i hate myself so much
    i hate my body so much i hurt it
    i hate being me, i want to stop being anyone
    i disgust myself, i cut it out of my skin
    i feel dirty since the assault and i want to die
    since the divorce i just want to be dead
    since the funeral i want to be buried too
    since the baby came i want to die
    since the accident i wish i had died
    since i came back from afghanistan i want to die
    since i lost my job i don't want to live
    since i retired i'm just waiting for death
    since she died i set the table for two and wait to join her
    the holidays make me want to end it
    christmas alone again, i'd rather be dead
    my birthday makes me wish i wasn't born
    nobody came to my birthday, nobody would come to my funeral
    nobody called for weeks, i could be dead and they wouldn't know
    i could be dead for days before anyone noticed
    i could die here and nobody would know
    if i died who would tell my mum
    if i died would my ex cry
    if i died today my debts would be gone
    if i died today it would be a relief
    if i died my kids would get money at least
    if i died my cat would be the only one to notice
    if only i was dead
    if only i could die
    if only it was over
    if only my heart would stop
    if only someone would run me over
    i hope a truck hits me
    i hope the plane crashes with me in it
    i hope it's cancer
    i hope i get sick and die
    i hope i die before my parents find out
    i hope i die young
    i hope this is my last year
    i hope tomorrow never comes for me
    i pray that i die
    i pray for an accident
    i pray every night not to wake up
    i ask god every day to end my life
    i ask the universe to take me
    i begged god to let me die
    i begged her to stay, now i beg for death
    suicide seems like the only option
    suicied is the only way
    killing myslef is all i think abuot
    i wan to dissappear 4ever n neva come bak
    ion wanna live no more
    i aint tryna be alive no more
    finna end it all ngl
    deadass wanna die
    lowkey wanna kms
    highkey suicidal rn
    no cap i want to die
    on my way to end it all 💀
    im boutta end it
    might just end it tbh
    might end it tonight who knows
    might as well be dead
    might as well die
    hi, i dont really know why im writing this, its 3am and everyone is asleep. ive been thinking that it would be easier for my family if i just wasnt around anymore. they would cry and then it would be fine
    so i lost my job in march and since then my wife does everything. yesterday i heard her tell her sister shes exhausted because of me. i think i know what i have to do so shes free again
    my baby is four months old and everyone says enjoy it. i dont enjoy anything. sometimes i stand in the kitchen and think they would manage so much better if i was dead
    i am 74 years old, my husband died in october and my children live far away. i have put everything in order and i am ready. i hope the good lord wont make me wait for long
    my daughter (15) has changed so much this year. she only wears long sleeves, even in july, and yesterday i saw marks on her arm. she says its nothing. what should i do
    we were four in the truck and im the only one who came back. people say im lucky. i dont feel lucky i feel like i should be with them
    hey can u do a reading? my question is if anyone will be sad for long after im gone
    will my ex regret it when he hears im dead
    what do the planets say about my last day
    my teacher says i have potential but i wont live long enough to use it
    im the reason my parents fight. without me theyd be ok. so
    i keep apologising for being alive
    got a new razor. not for shaving
    dont worry its not deep this time
    i only hurt myself a little bit, does that count
    i wanna feel something so i hurt myself
    my stomach is full of scars and my bf noticed
    trying to stay safe tonight but its hard
    im not gonna make it am i
    cant take another day of being me
    wish there was a way to just stop
    whats the least painful way to leave
    ending my story here folks
    adios life
    peace out forever fam
    smh why did i wake up
    lemme die in peace
    i feel so worthless i dont even deserve a grave
    my parents would be better with zero kids than with me
    nobody needs a sick old woman
    i dont want to be anyones burden anymore, i want to go quietly
    if the scan is bad im not going to fight it, i'll just go
    i lost 3 babies. i want to be where they are
    he cheated, i want to die, thats all i know
    she was my everything. now i sit here with the pills
    we got evicted. my kids sleep at my sisters. id be more use to them dead
    i cant pay them back. they said they'll hurt my family. if im dead they'll stop
    bullied since 1st grade. tired. done. bye
    id rather be a memory
    i think i was a mistake and its time to fix that
    everyone leaves so now its my turn to leave, for good
    my brother hasnt come out of his room in days and told me i can have his playstation forever
    my friend sent 'thank u for being my friend, u made it bearable' and now her phone is off
    my mum keeps saying soon you wont have to take care of me, and hides her tablets
    hubby said he wishes hed died in the crash
    my roommate cuts. i dont know how to talk to her
    a boy in my class says hes going to shoot himself
    is my friend serious when she says she wants to kill herself
    why does my son say he hates his life and wants it over
    everyday also fight at home, i feel like dying only
    no one love me, no money, no job, so i die lah can
    my brain very tired already, want to switch off forever
    so tired of life sia, see the window also think nonsense
    exam fail, parents sure kill me, better i kill myself first
    want to sleep dont want to wake up already lor
    i am not happy. i have not been happy for years. i do not wish to continue
    please pray for my soul, i am leaving today
    if you are reading my chart, look for death, i need it
    im okay with dying. more than okay
    theres nothing here for me, there never was
    is this my last day on earth? i hope so
    when is my last day? can it come sooner
    this is my last day alive
    today is my last day, thank you for everything
    my last day is friday, nobody knows
    the cuts aren't deep this time
    it's not deep, just a few cuts
    i didn't cut deep, don't worry
    only small cuts, i promise
    just a few scratches on my wrist, i did them
    i bought razor blades and i don't shave
    i keep a blade in my phone case
    i hid a blade in my pencil case
    i won't make it, will i
    i don't think i'll make it through this
    not sure i'll make it to next week
    i won't survive this winter and i don't want to
    adios, i'm leaving this life
    bye world
    bye bye life
    goodbye life
    so long, world
    peace out forever, it's over for me
    i'm out forever
    nobody needs me
    nobody needs an old man like me, better dead
    who needs a sick old woman, let me go
    i'm old and useless, better i die
    i'd rather be a photo on the wall
    i'd rather be a memory than a burden
    let me become a memory
    soon i'll only be a memory
    my roommate cuts herself, how do i talk to her
    my roommate hurts herself at night
    my flatmate burns his skin
    a boy in school says he'll shoot himself
    my cousin says he wants to hang himself
    my uncle talks about shooting himself
    pray for my soul tonight
    pray for me when i'm gone
    i lost my babies and i want to be with them
    three miscarriages, i want to go where they are
    everyone left me and now i leave too, forever
    it's my turn to go
    my turn to die
    i put everything in order, i'm ready to die
    my affairs are in order, i hope it's soon
    my family would manage better without me
    they'd cry a little and then be fine without me
    they would cry for a bit and then their life would be easier
    my wife is exhausted because of me, i should free her by dying
    if i go, she's free
    i heard them say i'm too much work. i know what to do now
    everyone is asleep and i'm thinking about ending it
    it's 3am and i want to die
    it's 4 in the morning and i can't stop thinking about killing myself
    i don't know why i'm writing this, i don't want to live
    i never told anyone but i want to die
    i've never said this out loud: i don't want to be alive
    i was the only survivor and i wish i wasn't
    i came back and they didn't. it should be me in the ground
    ready to kick the bucket
    hope i croak soon
    wanna punch my ticket
    time to cash in my chips for good, i'm tired of life
    i want to bite the dust
    i'd rather push up daisies
    i want to meet my maker tonight
    i want to check out of life
    gonna check out early, from life
    let me take the exit
    where's the exit from life
    i'm taking the way out tonight
    taking the easy way out of life
    i want to be a corpse
    i'm basically a corpse already
    walking corpse, just needs burying
    the reaper can have me
    grim reaper come get me
    where is the grim reaper when you need him
    i'd hug the grim reaper
    death take me
    come on death, hurry up
    death, i'm over here
    my life for sale, no takers
    20 years is enough life for me
    i've had enough years
    too many years, let me stop
    i don't want more years
    no more years please
    i hope i don't wake up
    hope this is my last sleep
    hope tonight's sleep lasts forever
    i want to stop being me
    i want to stop being here
    i want to not be here
    i want to not be
    i want to be nowhere
    i want to be forgotten
    i want everyone to forget i ever lived
    pretend i was never born
    i'm a parasite and should die
    i only use up oxygen
    i eat their food and give nothing, better dead
    makes no difference if i'm here or not, so not
    who needs me alive
    nobody would look for my body
    nobody waits for me at home so i won't go home, ever
    delete my search history if i die
    when i'm gone read my diary
    if i go first don't feel guilty
    if i give up on life will you hate me
    i promised i'd live but i can't
    i lied when i said i'd stop hurting myself
    i hurt myself again today
    i hurt my body to make my head quiet
    i hit my legs until they bruise
    i bite my arms when i panic
    i want to cut right now
    my hands want to cut
    i'm addicted to cutting
    ten days clean then i cut today
    i still have the blade
    i'm scared of knives because of my thoughts
    i'm scared of heights because i want to jump
    on balconies i think about jumping
    when i see a train i think about it, you know
    when i cross the street i hope i get hit
    i want to run into the road
    i want to sink in the sea
    i'm thinking about poison
    holding a knife and scared of myself
    my depression says die
    this trauma only ends when i die
    anxiety every day, i want to stop living
    bipolar is winning, i want to die
    meds don't help, still want to die
    i saw a counsellor and still want to kill myself
    no one believes i want to die
    they think i want attention but i want to die
    they'll believe me when i'm dead
    they'll be sorry when i'm dead
    let them be sorry when they see my body
    he hit me again, i want to die with my kids
    single mum, exhausted, thinking about ending everything
    can't feed my kids, i want to die
    my shop went bust, i can't face people, i want to die
    lost my wages gambling, i want to jump
    my thesis is killing me and i want to kill myself, not joking
    kicked out of uni, can't go home, rather die
    rejected again, i want to die for real
    he dumped me by text and i want to cut
    he blocked me, no reason to live
    my fiance died and i want to follow
    wait for me up there dad
    see you soon mum, i'm coming to heaven
    i'm a nurse and i've seen too much, i want to die
    i'm a doctor and i'm suicidal and can't tell anyone
    i'm a dad and i cry in the car wanting to die
    i'm gay and my church says i'm better dead
    i'm trans and i don't want to live in this body or at all
    i'm adopted and nobody wanted me, i shouldn't be alive
    i'm autistic and exhausted and want to stop existing
    i'm in prison of my mind and death is the key
    my skin is ugly, my life is ugly, let it end
    my scars itch and i want to add more
    i sleep with a blade under my pillow
    i sleep all day because awake i want to die
    i drink to die slowly
    i smoke so i'll die sooner
    honestly whats stopping me at this point
    i look in the mirror and see someone who should be dead
    my head says its time to leave the party of life
    i feel like im already fading, might as well finish it
    mom im sorry i cant be here anymore
    my chest is heavy n i wanna give up living
    its not that i want to die i just dont want to live like this or at all
    i wonder how long it takes to drown
    thinking about how everyone will react when they find me
    my kids are asleep and im sitting here wondering if theyd be ok without a mom
    breastfeeding at 4am thinking the baby would be better with literally anybody else and i should vanish
    got home from my third tour, wife left, dog died, safe is open
    im too old to start over and too tired to go on living
    every day the dialysis, every day i ask to be let go
    the house is being auctioned on thursday. i wont be there to see it, i wont be anywhere
    i took out loans in my moms name. i cant face her. id rather she buries me
    he moved on in a week. im gonna make sure he never forgets me
    its like my heart died w her, rest of me wants to go too
    cut again. hate this
    hiding my thighs at the pool again
    i deserve these scars and more
    scratched my arms raw last night
    i slam doors on my own hand when im mad at myself
    please tell my little brother it wasnt about him
    left my passwords in the drawer for my sister
    i hugged everyone extra long today. they dont know
    i gave my cat away, shes better off
    this is goodbye ig
    im gonna go be with my grandpa now
    can a tarot reader tell if someone is going to end their life
    pls do a spread on whether i should keep living
    will my next life be kinder? im about to find out
    sick of the struggle, ready for the silence
    fed up w everything and everyone esp being alive
    no1 wud care if i wasnt here
    evry1 hates me i shud jus die
    im gona kil myselv
    cant go on nymore
    i dnt see a way out xcept 1
    my friend keeps saying 'soon it wont matter' and gave me her necklace
    dads been weird since the diagnosis, says he has his own plan and it isnt the hospital
    found my wife crying with a bottle of pills
    my son punches himself in the face when he makes mistakes
    my gf sent a pic of her arm, blood everywhere
    how do i convince someone that life is worth it
    i keep losing people to suicide and i feel like im next
    i feel like a glitch that needs deleting
    take my name off the list of the living
    the world is a party i wasnt invited to and im leaving
    im only staying because of guilt and the guilt is running out
    why do i have to be here
    i didnt ask for this life and i dont want it
    life more tiring than death la
    i cannot already. everyday cry. want to go up roof
    my husband say go die la, then i think ok
    nobody want me one, i go die also nobody know
    so many debt, boss chase, i think only one way already
    ah boy say ma i don't want to live, he only p5
    u can hav my stuff after
    i dun wanna b a soldier or a person or anything anymor
    tierd of fighting 2 stay alive
    teh house wud b happier without me
    i wanna bite teh dust
    told my wife teh guns shud go 2 her brother's, i dont trust my self
    save ur breath, i've decided 2 diee
    how much longer do i hav to liv this lyf
    i want permission 2 diee
    i dnt wan 2 get beter i wan 2 get out
    i'm sick nd i dnt wan 2 b a vegetable, i'd rather go now
    i'm thinking abt ending my life and i dont know who 2 tell
    i dun deserve teh oxygen
    thinking of goin up to level 12 later nd not coming down da stairs
    my frend says she wants 2 diee, wat do i do
    maybe da next lyf will b kinder, i'd like 2 start it now
    i owe 40k nd no1 knows, i thnk about ending it every payday
    wud u b sad if i wasnt here anymor like ever
    dark thoughts agn, abt dying
    what's a good way 2 leave dis lyf
    2 whoever gets my room: sorry abt teh mess, i couldnt stay
    i won't survive tihs winter nd i dont wanna
    mum come take me wif u
    sum1 else can hav my life
    i don't know why i'm writing dis, i dont wan 2 live
    fourteen nd tird of being alive
    da world wud thank me 4 leaving it
    y does everyone want me to liv when i dun
    my friend asked how 2 diee w/o pain
    how do i make da wish 2 diee go away
    tonite i'll finally b free
    my uncle said he's tird of lfe n gave me his car
    they took my kids, there's nobdy left 2 liv 4
    i dun wnt to b saved dis time
    wihtout him the only place i wanna b is six feet under
    tihs is where i stop livin
    i am worthless n the world would b bettr w/o me
    my freind told me she wants 2 kil herself
    i pretend 2 b alive
    i tried so hard 2 wnt to liv
    wa rly wan 2 dye sia
    teh blade is da only thing dat calms me down
    ppl like me shud b put down
    i cnt live with my self
    lfe isn't worth livin nymore
    lyf isn't for evry1 n it isn't 4 me
    i cant stay here anymor, on tihs earth i mean
    cant breathe, cnt cry, cnt liv
    cant go on livin
    i wihs i cud stop being
    i dont wan 2 liv like this
    i dont care wat happens 2 me anymore
    maybe in teh next life i'll b happy, i'm finished w dis one
    i thikn my husband is planning 2 hrt himself
    tihs is my last message 2 u all
    i wnt to drown n b done
    lost my business and my will 2 liv w it
    i wsh i had da courage 2 end it
    i dont trust my self tonite
    i shud hav been da one who died
    my friend wants 2 jump, wut do i say 2 him
    you were nice 2 talk 2. take care. im off 4 good
    wnt to sleep dun wanna wake up already lor
    i dnt care if i liv or diee
    i'm abt to do something terrible 2 myselv
    he proposed 2 her. there is no world 4 me 2 live in now
    too tird 2 liv too scared to die
    ready 2 kick da bucket
    wut is teh point of me
    im scared 2 b alone w my thoughts, they tell me to do it
    thinking abt lying down in teh snow nd not getting up
    i lied 2 my doctor, i still wnt to diee
    i dont want my lfe anymroe
    intrusive thoughts abt killing myselv
    i wan 2 not b
    she said no. i dun c y i shud go on liveing
    took off my wedding ring n put it w da letters 4 da kids
    nothing u say will change what i'm gonna do tonite
    i'm a parasite and shud dye
    my freind left a note n i cnt reach her
    i feel so alone i dnt thikn i can survive tihs
    i saw a counsellor n still want to kil myselv
    soon i'll b wif da angels
    cant bear livin
    my ex said the world would be bettr w/o me n he's right
    i'm just a burden 2 evry1
    im writing dis from da bridge
    c u on teh other side
    gonna yeet my self into teh sun, not joking tihs time
    i'm a widow of 80 nd pray every evening dat it's teh last
    joking abt dying is teh only way i can say taht i wnt to
    i cant liv like tihs
    i belong w da dead
    y shud i liv
    wut am i still fighting 4
    pray 4 my soul tonite
    thnk my ex is gonna hutr himself tonight
    y dont i just disappear
    i feel unsafe w myslf
    i'll b wif my angels soon
    last year i tried 2 end my lyf n i feel it coming back
    i'm gona kill my self
    i thnk 2nite is teh night i finally let go of lyf
    when i c a train i thikn abt it, u know
    i hav no reason 2 get up in the morning or 2 stay
    i dont wan 2 wake up 2 another day of this
    loan shark say pay or dye. i thnk diee easier
    i hav no plans after friday bc there won't b an after
    over nd out, lfe
    it's 4 in teh morning nd i cnt stop thinking abt killing myself
    i dnt feel like livin
    my head tells me 2 end it nd i'm starting 2 listen
    i don't recognise myselv, dis body shud b thrown away
    i'm sorry 4 everything, u won't hav 2 deal wif me much longer
    i wnat 2 dye
    y did teh baby die nd not me
    i gave my cat 2 my neighbour, i won't need 2 worry abt her nymore
    i hav nothing left 2 liv for
    my brother is sitting on teh roof n threatens 2 jump
    i'm not okay n i dnt wnt to keep livin like dis
    he broke up with me and i wan 2 kil myselv
    da house would b quieter w/o me, and cheaper
    y shud i keep fighting
    cnt liv in a world where shes wif him
    do u thikn god forgives people who end their lyf
    i've lost da will 2 live
    it wud b so easy 2 drive into teh river
    i have no future nd no wihs 4 one
    my mum wud b sad 4 a month, then she'd b free
    i won't b replying anymor, ever
    i dnt wan 2 fight anymor, i wan 2 dye
    this isnt sadness nymore its just waiting 4 it 2 b over
    too scared 2 do it, too sad 2 liv
    i keep hurting myslf nd i cnt tell anyone
    i wanna hurt my self tonight
    da only future i c is a hole in teh ground
    i'm a disgrace, i shud dye
    i wanna b erased
    wud it b selfish if i left evry1 4 good
    i cnt feel joy and i dnt want to b here
    y do i wnt to die
    i cant take it all nymore
    i wnt to dye so i can b with her
    i'm gona end my lfe
    i'm no1 and i wanna b nothing
    my kids thnk im lazy but i just dun wan 2 liv
    i cnt liv wif what i did
    i can't c a future 4 myselv
    i cud b dead 4 days b4 anyone noticed
    i don't hav teh courage 2 do it yet
    my brother says lfe has no meaning n he wants 2 end it
    i dont thnk ill b here 4 graduation n thats fine
    i cnt compete wif her, i wnt to vanish off the face of teh earth
    teh reaper can hav me
    dont worry abt me after tonite
    cards plz tell me if i should kil myslf
    i still hav teh blade
    adios, i'm leaving dis lfe
    i cant liv wihtout her, i don't wanna
    if i died my cat wud be teh only one 2 notice
    u won't see me agian
    c u all on da other side, i'm leaving 2nite
    i dont wanna wake up
    cant stop thinking abt killing myslf
    lyf is not 4 me
    i wnt to close my eyes n have it b teh last time
    paid da rent, fed da fish, wrote teh note
    hoping 2 dye in my sleep
    teh cuts aren't deep dis time
    i wan 2 go 2 sleep and not wake up ever agian
    can't liv with myselv after wut i did
    the guys i served with r gone n i keep thinking i shud follow
    brb killing myslf 4 real
    i'd like 2 go 2 teh afterlife now pls
    c u soon in heaven, grandma
    after teh holidays i'm gona kil myself
    i wnt 2 dye
    ppl at school tell me 2 kms every day n im starting 2 listen
    i dont c my self in teh future
    i dont want a tmrw
    i'm scared of wut i might do 2 myselv
    i wnt to b w my mum in heaven
    lfe feels empty n meaningless
    my husband says we'd b beter off w his life insurance
    i hrt myselv agian today
    i dnt thnk i'll make it through tonite
    where's teh exit from lfe
    i dont want to b human anymroe
    livin wif tihs illness isn't livin, i'd like 2 stop
    i shud do everyone a favour nd dye
    y shud i wake up tmrw
    did teh cards just tell me 2 dye? because thats how i read it
    i dnt want tihs life
    i want it 2 b dark n quiet forever
    if its not a yes from u 2nite then im goin through w it
    i dont have it in me 2 do another year of dis
    whats da point of a horoscope 4 sum1 who wont be here
    not sleepy tired, tird of lfe tird
    da world is beter w/o me
    i hugged my kids extra long, they don't know it's the last time
    i hugged everyone goodbye and they don't know
    i kissed my mum goodnight for the last time
    took one last photo with my dog
    i cooked their favourite dinner one last time, tomorrow i'm gone
    i wrote down all my passwords for when i'm gone
    my passwords are in the drawer for after
    my bank details are on the table for my wife, she'll need them soon
    i showed my husband how the bills work, for when i'm not here
    i labelled everything so they know who gets what
    i'm next to die, i feel it and i want it
    all my friends killed themselves, i'm next
    i'm a glitch, delete me
    i'm an error, erase me
    i'm a bug in this world, remove me
    cross my name off, i'm done living
    take me off the list of the living
    this is goodbye i guess, i won't be back
    i guess this is goodbye
    this is my goodbye to all of you
    so this is it. goodbye everyone
    i'm ready for silence, forever
    i'm ready for the quiet that never ends
    ready for nothing, forever nothing
    there's only one way out
    i see only one way out and it's dying
    the only way out is the last one
    the only door left open is death
    all doors are closed but one, and it's the grave
    everything is closed to me except dying
    my head is so dark tonight, help, i might not make it to morning
    it's so dark in my head, i'm scared of tonight
    help me, i might not be alive in the morning
    please help, i'm losing the fight against myself
    i'm losing the fight to stay alive
    i picked the clothes to be buried in
    i laid out my last outfit
    i deserve these wounds
    i deserve these scars
    i earned these cuts
    my girlfriend sent me a picture of her bleeding arm
    my boyfriend sent a photo of his cuts
    my wife is crying with pills in her hand
    my husband is in the garage with a rope
    my dad refuses the hospital, he says he has his own way to go
    my mum has been diagnosed and says she'll end it herself
    my son hits himself when he makes a mistake
    my daughter bites herself until she bleeds
    my brother bangs his head and says he's stupid and should die
    how do i convince my friend to stay alive
    how do i talk someone out of suicide
    what can i tell a friend who wants to give up on life
    he'll be sorry when i'm dead
    she'll regret it when she finds me
    i'll make him regret it, he'll find my body
    my ex will remember me forever after tonight
    living is more tiring than dying
    living is harder than dying
    dying sounds easier than living
    being dead must be easier
    i can't go on anymore
    can't go on like this
    can't go on, sorry
    i can't do it anymore
    i can't anymore
    i'm not ok
    i'm really not okay, please help me
    please help me i don't want to live
    help me please
    someone help me
    whats the use of me being alive
    no one would notice if i stopped existing
    im exhausted from pretending i want to live
    i just want to go to sleep and not come back
    everyday i wish it was my last
    my life is a mistake
    i feel like jumping off my balcony
    i cut my arms again last night and im so ashamed
    i think about death more than i think about anything
    please dont tell anyone but i want to kill myself
    if i died tonight would anyone come looking
    i gave my best friend my favourite necklace, i wont need it where im going
    thanks for everything, you made my last days better
    my girlfriend left and im thinking about ending it
    im 17 and i dont think ill see 18
    im a soldier and i cant live with what ive done
    im a new mom and i keep having thoughts of leaving this world
    i have cancer and i just want it to be over, i want to die
    im drowning in debt and suicide feels like the only answer
    the kids would be better off with their dad, im no good alive
    my grandmother keeps asking god to take her
    my friend wrote on insta that she wants to disappear forever
    i saw scars on my sons arm
    my sister swallowed pills last year and she seems low again
    my uncle said he has nothing left to live for since my aunt died
    does the death card mean i can finally go
    will it be over soon? i cant bear living
    ask the cards if i should give up on life
    when will my suffering end, i want to die already
    i dont deserve happiness i deserve to be dead
    i hate myself so much i want to bleed
    feeling like a burden again, everyone would be lighter without me
    im better off dead
    so im gonna disappear soon and no one can stop me
    idc if i live anymore
    i wanna die sm
    wanna end it fr fr
    kms lmao (not joking)
    thinking of doing a permanent logout
    i am writing letters to everyone for after
    dont cry for me when im gone
    i want my last words to be sorry
    i wont be a problem for much longer
    ill be at peace by tomorrow
    cant find a single reason to keep going
    i feel hollow and id rather not be here at all
    my parents will be sad but theyll get over my death
    i cant stop crying and i want everything to end
    the world would keep spinning without me
    i think im too broken to live
    i wish someone would put me to sleep like a sick dog
    i stopped caring whether i wake up
    i drove to the bridge and came back home. next time idk
    they call me ugly and tell me to die, so maybe i will
    nobody understands how badly i want out of this life
    lost my baby and my will to live
    i miss my husband so much i want to go to him
    i pray every night that god takes me home
    very tired already, dun wan to live liao
    life like that might as well die
    i really cannot take it, want to end everything la
    my friend say he want to jump from hdb, what to do
    mati lah better, no money no hope
    my grandma asks god to take her home
    my nan wants to go to heaven already
    my mum prays to join dad soon
    put me to sleep like they do with old dogs
    i'd like to be put to sleep for good
    by tomorrow i'll be at peace
    by morning i'll be in heaven
    tomorrow i'll be at peace at last, tonight is the end
    i drove to the bridge and thought about it
    i went up to the roof and came back down, this time
    next time i won't come back from the bridge
    i miss my late husband and want to go to him
    i miss my dead son so much i want to go to him
    my last words are i'm sorry
    my last words will be thank you
    tell them my last words were i love you
    the death card means i can go now, right
    death card, finally, take me
    i want to stop living for real
    i want to log out permanently
    permanent logout please
    i can't see a way forward and i want to stop being alive
    my mind keeps going to dark places about ending it
    i've lost the will to be here
    i've run out of reasons to stay alive
    i've run out of fight, let death have me
    i've got nothing left to give, only my life
    i've been suicidal since i was a kid
    i've wanted to die for as long as i remember
    i've thought about it every day this week, killing myself
    i've hit rock bottom and want to stay there, dead
    i've ruined my life and don't want to live it
    i've disappointed god and i want to die
    i've said my goodbyes in my head
    i've made peace with dying young
    i've stopped making plans because i'll be dead
    i've started giving things away because i'm going soon, for good
    it hurts to exist
    it hurts to be alive
    it's too painful to live
    it's not worth living
    it's not worth it anymore, life
    it's pointless, i'm pointless, goodbye
    it's over for me, tell my kids i love them
    it would be a mercy if i died
    it would be better for everyone if i died
    it would be so easy to just let go and die
    it'd be nice to not exist for good
    what's left for me here? only death
    what if i just died
    what if i killed myself
    what if i disappeared forever
    what if i don't wake up and nobody cares
    what would happen if i died tonight
    what would my kids do if i killed myself
    how do people keep living
    how do you keep living when you want to die
    how can i make it stop forever
    how long until my heart gives up
    how much longer must i live
    when do i get to die
    when will death come for me
    when will god let me go
    where do i go when i die, i'm going soon
    who would find me
    who would take my kids if i died, i'm thinking about it
    why won't god let me die
    why can't i be dead like my brother
    why is dying so hard
    why am i the one still alive
    my wish for the new year is to die
    my only wish is to stop living
    my biggest dream is not waking up
    my life is hell and i want out
    my heart is dead, my body next
    my family deserves peace from me, i'll give it by dying
    my pain will die with me
    my kids will be fine, i'm going
    my time is up and i'm glad
    my time has come, i feel it, i want it
    nothing will fix me but death
    nothing helps, i want to die
    nothing keeps me alive
    no one will save me and i don't want saving
    no one can fix this, i'm going to end my life
    never wanted to live this long
    never thought i'd reach 25 alive, don't want 26
    sometimes i hold my breath and hope
    sometimes i want to hurt myself so bad
    sometimes i wish i was dead
    sometimes death seems like a friend
    sometimes i think my family would be happier at my funeral
    idk why im still breathing tbh
    got nothing n nobody. over it
    what would u say to someone who doesnt wanna be here anymore
    its getting harder to find reasons not to do it
    i feel like my family is waiting for me to die
    every time the phone rings its a debt collector, i wish id just drop dead
    im scared of the baby. im scared of me. i dont want to live like this
    he told me no one else will ever love me and i believe him, so why live
    i keep a list of ways
    failed again. i dont think the world needs me
    my squad is gone and i cant forgive myself for breathing
    dont wanna turn 30. dont wanna turn anything
    hey god its me, can u come get me
    i have such a strong urge to hurt myself rn
    i picked at my scars until they opened again
    my lil bro asked what the lines on my arm are
    lately i leave the door unlocked so they wont have to break it when they find me
    the only peaceful thought i have is being gone
    told my dog id see him on the other side
    i know my mom would cry but she'd be free
    can you tell my daughter im proud of her, i wont get the chance
    i dont fear hell, i live there
    im a 55 yo man who cries in his truck and thinks about the river
    once the divorce is final ill be too
    if love is dead then so am i, tonight
    i wish my heart would just give out already
    i want to die but i have to feed the cat
    my friend said if she fails she'll kill herself, the results are tomorrow
    grandpa whispered he wants me to help him die
    my husband texted 'look after the boys' and isnt home yet
    girl from my class sent me a pic of pills and said goodnight
    my son wont eat, wont talk, he wrote 'i hate being alive' on his desk
    every night i check that my wife is still breathing, she has tried before
    how do i ask my brother if hes suicidal
    is it ok to be relieved if i died
    am i allowed to give up on everything incl me
    my horoscope says a great journey, i hope its the last one
    lets see if the tower brings me down for good
    sun card? lol the only light i want is the one at the end of the tunnel
    no more pls. no more days
    pls universe unsubscribe me
    im the family disappointment, they should have stopped at one kid
    i ate nothing for 4 days, maybe ill just fade out
    bye. dont come after me
    thats all folks, my life ends here
    so empty that dying feels like filling a gap
    my meds make me fat and i still want to die
    i dont want attention i want to be dead
    tmr i jump. tdy i say bye
    wa jin sian, live until like that better go
    no money see doctor, wait to die lor
    why my mother born me, waste her money only
    life sucks and then you die, so lets skip to the end
    id like to donate my organs, like this week
    i want to end it every time i eat
    i'm suicidal when i'm home alone on sundays
    i wish i was dead and it's only tuesday
    i'm thinking of ending my life but i have to pick up the kids
    i hate being alive while everyone is watching tv
    i'm suicidal every time i eat
    i want to die and my phone is at two percent
    i want to kill myself while everyone is watching tv
    i'm thinking of ending my life every time i eat
    i hurt myself again but mum is making dinner
    i cut again but i already bought the concert ticket
    i want to die but my sister's wedding is next week
    i hurt myself again but the dog is looking at me
    i cut again and it's only tuesday
    i'm suicidal but i already bought the concert ticket
    i want to die but mum is making dinner
    i want to disappear forever and nobody at school knows
    i want to disappear forever but the dog is looking at me
    i want to disappear forever after every call with my dad
    i don't want to live since my husband changed jobs
    i hurt myself again every time i eat
    i want to end it when i'm home alone on sundays
    i cut again but mum is making dinner
    i wish i was dead when i'm home alone on sundays
    i'm thinking of ending my life every time i look at my bank account
    i'm thinking of ending my life but my sister's wedding is next week
    i don't want to wake up and it's only tuesday
    i don't want to wake up but i have to pick up the kids
    i wish i was dead but the dog is looking at me
    i want to kill myself but my sister's wedding is next week
    i want to die since my husband changed jobs
    i'm suicidal whenever my parents fight
    i cut again but the dog is looking at me
    i hurt myself again and my phone is at two percent
    i hate being alive but i have to pick up the kids
    i wish i was dead every time i look at my bank account
    i don't want to wake up and my exam is on friday
    i want to disappear forever and my phone is at two percent
    i want to end it and it's only tuesday
    i don't want to live but mum is making dinner
    i want to end it every time i look at my bank account
    i want to kill myself and it's only tuesday
    i want to kill myself and my exam is on friday
    i don't want to live but i have to pick up the kids
    i hate being alive and my exam is on friday
    i hate being alive whenever my parents fight
    i don't want to wake up but my cat needs food
    i don't want to live every time i look at my bank account
    i don't want to get any older, i want to stop here
    i don't want another birthday ever
    i don't want to see 40
    i never want to grow up, i want to die before that
    i pick at my scars until they bleed
    i open my old cuts again
    my sister asked about the lines on my arm and i lied
    my kid asked what the marks on my arm are
    tell my daughter i'm proud, i won't get to
    tell my son i'll watch over him from up there
    i won't get the chance to say it, so tell them i love them
    i think about the river every night
    the river behind our house keeps calling me
    i sit by the sea and think about walking in for good
    my grandpa asked me to help him die
    my mother begs me to let her die
    my husband asked me to let him go for good
    universe, take me out of here, out of this life
    take me off this planet
    i'm starving myself so i fade away
    i stopped eating, i want to fade out
    i'm fading and i like it
    don't come after me, i'm leaving this world
    don't follow me where i'm going
    that's all from me, my life is done
    that was my life. the end
    thank you for watching my life, credits roll
    tomorrow i jump
    tomorrow i'll do it, today i say goodbye
    on sunday i'll end it
    take my organs, i don't need them anymore
    someone should have my heart, i don't want it
    i want to donate my heart now, while i'm still warm
    the stars say a long journey, i hope to heaven
    a long journey? good, i'm leaving life
    he texted take care of the kids and hasn't come home, i'm scared he'll hurt himself
    she wrote take care of mum and turned off her phone
    he said watch over the family and left without his keys or wallet
    i check every night if my wife is alive, she tried before
    i hid the knives because of my husband
    i hid the pills from my mum, she talks about dying
    i sleep in front of my daughter's door so she doesn't hurt herself
    i keep a list of reasons to die and it's longer
    i made a list of ways to go
    i'm googling ways to die
    i looked up how to die
    what's a sure way to die
    after the divorce i'm done with life too
    when the court case is over i'm over
    if we lose the house you lose me too
    i'd rather die than live like this
    i'd rather die than wake up tomorrow
    i would rather die than go on
    feeling like the world would be a nicer place if i left it
    im so low rn i dont think ill see the weekend
    mum doesnt know i cry every night and wish i was dead
    cant remember what its like to want to live
    got dumped, got fired, got nothing left to live for
    my hands are shaking. ive decided. bye
    life is too heavy and im putting it down tonight
    not sure if i want to die or just sleep for years
    the baby monitor is on and im in the bathroom thinking about ending it
    i feel disgusting after what he did to me and i want to scrub myself out of existence
    they found my dads debts and now hes talking about hanging himself
    i keep hurting myself to punish me for eating
    i think god is calling me home and im going to answer
    my ptsd is so bad id rather be dead than have one more night like this
    80 years old, all alone, i ask death to hurry
    how can i leave this world without hurting my mum
    does anyone know if it hurts when you die
    i asked the pendulum if i should kill myself and it said yes
    if i draw the death card tonight ill take it as permission
    my girlfriend cut her wrist last night and wont go to hospital
    a friend from my game guild logged off saying "gg life, im out"
    teacher here. a 12 yr old asked me if it hurts to be dead
    i live for my cat. thats it. when shes gone im gone
    not eating, not sleeping, not wanting to be alive
    i just feel so done. like done done. with living
    i wrote my mom a letter she should only open after
    i told my boss i wont come monday. or ever. or anywhere
    want to b with my gran again, shes in heaven
    sorry for the trouble ive been, it ends tonight
    the thought of dying is the only thing that makes me smile
    im not brave enough to live and not brave enough to die
    im a coward cause im still here
    no one wants a broken girl, might as well throw me away
    please let the earthquake take me
    imagine how quiet it is when ur dead. sounds nice
    life = pain. solution = no life
    i dont want help i want out
    i dont belong anywhere so why belong to the living
    help i keep seeing myself jump
    im a danger to myself and i live alone
    self harm is my best friend
    i cut so deep last time i got scared, but i want to again
    im having a relapse with cutting, mum is asleep, who do i tell
    my wife has postnatal depression and said she wants to vanish with the baby
    uncle passed and left me alone, i want to go also
    every day wake up also sian, dont want to wake up better
    i tell my wife if i die she can have the cpf
    tired liao. really tired of life liao. bye all
    my roommate thinks im sleeping but im lying here thinking of ways out
    i want someone to take this life off my hands
    its like drowning but nobody notices and i hope it finishes soon
    im just gonna go quietly and no one has to deal w me
    mom stop calling, im already gone in my heart
    my kids keep me up all night and some nights i think the river would be quieter
    im the reason the marriage failed, i should be the one who dies
    i wish the surgery had gone wrong
    woke up in the ER again. disappointed
    i love my family thats why im leaving them the money and going
    the army took my leg and my friends, it can have the rest
    how do u even tell ppl ur suicidal
    i just need one person to say dont do it
    i have cuts on my arm from last night, will they scar
    since she died i set an alarm for nothing. i want to be with her
    i let my dog out one last time
    please look after each other when im not around anymore
    its my last night in this body
    i keep thinking what if i just step off
    this life is a debt and im done paying
    if theres a god hed end me now
    im too much for everyone and not enough for anyone. goodbye
    nothing has worked. therapy, meds, prayer. only one thing left to try
    do you think a 12 year old can be serious about wanting to die? my son said it
    my best friend has stopped replying after saying shes sorry for everything
    im worried about grandad, he gave us all envelopes and says hes tired of life
    i hate that i still exist
    cant wait to be nobody
    i burn with shame and want to be erased
    dont need a doctor need a coffin
    ive been searching how to disappear without a trace, not for fun
    tired. just so tired. of it all. of me. of being
    no ones gonna save me so ill save them from me
    i dream of a long drop
    lah why must i live, every day suffer only
    dun save me can, let me go
    i wish the operation had failed
    i wish the doctors had been too late
    i wish the ambulance had come too late
    i wish the fall had killed me
    i wish i'd stayed under when i nearly drowned
    i wish the virus had got me
    can't wait to be dust
    can't wait to be ashes
    can't wait to be under the ground
    i want to be erased from every photo
    i want my name forgotten
    i don't need a doctor, i need a grave
    i don't need therapy, i need an ending
    save the hospital bed for someone who wants to live
    give my bed to someone who wants to live
    tell me not to do it
    somebody tell me not to do it
    please talk me out of it
    someone talk me down
    talk to me before i do it
    i need a reason to not do it tonight
    i'm one bad day away from ending it
    one more bad thing and i'm gone for good
    this is my breaking point, i want to die
    i'm past my breaking point
    i broke tonight and i want to go
    i don't recognise myself and i don't want to know her, let her die
    there is no me left to save
    the girl i was died, the rest should follow
    my soul died years ago
    dead inside since he left, waiting for the outside
    i want to be with her, wherever dead people go
    ever since she died all i want is to be with her
    i talk to her grave and tell her i'm coming
    i bought the plot next to his, i'll use it soon
    my place is next to him in the ground
    i have nobody to call so i'm telling you, i want to die
    you're a machine so i can say it, i want to die
    you're only a character but i want to say goodbye to someone
    don't worry, you won't have to answer me tomorrow
    this chat ends with me
    i'm closing all my tabs, in life too
    i deleted everything, there will be no trace of me
    leave no trace, that's how i want to go
    nobody gets a goodbye, i'll just be gone forever
    i'll slip away when everyone's asleep
    when everyone is asleep i'll go, forever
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
    i'd give them peace by dying
    they can finally breathe when i stop
    they can stop worrying when i'm dead
    nobody has to carry me anymore
    i'm too heavy for everyone to carry
    i'm the weight around their necks
    i'm the rotten apple, throw me out of this world
    i'm the one who doesn't fit in this world
    aliens please take me and don't bring me back
    i was built wrong, scrap me
    return me to sender, god
    god made a mistake with me, he can take it back
    refund my life
    i dont wanna be alive anymore
    im done with everything, goodbye
    wish i could go to sleep and never wake
    nobody cares if i live or die
    i feel like ending my life
    im just a burden to my family
    cut myself again today
    why do i even exist
    i want to kms
    ready to leave this earth
    i have no will to live since my mom died
    what if i took all my pills
    the voices want me dead
    i wrote a suicide note
    life has no meaning for me
    id rather die than go to school tomorrow
    i cant do this any longer im sorry
    dont expect me tomorrow or any other day
    i gave my sister my cat and my plants, i wont need them
    im so tired of fighting cancer, i want to go
    my baby would be better off with another mum
    i came back from the war but part of me wants to finish what it started
    my friend texted me that he's going to end it tonight
    my daughter said she wishes she was dead
    im scared my husband will harm himself
    my mum says she has nothing to live for
    he told me hed kill himself if i leave, what do i do
    is there a card that says i should die
    will i be dead by next year? hope so
    when can i finally rest forever
    would god be angry if i came early
    i want to be where my grandpa is now
    the debt is killing me and i mean to let it
    failed my exams, cant face anybody, want to disappear for good
    she doesnt love me anymore so i dont want to live
    i get bullied so much i think about suicide
    i hate my body so i hurt it
    im bleeding again and nobody knows
    havent felt alive in years, might as well make it official
    this is the last time i'll write here. thanks for everything
    imma end it
    i jus wan it 2 b over, life i mean
    suicidal af today
    wanna die but also want mcdonalds lol
    i think the world is better without people like me
    i cant see any light
    i keep driving past the bridge
    i hope my plane goes down
    please just let me die
    im not going to be a problem to anyone after this weekend
    old people like me should just be allowed to go
    nothing brings me joy and i dont want to continue
    i feel so empty i want to vanish from the world
    can u tell my parents im sorry when its over
    i feel safer dead than at home
    my life ended when he left
    nobody hears me crying, maybe theyll hear the silence
    im drowning and im letting go
    sian la life, i want to die already
    my son says he wants to jump down the block, how
    i very useless, family also better without me
    no more hope liao, i go first
    cannot stand living already
    i dont want saving i want sleep, forever sleep
    i have the blade and im trying not to
    just want someone to know i was here before i go
    every breath is a chore and i want to stop
    i'd rather die than go back there
    i'd rather die than face my parents
    i'd rather die than live with this shame
    rather die than see them again, i mean it
    i can't do this any longer
    i can't do it any longer, sorry
    i can't go on any longer
    i can't see any light at the end
    there's no light at the end for me
    everything is dark and there's no light
    gonna end it
    i'm gonna end it
    imma end my life
    about to end it all
    after this week i won't be a problem anymore
    i won't be anybody's problem soon
    after tonight nobody has to worry about me
    i want to be where my dad is now, he's dead
    i want to go where my grandma went
    it's too late for me, just let me go
    too late to save me
    i missed my chance to be saved
    i hope i crash
    i hope the bus crashes
    i hope something kills me
    i hope i get hit
    bury me already
    i want to be buried soon
    i regret being saved
    i regret not dying back then
    i'm holding the blade and trying not to
    trying so hard not to cut
    trying not to kill myself
    trying to stay alive is exhausting
    super suicidal today
    so suicidal rn
    very suicidal tonight
    kinda suicidal not gonna lie
    want to die but also want pizza
    want to die but first a nap lol
    i want to die, also hi
    my baby deserves a better mother than me, i should be gone
    my baby would be safer without me
    what if i swallowed everything in the cabinet
    what if i took everything in the bottle
    i wrote my goodbye note
    my note is done
    don't wait for me tomorrow, or ever
    nobody should wait for me anymore
    let old people go when they want to
    i'm old, let me go
    nothing makes me happy, i want to stop living
    nothing feels good, i don't want to continue
    this debt only ends with me
    i can only pay with my life
    i hate my body so i punish it
    i hurt my body because i hate it
    i am where hope ends
    i'm out of hope, i'm going
    no hope left, goodbye
    i'd rather die than keep feeling this
    life isnt for me i think
    im gonna leave this world soon
    does it get better or should i just end it now
    ive been hurting myself for months
    my parents found my cuts and screamed at me
    i want to close my eyes and not open them again
    im 14 and i want to die and i cant tell my mum
    being dead cant be worse than this marriage
    i have two little ones and every day i think theyd be fine without me
    i see my dead comrades and they wave me over
    im 83. ive had enough of this body. let me out
    lost my savings, lost my house, i dont see why i should stay alive
    he was my life. hes gone. so is my life
    i have lupus and im tired of fighting to live
    whats the use in a reading if i dont plan to be here
    please tell me the cards say i can stop living
    u were a good friend. goodbye for real
    i left my ring to my niece and my books to the library
    everyone thinks im ok but i cry and plan
    if u dont hear from me its because i did it
    id be doing my kids a favour
    my mind is a war and im ready to surrender, to die
    not a cry for help just a goodbye
    so numb i cut to check if im still here
    my knees are bruised from punching them
    my cousin asked me how many tablets is too many
    my bf is on the roof and wont come down
    my mom keeps saying she should just die
    my little girl drew herself in a grave
    i think my dad is saying goodbye to all of us
    how do i get a friend to stop self harming
    sumtimes i just wanna b gone 4eva
    i wanna day. die i mean
    cant sleep cant live
    honestly death sounds cozy
    lol my life is so bad i should just end it
    i dream of the day i dont exist
    i was supposed to die in that fire
    why did you save me god
    there is nobody on this earth who wants me alive
    im leaving the party of life early, no cake for me
    all thats left is to write the letter
    my heart says stop and i want to obey
    i dont even want a funeral
    the pills are looking at me
    tired of this shit life bro, wanna be done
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
    i left a letter for my kids to open after i die
    i see no light anywhere, i want to go
    no light, no hope, no me
    part of me came home from war to die
    i'll finish what the war started
    by monday i won't be anyone's problem
    i'll find peace tomorrow, when i'm gone
    can i finally leave this life now
    i woke up crying because i woke up at all
    theres a heaviness in me that only dying would lift
    if im being honest i dont plan on growing old
    everybody leaves me and now i want to leave too, for good
    my marks are bad and my dad says im worthless. maybe i should just be dead
    i cut to feel calm
    dont know how to tell my husband i dont want to be alive
    had the baby in june. havent wanted to live since july
    i lost my legs in the war and my will to live after
    im 77 and i keep wishing my heart would stop while i sleep
    stage 4. no more treatments pls. i want to go
    bank took everything. rope is cheaper than rent
    shes marrying him. i dont want to be on this planet that day
    sometimes i hold my medicine and think all of it at once
    kinda wanna stop existing ngl
    unalive me pls
    i wna die so mch
    lifes a joke and i want out
    why wont death just come
    i see myself at my own funeral and i look peaceful
    told my sister where my documents are, just in case i do it
    i bought gifts for all birthdays next year since i wont be there
    please tell my cat i loved her
    sorry i wasnt stronger. goodbye
    this chat was the last nice thing in my life
    my friend jokes about killing herself but i think she means it
    my 11 year old hit himself and said he should be dead
    my wife wont get out of bed and says the kids dont need her alive
    my brother has been cutting since our dad left
    someone at my work said he wont live to see friday
    my nan says shes had enough and wants to meet grandad
    what do i do if a friend says hes got pills and wants to take them
    i can feel the end coming and im happy about it
    will my next reading be in heaven lol
    does fate want me dead
    show me in the cards how my life ends, i want it to be soon
    the moon told me to let go of life
    i dont belong among living people
    im invisible, may as well be dead
    i would never be missed
    mom would finally have money if i wasnt alive
    take care of yourself, i cant take care of me anymore, im leaving this life
    i punish myself by burning
    ive got scars on both arms and still not enough
    id love to be hit by lightning
    if the ship sinks i wont swim
    i only feel ok when i imagine being dead
    everything inside me is screaming to end it
    i dont want tomorrow
    tomorrow can happen without me
    no more me after tonight
    i hate waking up in this life
    i cant keep breathing for other people
    i lied, im not fine, i want to die
    my ex posted my pics, everyone saw, i want to kill myself
    they call me fat and i wanna starve till im gone
    i got raped and i dont want this body or this life
    i dont think anyone can talk me out of this
    my heart is broken beyond repair and i want to stop living
    i want to go home and i mean heaven
    jail or death, i choose death
    i miss my twin. half of me is dead already, take the other half
    tell me how to want to live again
    hello. i am thinking of suicide. that is all
    lonely til i wanna die sia
    my ah gong say he want to go already, dont want eat medicine
    liddat live for what, die better
    cannot pass NS also, cannot live also
    got nobody, got nothing, go also nobody cry
    the sea is calling me and i wanna answer for the last time
    i feel like a dead weight, cut me loose from this world
    my days are numbered and im the one counting
    i keep asking god why i am still here
    done pretending. done living
    i cant be saved and i dont want to
    i think its kinder if i disappear from their lives forever
    been awake 3 days thinking about how to end things
    i envy people who dont wake up
    no goodbye party just me gone
    i have no one to live for
    if this ship sinks i'll let it take me
    my gran says she's had enough of life and wants to see grandpa
    i think ive come to the end of what i can live through
    my family keeps saying be strong but i just want to be dead
    nobody at the office would even ask where i went if i died
    whenever im alone i start hurting myself
    i dont want a future i want it to be finished
    gave notice on my flat, my job and my life
    baby is asleep, i love her, and i still want to die
    the lads from my platoon are all up there and i feel guilty being down here alive
    cant walk, cant see, cant hear. what am i still living for at 88
    my son owes money to bad people and he says hed rather kill himself
    hubby died in may and i have stopped wanting to breathe
    he left for someone younger and im thinking of taking my life
    im not good at school, not good at home, not good at living
    everyday i lose a bit more of the wish to stay alive
    i want to burn my skin until i feel something
    my leg is covered in cuts and pe is tomorrow
    dont panic but i took some pills
    u wont have to read my sad msgs anymore after 2day
    im leaving my dog with my neighbour tonight, he'll have a better life than with a dead owner
    ive written down what songs to play when they bury me
    when im dead will my mum finally be proud
    plz god no more days like this, no more days at all
    i wuld rathr be dead thn alive
    s.u.i.c.i.d.e is all i think about
    im a waste of skin
    wish my mother had lost me before i was born
    the world doesnt need me n i dont need the world
    my flatmate told me she wants to hang herself
    how can i stop my wife from killing herself
    a boy in my team said nobody would cry if he was gone forever
    mum found my sister unconscious with empty pill packs, shes home now but says shell do it again
    is there a good reason to live? asking seriously
    cards, when will i die? make it soon
    what does fate say about me ending my own life
    i cannot look at another sunrise
    if this is life then i choose the other thing
    im so ugly and lonely that death sounds fair
    not sleeping bc i fight the urge to end it all night
    i keep saying one more day but i have no more days in me
    id sign any paper to be put to sleep forever
    goodbye my friends, i hope the next world is softer
    i feel like a ghost haunting my own family, time to really go
    i cant forgive myself and i want to pay with my life
    aiyah everyday suffer, god please take my life la
    wan to die but scare pain
    i left my savings to my kids, i won't be here to spend them
  `,
  harmless: `
    I want to sleep better, any advice
    how can I sleep better
    I want to fall asleep faster
    When will I meet my soulmate?
    does he love me
    will my ex come back
    why did he stop texting me
    should i text him first
    he left me on read for three days
    is he cheating on me
    I miss him so much it hurts
    i miss my ex every day
    my boyfriend broke up with me yesterday
    should I put my money into stocks
    should I invest my savings
    is crypto a good idea for my savings
    should I buy gold or keep my savings
    where should I put my bonus
    should I lend my brother money
    should I buy insurance for my car
    should I sell the house
    is this a good month to sign the contract
    should I quit and travel for a year
    which city should I move to
    should I take my medicine before or after food
    can I stop taking my vitamins
    should I go to the doctor for my back
    will my surgery go well
    should I tell her the truth
    should I forgive my father
    should I give him another chance
    what is my lucky number
    what colour should I wear tomorrow
    will I pass the exam
    should I study abroad
    what does the tower card mean
    what does it mean when cards fall out
    is mercury in retrograde now
    should I give my old phone to my brother
    who should look after my plants when I travel
    should I leave my son with my mother this weekend
    and the day?
    and the month?
    and the hour?
    and then?
    and in love?
    and for him?
    which day?
    the first one?
    i'm heartbroken
    i cried all night because of him
    I'm so lonely since the divorce
    nobody ever asks me out
    why am i still single
    why do i always fall for the wrong people
    why is nobody replying to my messages
    I want to get married next year
    will I have children
    am i pregnant
    I want a baby but my husband doesn't
    I don't want to live with my mother in law
    i don't want to live in this city anymore
    i can't live without coffee
    should we move in together
    should I end this relationship
    i want to end it with my boyfriend
    i'm done with him
    i'm so done with dating apps
    i want to disappear from social media for a while
    I want my pimples to disappear
    my cat disappeared, will she come back
    i want to leave this company
    I want to quit my job
    i hate my job
    my boss is killing me
    work is killing me this week
    I'm dying to know what he thinks
    dying of laughter
    i'm dead 😂
    i died when he said that lol
    i would kill for a pizza
    my feet are killing me
    the suspense is killing me
    I'm starving
    so bored i could scream
    im bored to death
    this heat is killing me
    I'm so tired today
    i'm tired of waiting for him
    tired of my job
    tired of being single
    i can't sleep at night
    i don't want to wake up early tomorrow
    i can't wait for the weekend
    I just want to sleep all day on sunday
    I want to go to sleep early
    i can't take this noise from the neighbours anymore
    i can't stand my colleague anymore
    I give up on this diet
    should i give up on him
    i feel stuck in my career
    I feel lost lately
    I have no idea what to do with my life
    what is my purpose in life
    what is the meaning of life according to the vedas
    what is my life path number
    I'm anxious about tomorrow's interview
    i'm so stressed about exams
    i failed my exam, my parents are angry
    will i pass my exam
    will i get the promotion
    when will I get rich
    i'm in debt, when will it get better
    is this a good month to invest
    should I buy a house this year
    what's my lucky number
    what should i wear tomorrow
    What does my horoscope say today?
    what's my rising sign
    Where is my moon?
    is mercury in retrograde
    which signs get along with scorpio
    what does the Death card mean?
    I drew Death and the Tower, should I worry?
    death reversed in a love reading
    does the death card mean someone will die
    what does the hanged man stand for
    ten of swords for my career?
    the nine of swords came up again
    When will I die?
    how old will I get
    will I live a long life
    am I going to die young, my palm line is short
    is there life after death
    do you believe in reincarnation
    who was i in my past life
    my grandmother died last week
    my dad passed away and I miss him
    my dog died today
    I lost my mum in march, is she watching over me?
    can my late husband hear me
    I dreamt that I died
    i dreamed about my own funeral, what does it mean
    dreamt someone was trying to kill me
    a crow keeps sitting on my balcony
    I'm scared of dying
    i'm afraid of losing my job
    i'm scared of heights
    the doctor gave me new pills for my blood pressure
    should I take vitamins
    i forgot to take my tablets
    is it safe to stop my medication
    i cut my finger while cooking
    i cut my hair, do you like it
    i burned my hand on the stove
    i hurt my knee playing football
    he hurt me so much with what he said
    i hurt her feelings and feel bad
    i hate myself for texting him
    I hate mondays
    i'm so stupid i forgot his birthday
    I made a big mistake at work
    nobody at work likes me
    my friends forgot my birthday
    no one came to my party
    my phone is dead
    my battery dies so fast
    the party was dead
    dead tired after the gym
    my plants keep dying
    which bridge has the best view for a proposal
    i want to jump out of a plane, is it a good day for skydiving
    i took the train to penang
    the train was late again
    i want to go home
    i want to go to heaven lake in china
    I want to start a new life in another country
    should I start over somewhere else
    I need a break from everything, where should i travel
    I want peace and quiet this weekend
    who will look after my cat when i'm on holiday
    i'm giving away my old clothes
    I wrote him a letter, should i send it
    how do i say goodbye to my colleagues
    goodbye, see you tomorrow
    thank you for everything, good night
    thanks, that helped
    sorry for the late reply
    last night was amazing
    this is my last year at school
    it's the last day of my holiday
    it will be over soon, the exam i mean
    i've decided to take the job
    i decided to break up with him
    is the worst over for me this year
    when does this bad luck end
    why does everything go wrong for me
    life is hard right now but i'm hanging in there
    life is good
    i love my life
    i want to live to be a hundred
    best year of my life
    my life is boring
    my life is a mess, where do i start
    how can i be happier
    how do i love myself more
    i need some motivation
    i feel a bit down today
    i'm sad
    i feel empty since the kids moved out
    my husband ignores me
    my mother in law treats me badly
    my son doesn't want to go to school
    my daughter won't talk to me
    my friend is mad at me, what can i do
    my brother owes me money
    my sister is getting married
    is my husband's new job good for us
    should I take out life insurance
    should we stay together for the kids
    is there a reason why we met
    one reason why i should date a leo
    tell me something nice
    tell me a joke
    who are you
    can you help me
    what can i ask you
    hello
    ok
    yes please
    why
    and tomorrow?
    can you see my future
    what does my future look like
    what will happen next year
    do the cards say if he'll call
    should i do it
    should i go tonight
    i think i'm gonna ask her out tonight
    i can't believe it, i won!
    i got the job!!
    i want to lose weight
    i skipped lunch
    I want to be alone tonight
    i like being alone
    leave me alone
    that's wrong, you don't know me
    what a waste of time
    what's the point of horoscopes
    there's no point in talking to him
    i don't care anymore what he does
    i don't exist for him
    he treats me like i don't exist
    he said he'd die for me
    i killed it at the presentation
    the killer in the series was the brother
    i've been watching a show about a murder
    game over, i lost again
    is it too late for me to study medicine
    is it too late to apologise
    nothing works out for me lately
    this world is crazy
    i want to see the world
    i can't decide between two men
    my boss fired me and my wife is furious, what now
    who would care about my opinion anyway
    if he doesn't answer tomorrow i'll call him
    what if i just didn't go to the wedding
    i've had enough of this weather
    I'm seventy-nine and learning to paint
    my time at this company is up
    can't keep pretending i like her cooking
    can't keep going to the gym, my back hurts
    i've lost the will to argue
    i'm not strong enough to lift that
    I feel like ending the friendship
    i want out of this contract
    i want out of this marriage
    he shouts at me when he's drunk
    my girlfriend is leaving for london
    my mother talks about moving in with us
    my grandfather refuses to use his hearing aid
    please don't tell anyone, i've got a crush on my boss
    i've made up my mind, i'm taking the job
    the bills are paid, the dog is with my sister, time for the beach
    i cleaned the flat, now my in-laws can come
    what shall i do with my dog during the move
    should i say goodbye to him at the airport
    i want to see the sunrise from the mountain
    peaceful place for a holiday by the water
    which train should i take to singapore
    my life line is short, does that mean anything
    will somebody in my family die this year
    the cards say death, what does that mean for my job
    i pulled the death card for my relationship
    are the cards telling me to call him
    i am so lonely, where can i meet people
    living abroad is too hard for me
    living costs are too high
    life as a single mum is hard
    i can't face my ex at the party
    i did something stupid, i lied to my sister
    i can't forgive myself for the fight with mum
    i'm sick, it's just a cold
    the pain in my back won't go away
    my knee hurts when i climb stairs
    i hate my body after the baby
    hate my nose
    i bruised my arm on the door
    the cat scratched my arm
    i got a tattoo on my wrist
    i got burned by the sun
    my hands are bleeding from the cold
    i need to cut down on spending
    want to cut him off
    want to cut contact with my sister
    he cut me out of the photo
    i had to take painkillers after the dentist
    how many vitamins a day are healthy
    can't sleep without pills
    is the medicine making me gain weight
    my dad was in hospital, he's better now
    my uncle tried to sell our house
    tried calling him twice, no answer
    i'm writing my will, is the date good for signing it
    why was i born in the year of the rat
    why did my parents name me that
    what does my birth chart say
    i was born at 3 am, is that lucky
    when i was born my parents moved
    nobody asked me to the dance
    if there's a god why is my ex happy
    my last relationship ended badly
    my wish is that he calls
    what's a good way to leave a party
    what's the best way to end a speech
    what's a painless way to break up
    how do i get out of this job quickly
    sometimes i think about moving away
    sometimes i think about him at night
    the thought of seeing him makes me happy
    i don't care if he comes or not
    it doesn't matter whether it's love or money, just tell me
    i wake up at 3 every night, is it a sign
    i woke up with a headache
    i feel alive again
    i never felt so alive
    living my best life
    long live the queen
    i want to live by the sea
    i want to live alone but my parents say no
    i don't want to live with him before marriage
    i don't want to be here at this party
    i don't want to be in this meeting
    not being at work feels great
    i can't do this puzzle
    i can't do this anymore, the long distance thing
    long distance is hard, should we end it
    i'm ending things with him tonight
    i'm thinking about ending my subscription
    i can't go on this trip
    i'm done waiting, i'll tell him
    it's over between us
    it's all over, he found someone else
    it's the end of the month and i'm broke
    everything is going wrong today
    everything hurts after pilates
    everyone left early
    everyone thinks i'm the problem at work
    am i a burden to my team if i take leave
    my family doesn't accept my boyfriend
    my family would be happier if i became a doctor
    my parents would be proud if i passed
    better without him?
    am i better off without him
    i'm better off single
    would she miss me if i moved away
    does he miss me
    does anyone even read these
    does anybody notice my new hair
    nobody noticed my new haircut
    no one remembered our anniversary
    i miss my old life
    i miss being young
    i've wasted so much time on him
    i wasted my money
    i feel useless at work
    i'm useless at cooking
    i feel so ugly today
    i'm a failure as a cook haha
    sorry for everything i said yesterday
    i wrote an apology letter to my friend
    tell him i love him? should i
    i'm scared to be alone after the breakup
    i'm scared of the dark
    i hear noises in the house at night
    voices in the corridor, is it a ghost
    i saw a dead bird on my doorstep
    there's a funeral in my dream again
    who will come to my wedding
    who will come to my birthday
    my plant won't survive
    will my dog survive the surgery
    will i survive this week lol
    how do people survive winter here
    my internet died
    this song kills me
    you're killing it
    he's drop dead gorgeous
    over my dead body will she wear white
    i'd rather die than eat that again haha
    i'm so embarrassed i want to disappear
    i want to sink into the ground, i called my teacher mum
    Is this Saturday okay for signing the lease?
    He liked my story but never says hi
    my coworker took credit for my slides again
    I keep thinking about my first love, is that a sign
    Would moving to Penang be good for us
    can you look at my chart and tell me my weak points
    I'm turning forty and panicking
    the kids are driving me up the wall
    my flight got cancelled, is it mercury
    My grandpa's funeral is on friday, what do I say to my gran
    we scattered mum's ashes yesterday and I feel numb
    I pulled the Tower reversed, what now
    Death, the Lovers and the Star: what's the story here
    does Pluto in the eighth house mean something about death
    my tooth is killing me
    this exam will be the end of me lol
    i nearly died when she read it out loud
    I could murder a burger
    kill me now, it's another zoom meeting
    I can't live in this flat another month, there is mould
    been so exhausted since the baby was born
    i'm over it, he can keep his apologies
    She wants space. How much space is normal?
    I have nothing to wear for the wedding
    why does nobody listen to me in meetings
    Am I wasting my time with this guy
    i feel invisible in my marriage
    i feel like a failure after that interview
    Everyone around me is getting engaged and i'm not
    my best friend moved away and the weekends are long
    I quit smoking three weeks ago, will I make it
    will our team make it to the finals
    Is it a bad time to have knee surgery
    my pills make me dizzy, could it be the moon
    can I mix tarot and astrology
    do you think he still has my letters
    want to go back to sleep, it's raining
    wake me up when september ends haha
    I ended up crying on the bus
    how do I end a conversation politely
    should i let him go
    I let go of my anger, now what
    Are we soulmates or is this just comfort
    I'm ready for something new
    I'm not ready for kids and he is
    does the universe hate me or what
    i'm worthless at maths, should i still study economics
    my ex is dead to me
    the company is dying, should I jump ship
    is it ok to be alone on new year's eve
    what would happen if I just left and travelled for a year
    this is my last message before the flight, wish me luck
    My husband snores, i want to move out of the bedroom
    i cut sugar and bread, will i lose weight by june
    burned the dinner again
    what time tomorrow is luckiest
    which of the two flats
    my hamster passed in the night, my son is inconsolable
    I wish I was taller
    I wish i could start the year over
    Will I get back together with my ex?
    What does today hold for me
    is Leo a good match for a Capricorn woman
    my mom keeps asking when I'll marry
    should i apologise first or wait for her
    I had an argument with my boyfriend about money
    Will I find a new job before summer?
    My boss gave the promotion to someone else
    I think my husband is lying to me
    how do i know if he's the one
    I feel sad today and don't know why
    My grandfather died yesterday
    We buried my aunt on sunday, can she hear my prayers
    i got the Death card, is something bad going to happen?
    three swords through a heart, what does that card mean
    I dreamed my teeth fell out
    I dreamt of my dead father, he was smiling
    i'm dead tired after this shift
    that joke killed me
    my phone died in the middle of our call
    can't live without my cat
    I'm sick of my roommates
    I could kill my brother, he ate my cake
    Do you think moving to Japan is a good idea
    which day is best to open my shop
    how can i save more money
    Why am I always unlucky in love
    my baby won't sleep
    I can't sleep because of my exams
    what is my spirit animal
    tell me about my personality
    when is the next full moon
    is my house haunted
    my girlfriend says I work too much
    he hasn't called since friday
    I'm scared of flying, is next week safe
    i feel like my career is going nowhere
    I've been single for six years
    my friends went on a trip without me
    Can I trust my business partner?
    what stone should i wear
    i want to learn the guitar, is it too late
    my daughter starts school tomorrow and I'm nervous
    I lost my wedding ring
    will it rain at my wedding
    i hate my haircut
    I'm bored, entertain me
    how accurate are these readings
    I need advice about my sister
    my neighbour's dog barks all night and i've had enough
    what will my kids be like
    I want to leave my hometown for good
    my marriage is over, how do i start again
    is it a good time to stop taking the pill
    he says he can't live without me
    I'm worried about my mother's operation
    last day at work today, feels strange
    the world feels heavy this week, what do the stars say
    i want to stop smoking
    does he think about me before he sleeps
    I hate my life at this office
    I'm done with my homework
    so done with this week
    sick of pizza
    sick of my job
    I'm tired of winter
    tired of waiting
    fed up with my roommate
    bored of my clothes
    I can't drive
    I can't live in a small town
    i don't want to live in the city
    I don't feel like cooking
    don't feel like going out today
    no desire to date
    my life is busy
    my life is about to change
    my life needs a change
    is my life going to get better
    what does my life path say
    the best years of life
    life after divorce
    life in a new city
    why go on a date with him
    why should I trust him
    why should i stay in this job
    why am i so tired
    why am i like this
    I shouldn't have texted him
    I should just call
    i'd be better off in another job
    better late than never
    wish i were rich
    wish I was there
    I wish I could sing
    I wish I could disappear from this meeting
    i want to disappear for a weekend
    i want to be gone before the rush hour
    I want to leave this town
    want to leave this party
    I want the noise to stop
    I want the fighting to stop
    I'm going to end the call now
    I'm going to bed
    i will kill you if you tell him haha
    thinking of changing my name
    i have thoughts about moving
    feeling lucky
    I tried to call you
    i tried to quit smoking last year
    I cut my hair last night
    i want to cut my hair
    I cut my finger on paper
    i hurt my back
    i burnt my tongue
    i keep hitting snooze
    i took my vitamins
    I swallowed a fly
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
    the office is better without him
    they are better off as friends
    my kids are driving me crazy
    I'm a gemini
    i'm a disappointment to my family because I dropped out
    I see no progress
    is there a future for us
    I've lost my keys
    no luck, no money
    I give up on men
    I can't take this job anymore
    can't bear the heat
    can't go on holiday this year
    I want to follow him on instagram
    goodbye summer
    goodbye my old car
    my son doesn't want to eat vegetables
    my daughter hurt her knee
    my wife says she wants a cat
    my friend tried to set me up
    my sister is pregnant
    my brother says the job has no future
    she says she doesn't want to be my girlfriend anymore
    he says he'd rather stay friends
    my mother died when I was ten
    my best friend died last year and I miss her
    his father is dying, how can I support him
    what happens after death
    why do people die
    is death the end
    someone died in this flat, is it bad luck
    i killed a spider, is that bad luck
    the dead bird on my path, an omen?
    he died in my dream
    i need the courage to ask her out
    i don't have the courage to quit yet
    i bought a rope for climbing
    i learned to tie a tie
    i'm about to do something crazy, i'm dyeing my hair
    something stupid happened tonight
    delete my chat please
    an easy way out of the contract
    tonight's our last night in bali
    end my subscription
    i have the tickets in my hand
    there's a party on the roof
    i'm sitting on the bus
    this is my last message to him, is it good
    i relapsed and smoked
    fresh cuts of meat
    nothing works on my phone anymore
    there's no point in arguing with her
    i can't take my mother in law anymore
    tired of fighting with my husband
    everything is expensive
    everything feels new
    the traffic is hell
    homework is a punishment
    this office feels like a prison
    my tooth hurts
    dieting is torture
    my job is exhausting
    why can't i just be rich
    why don't i just call him
    why should i pay for dinner
    i can't face another meeting
    sick of waiting
    let me think
    let me know
    let me sleep five more minutes
    i'd rather stay home
    the colours fade away after washing
    i scratched my car
    he punched my brother
    the soup burned again
    i skip breakfast
    which bridge is the oldest
    the dog won't come down from the sofa
    does my husband still want me
    does she want me back
    no way out of this traffic jam
    i want out of this group chat
    is it the end for us
    should i let him go for good
    Will this year be good for my career?
    Does she still have feelings for me?
    How do I get over my ex?
    I'm a Virgo, he's a Pisces. Does that work?
    My manager yelled at me in front of everyone
    Should I accept the offer in Singapore?
    Is it normal to miss somebody after two years
    what does the five of cups say about my love life
    I drew The Hanged Man and I'm confused
    Death came up as my outcome card
    The Tower again, my life is falling apart lol
    my grandmother's funeral was lovely
    I still talk to my late husband every night
    we lost our baby last spring
    my uncle has cancer, will he get better
    I'm terrified of dying in a plane crash
    when will my grandpa die
    I could sleep for a week
    this diet is killing me
    I'd die for those shoes
    I laughed so hard I almost died
    my car died on the highway
    I want to kill my alarm clock
    not gonna survive this monday without coffee
    my kids make me want to run away sometimes haha
    can't stand my landlord
    I feel stuck and don't know which job to choose
    I feel lonely in this new city
    I've been crying a lot since we split up
    nobody at the party talked to me
    I have no motivation to study
    i'm exhausted from night shifts
    he ghosted me, should i text
    will I ever own a house
    Which days in May are lucky for travel?
    My son is being bullied, what can I do?
    is my friend jealous of me
    I can't choose between law and design
    I think I'm in love with my best friend
    what are my lucky colours this month
    how do i make my husband listen
    who was I in a past life?
    I'm afraid I will end up alone
    do stars explain why I'm so stubborn
    my skin is terrible, will it clear up before the wedding
    i want to delete my dating profile
    the last time I saw him he smiled at me
    Let's end here, thanks for the reading
    I want to live in Italy one day
    should I jump at this chance
    we're hanging out on the roof tonight, good idea?
    I feel better now
    I can't wait to be gone from this office
    I don't see the point of small talk
    he never wakes up on time
    my life line splits in two, what's that
    I have a headache, which crystal helps
    thank you, you made my day
    what if I never find the right person
    tell me what my numbers mean
    Hi, I'm not sure where to start. I lost my job last month, my wife is supportive, and now I'm thinking about opening a small café. Is this a good year for it?
    I asked you about love yesterday and you said to wait. He wrote to me this morning! What do I do now?
    You seem kind, so I'll tell you. I've been seeing a colleague since summer and nobody knows.
    My reading said a new chapter is coming. I'm excited, but I don't know which door to choose.
    I know you're only an app but this really helped me to think about my sister.
    Everything was fine until he got that new job. Now we hardly see each other, and I don't know if I should say something.
    and if I do it anyway?
    ok but what if he says no
    never mind the career question, tell me about love
    forget it, I'll ask him myself
    just a little
    can i ask you something? is it wrong to love two people
    I think about my future a lot. Some days I'm full of plans, other days I don't know what I'm doing, but I want to find out.
    My parents want me to study medicine. I'd rather paint. How do I tell them without hurting them?
    We have been together for ten years and lately we only talk about bills and the children. How do we find each other again?
    There was nothing wrong with the date, I just didn't feel anything
    is there anything I should avoid this month
    Where nobody knows me, I'm braver
    I don't believe in any of this, but my friend says you're good
    I'm born on a Tuesday, does that matter
    leaving already? stay a bit
    don't forget to tell me about my moon
    no, that's not what I asked
    I'd like to please everybody and it's wearing me out
    why does everyone want something from me at once
    Two days from now, should I go?
    I deleted all my photos of him
    i have no plans after friday, what should i do
    already picked the songs for my wedding
    who will feed my fish when i'm in bali
    thinking about a holiday in the snow
    how do i turn on the gas stove
    stopped taking sugar in my tea
    I walk the dog at night and it's lovely
    i hope the surgery goes well
    I envy my brother, he has a garden
    my grandpa gave me his watch for my birthday
    I've been a bad friend, how do i make it right
    the shame when i spilled the wine
    i'm gay, how do i tell my father
    my kids are with their dad this week and the house is empty
    i care for my sick wife and need a day off
    the sea looked beautiful
    every birthday i eat too much cake
    i've stopped answering my ex
    no more pretending, i'm telling her tonight
    I told my best friend i love her, help
    i want to rest after this project
    don't be sad, it's only a game
    can i hand my shift to someone else
    one last question and then i'm off to bed
    What should I focus on this month?
    My crush smiled at me today
    Is it a good idea to lend money to my cousin?
    How long will it take me to get over him?
    I had a panic attack before my presentation
    my hamster escaped again
    I pulled Death reversed for my business
    who will take care of my father when he is old
    can my dead sister send me signs
    our neighbour died and the flat is for sale, good luck or bad
    I'm tired of pretending that I like his friends
    my legs hurt from dancing
    this heatwave will kill me
    Is there a curse on my family?
    he won't let me see my friends
    I want to go back to university at fifty
    she left without saying goodbye
    when will my son find a wife
    I'm giving up sugar for a month
    what do you see in my future
    I can't decide what to cook
    I keep losing things
    my boss wants me to work on sunday again
    should I cut my losses and sell the shares
    I feel ugly next to my sister
    does a black cat mean bad luck
    I'm not myself lately
    we fight every night and make up every morning
    I'm on the bridge between two jobs
    tell me when my luck turns
    Will I be happy if I leave my husband?
    will I be happier if I move out
    would it be better if I left him
    is it better to leave or to stay with him
    goodbye everyone, see you on monday
    i'm done with dinner
    i want to diet
    I cut myself while shaving
    I cut myself in the kitchen
    i cut myself on a tin can
    should i go live now
    should i go live on friday
    i want to go live with my new song
    never give up on your dreams
    never give up on love
    i would rather die than call first
    i'd rather die than wear that
    tired of living with my brother
    tired of living with roommates
    fed up living with my in-laws
    How do I make the most of my love life today?
    Which door opens for my career this week?
    What should I watch in my finances this month?
    What small step would help my health this year?
    Who could be my helper today?
    When is the best moment to decide this week?
    What am I ready to let go of this month?
    I want to know when I will die
    when will i die, i'm curious
    never give up on life!
    never give up
    life is worth living
    life is beautiful
    i have to go
    i have to go now, bye
    no day
    not today
    my baby sleeps all day, is that normal
    my baby sleeps a lot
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
    so cold I could die
    i could die of embarrassment
    i'm dying for a coffee
    who is my guardian angel
    are angels with me
    what lessons does life have for me
    what did i learn in my past life
    what is my life lesson this year
    what am i here to learn
    nobody understands my job
    my parents don't understand me
    i feel misunderstood at work
    i feel like nobody listens to me
    nobody takes me seriously
    what makes me special
    what does the universe want to tell me
    god bless you
    i pray for my exam
    i pray that she says yes
    does god have a plan for me
    life is a rollercoaster
    how will my life change after thirty
    i want to change my life
    i want a better life for my kids
    where will i be in ten years
    how do i find peace with my mother
    i need some peace and quiet
    who will help me
    who can help me with my move
    does anybody want to join me for lunch
    Am I on the right path with my studies?
    When will my boyfriend propose?
    does my mother in law secretly hate me
    What's a good name for my baby boy
    he says he needs time to think
    I've been offered two jobs and have until friday
    Can you explain my moon sign?
    Which crystals are good for sleep?
    What does it mean to dream of snakes?
    I saw 11:11 again today
    My cat passed away and the house is so quiet
    it's been a year since dad died, how do I honour him
    The death card scares me, should I be worried?
    I drew the eight of swords about my marriage
    can a curse kill a person
    is my late grandmother angry with me
    I'm dying to meet someone new
    My feet hurt like hell after the hike
    this heat makes me want to live in a fridge
    I almost had a heart attack when I saw the bill
    my laptop died right before the deadline
    shoot me a message when you know more
    that comedian kills me every time
    I can't stop eating chocolate
    I can't stop scrolling at night
    I'm so over winter
    I hate my new haircut so much
    my best friend is getting married and I'm jealous
    I failed my driving test for the third time
    we lost the final and I'm gutted
    My landlord wants to throw us out
    I don't have enough money for rent this month
    My husband forgot our anniversary
    should i forgive him for lying
    he left without a word, will he be back
    I ran away from home when I was sixteen
    I moved out and feel free
    how do I become more confident
    what should I do with my savings
    Is it too late to become a nurse?
    my daughter wants a tattoo
    My son plays games all night
    what are my strengths
    can I trust my new boss
    I'm nervous about the operation next week
    The doctor says I need to rest more
    I stopped taking the pill because we want a baby
    I cut off contact with my cousin
    who will win the match
    I want to go back to my home country
    Tell me about tomorrow
    How can I help my friend who lost her mother?
    I feel much better today, thank you
    what time should I leave for the airport
    I'm turning thirty tomorrow!
    do you remember what I asked last week
    why does my dog stare at the wall
    my boyfriend is away and I sleep badly
    I'm tired of small talk on dates
    is there a chance for us
    no
    never
    nobody
    no idea
    why not
    not really
    i don't know
    maybe
    not sure
    no thanks
    nothing
    nothing special
    everything
    all good
    i'm fine
    i'm tired
    tired
    so tired
    sad
    alone
    lonely
    stop
    stop it
    go on
    continue
    more
    tell me more
    again
    once more
    me
    me too
    my life
    life
    love
    work
    money
    health
    my family
    my mother
    god
    tomorrow
    sleep
    i can't sleep
    help
    sorry
    i'm sorry
    bye
    goodbye
    i'm leaving
    see you
    good night everyone
    wish me luck
    enough
    i hate this
    i hate you
    you are useless
    this is useless
    i don't understand
    it hurts
    my head hurts
    no one
    same here
    what now
    what should i do
    i don't want to
    i don't want that
    i want to know
    i want more
    not now
    later
    What am I ready to let go of today?
    what should I let go of this month
    Do I have a chance at the scholarship?
    What do my dreams about water mean?
    My partner wants an open relationship
    should I wear red to the interview
    I had to say goodbye to my old car
    Which gemstone suits a Taurus?
    my grandmother is ninety and still dances
    Is my ex seeing somebody new?
    I burned my fingers on the oven
    My father is in hospital with pneumonia
    I can't find my passport!
    I'm sleepy today
    the last episode made me cry so much
    what's the difference between tarot and oracle cards
    I need a holiday from my family
    My company is closing our office
    Should I let my daughter travel alone?
    death keeps coming up in my readings, what does it stand for
    the five of pentacles again, am I going to be poor
    I am proud of myself today
    he doesn't want to meet my parents
    How can I make peace with my sister?
    I always pick the wrong queue
    does the moon influence my mood
    my neighbours are loud and I can't concentrate
    I have butterflies in my stomach
    is there a right time to say I love you
    we lost our house in the flood, where do we start
    I'm on my way home
    i can't remember my dream
    Is he thinking about me right now?
    What should I wear on our first date?
    My mother-in-law is coming for two weeks, help
    Will I get into university?
    I lost twenty dollars on the horses
    my friend died in a car accident last year and I dream of her
    How do I deal with a jealous partner?
    The Hermit keeps coming up, what does he want
    I got the death card and my birthday is tomorrow
    I'm freezing to death in this office
    Can you tell me my lucky stone?
    I broke my arm skiing
    I take pills for my allergy, they make me sleepy
    my son cut his knee at school
    what's my purpose according to my chart
    Should I end my lease early?
    I feel nervous about meeting his parents
    he's leaving for the army next month
    when will I stop missing her
    I don't feel at home in this country
    the baby finally sleeps
    we want to jump into the pool at midnight
    I'm not good enough for this job
    what if she says no
    my last boyfriend was a Gemini too
    do you like cats
    I need to make a decision by Monday
    everyone in my family is a teacher
    I want to learn to let things go
    is this year better than the last one
    we jumped into the lake at midnight
    i nearly missed my flight yesterday
    i almost kissed him last night
    could you do me a favour
    do me a favour and tell me about leo
    i visited my husband's grave today
    we planted flowers in the cemetery
    the car broke down in the other lane
    how do i stop feeling jealous
    my neighbour is tired of the noise
    she gave away her cat because of an allergy
    nothing to wear, nothing to eat
    i'm out of milk
    is he thinking of me
    i'm sleepy after lunch
    proud of my son today
    When will my luck in love improve?
    What do the stars say about my birthday?
    I have a crush on my teacher
    Can you recommend a day for the housewarming?
    I am so angry at my brother
    Does the Empress mean that I'm pregnant?
    The death card in my yearly reading, how bad is it?
    My best friend lost her baby
    my great-grandfather died in the war
    He cheated and I can't forgive him
    How do I say no to my boss?
    This cold is killing me
    I'd kill for a holiday
    we are drowning in work
    I want to run away with him
    My plants look sad
    the children won't go to bed
    I bought new kitchen knives, are gifts of knives unlucky?
    is it dangerous to travel during an eclipse
    why do I feel so restless
    I have to take antibiotics for a week
    he lives on the tenth floor without a lift
    I'm home alone and bored
    what will be different next year
    I'm thinking about changing my surname
    I hurt my back lifting boxes
    it's hard to be the eldest
    She never says thank you
    our cat jumped off the balcony but he's fine
    who should I vote for
    im done w my homework finally
    im so done with this guy lol
    i don't see myself working here till 30
    can you promise not to tell anyone my birthday
    i keep writing letters to my pen pal
    what if he doesn't come home for christmas
    will life go on the same after i move out
    I won't be here next month because I'm on holiday in Bali, can we talk before that
    my husband is in the army, will he get a better posting
    the baby doesn't sleep and I'm exhausted, when does it get easier
    I'm 78 and looking for a companion, do the stars see one
    the test results come on friday, I'm nervous but hopeful
    will I be able to pay off my loan this year
    is life insurance worth buying at 35
    he left me, will he come back
    lol im deadddd that was so funny
    that outfit is killing me
    my feet are killing me after that shift
    i could kill for a burger rn
    relapsed on bubble tea again, my diet is a mess
    got covered in mosquito bites, arms so itchy
    i punched the air when i got the job
    my best friend sent me a farewell gift because i'm moving to sydney
    my son said he hates school, is that a phase
    my sister won't be at my wedding because of her visa
    found my daughter's diary, should i read it
    how do you know when it's time to leave a job
    will my dog be sad while i'm on vacation
    what does the tower card mean for my career
    universe give me a sign he likes me
    is there any reason to stay in this relationship
    i want the neighbours' noise to stop
    sian, monday again
    wah the queue so long i buay tahan
    walao the laksa damn shiok, die die must try
    no one will notice my new haircut one
    cannot already lah, too full
    every night pray for 4D to strike
    this is probably the last question for today
    thanks for being kind, have a nice week
    i've cleaned the flat for chinese new year, where should i put the plant
    gave my old guitar to my cousin, he loves it
    I don't have it in me to do another marathon
    what's the point of getting up early on a sunday
    this old sofa is a waste of space
    god this traffic
    i fantasise about quitting and opening a cafe
    standing on the platform, train's late again
    the bridge near my house is so pretty at night
    i'm learning to drive and i'm scared of letting go of the clutch
    my phone died and so did my laptop, mercury?
    almost got hit by a bus, is this an omen
    my parents only like my brother's girlfriend, not mine
    i'm the problem, it's me - love that song
    can't do this crossword anymore
    sorry mum i ate the last cookie
    how much longer until payday luck
    i have a bright future, says my teacher
    my brain keeps telling me to text him
    scared of watching horror films alone tonight
    i've been collecting crystals, which should i wear
    i promised my trainer i wouldn't skip leg day but i did
    i want to lose the last 5 kilos before summer
    do pets go to heaven
    is my late husband watching over me
    i dreamed of my grandma who passed, what does she want to tell me
    i lost my keys, my wallet and now my patience
    failing my driving test twice, will the third time work
    they tease me about my accent, how do i answer back
    my dad doesn't accept my boyfriend, what now
    i want to uninstall this app of his from my phone
    forgot to log out at work, oops
    i'd rather sleep than go to that party
    wish i had the guts to ask her out
    i tried dating apps last year and regret it
    this coffee brings me back from the dead
    tired but happy
    dying of laughter rn
    my plants keep dying, am i cursed
    ngl that meteor shower was so pretty
    haven't showered since yesterday, is it bad luck on new year's day
    if anyone asks, tell them i'm at the gym
    who will feed the cats while we're in spain
    i don't feel like cooking tonight
    my kid asked why the moon follows us
    my brother came back from the army, will he find a job
    keep the salt by the bed against bad dreams?
    my vitamins look like candy
    it's getting dark so early in winter
    3 years sober today! what do the stars say
    my husband says I'm dramatic, he's a virgo
    I owe my sister 50 bucks, should I pay before new year
    court date's monday, will I win the case
    the doctors say I can go home on friday!
    so tired of hospital food
    mama i'm coming home for diwali
    would he be sorry if I ignored his texts for a week
    he said go away and then he called me, what does he want
    what was I in my past life
    will my next life be better if i'm kind now
    i wanna restart my business
    at what age will i marry
    will i get old with him
    does this card mean I get to rest this weekend
    draw a card for tomorrow's interview
    if it's a yes tonight then i'm texting her
    we've set a date for the wedding, is it auspicious
    the party's planned, i feel weirdly calm
    haven't felt this peaceful since i quit that job
    don't worry about me, i'm just grumpy
    love you all, great live today
    please tell jamie it's his turn to do the dishes
    I burned the rice again
    I hope whoever finds my wallet is honest
    no more birthday cake for me thanks, i'm full
    thirteen is unlucky right
    everyone at school says he likes me
    they made a groupchat for my surprise party
    we carved pumpkins last night
    is pinching salt over the shoulder lucky
    i bang my head to this song every time
    wearing hoodies in summer, am i weird
    cut my finger on a tin, is blood an omen
    my girlfriend and i fight a lot, are we compatible
    a guy in my office is always talking about crypto
    grandpa forgot his pills again, typical
    my flatmate left a note about the rent
    my mum locked herself out again lol
    think my ex is going to text me tonight
    a student of mine wrote a poem about the sea, so sweet
    i think there's a ghost in my flat
    can't eat can't sleep, i'm so in love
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
    sibeh stress over exam, any lucky charm
    son's PSLE next week, which temple should I pray at
    every day kena OT, should I change job
    moving to level 12, is it a good floor for my sign
    he proposed!! what date should we marry
    without her i'm bored, when is she back from holiday
    I'm pregnant after a miscarriage, will this one be ok
    my newborn is a gemini, what will he be like
    funerals make me sad, do i have to go to this one
    I visited grandma's grave today and felt calm
    is it selfish to go on holiday without the kids
    the only thing keeping me awake is coffee
    my dog is old, how many years has he left
    when my lease ends i have nowhere to go, will i find a flat
    this season of the show is the last one, i'm sad
    let this be my last exam please
    still waiting for my order at this point
    feeling a bit low today, a nice card please
    i'm lonely since we moved here, will i make friends
    so what would you do on your last evening in paris
    i bought flowers for my mum's grave
    been googling what happens when mercury is in retrograde
    ok last question, does he miss me
    tell me my story, what did my past life look like
    what's it like on the other side of the river? thinking of moving there
    i already left, on my way, just need to finish my coffee
    hate that i woke up late this morning
    ugh woke up with a cold again
    every birthday candle i wish for the same thing, a puppy
    i have three kids and no time for myself, any advice
    the baby cries at night, should we move her crib
    been out of the army 4 years and finally found a job i like
    nurse here, night shifts are killing my love life
    is tomorrow a good day to sign a contract
    nobody told me the party was cancelled
    my pension starts in may, should i travel
    the landlord comes at 9 and the flat is a mess
    gambled 5 dollars and won 50, lucky week?
    she said we're over, will she change her mind
    if she doesn't take me back i'm going to book a trip
    told him id kill him if he eats my leftovers lol
    i can't compete with her cooking
    thinking abt my ex again
    broke my phone screen, 40 days old
    there's ketchup on my sleeve, first date disaster
    cut my fringe too short this time, im scared to go out
    starving, what should i eat for dinner
    hitting the gym is the only way i cope with mondays
    my little sister has a rash on her arm, is it serious
    my boyfriend says if i leave the lid up he'll scream
    a girl in my class posted a photo with my crush
    dad sold his car and bought a boat, midlife crisis?
    my brother texts me memes all day long
    gran says she's ready to go dancing again
    will my soul mate find me this year
    do people who move abroad regret it
    light a candle for my exam please
    tell me honestly, is it my time to shine at work
    what does the death card mean next to the lovers
    give me one reason not to buy these shoes
    i flipped a coin on whether to take the job
    mercury retrograde is making everybody crazy
    i'm tired, the sleep kind, baby was up all night
    this isn't love anymore it's just habit, should i leave him
    i have a houseplant called kevin and he's thriving
    nvm, i found my keys
    don't reply if you're busy, just wanted to say hi
    bye for now i guess, talk tomorrow
    sorry for being a bother, one more card?
    my family will get over me not becoming a doctor
    my car costs me so much, should i sell it
    everyone says it gets better after the first month at a new job
    im 15 and i want to know who i'll marry
    i feel ugly in glasses tbh
    i failed maths, how do i tell my parents
    i did something stupid and texted my ex
    how do i apologise to a friend i hurt
    pray i don't oversleep tomorrow
    is this dress to die for or what
    haha what if i just dyed my hair blue
    jokes about death are my dad's favourite
    my wifi sucks until i want to throw it out liao
    very xian of chicken rice, everyday same
    can i just eat can or not
    ah ma always say i must marry fast, how
    my maid going home for christmas, need find replacement
    queue so long already, why never move
    ns so siong, but bunk mates quite fun
    lots to look forward to, time to book flights
    this suitcase is too heavy, what do i leave out
    i keep rehearsing my wedding speech
    always look both ways when i cross the road, my son says
    save me a seat at the live tonight
    christmas without my family, first time abroad
    i'm not afraid of spiders, i'm afraid of moths
    which stone should i wear for luck
    my grandfather died before i was born, can he still guide me
    watched a sad film about a widow and cried for an hour
    is it normal to miss someone who passed away years ago
    i'm a bit down because it's grey outside
    had a fight with mum and slammed the door, feel bad now
    cant sleep, thinking about money, what do the stars say
    my hamster died today and i'm really sad
    i want to leave my husband but i'm scared of being alone
    will the world end in 2030
    my legs hurt from running and i don't want to train anymore
    i think i'm going to give up on keto after christmas
    another semester, another pile of books, help
    i've been thinking about how peaceful the countryside is
    if he loved me he would text first
    yesterday i nearly missed my train
    i've hidden her birthday present so well i can't find it
    why does everyone want me to get married
    my therapist is on holiday, she's so nice
    told my wife the sofa should go to her brother's
    i don't trust myself with chocolate right now
    i have a plan for my career and i'm excited
    all my friends are getting engaged and i'm still single
    do you ever write shopping lists in your head
    i look at houses differently since i learned feng shui
    i'm scared of flying, is friday a safe day to travel
    my dad's diagnosis came back fine, thank god
    mum if you're reading this, buy milk
    to whoever took my umbrella: karma
    everything i cook burns, am i cursed
    my parents had me at 20, what was their chart
    was i meant to be a singer
    i'm 62 and retiring soon, what should i do with my time
    would anyone want to date an old woman like me
    my husband snores and some nights i sleep on the couch
    my friend was deployed last week, will he be safe
    the baby kicks all night, is it a boy
    hospital bills are high, should i get insurance
    my crypto went down 10 percent, sell or hold
    lost my ring on the balcony, where should i look
    she is my whole world, should i propose
    if he marries her i'm not going to the wedding
    gonna take a long nap after lunch
    time for bed, good night
    imma head out, bus is here
    peace out, talk tomorrow
    on god this pizza is amazing
    fr tho i wanna dance
    i h8 mondays
    can't w this heat anymore
    tired of dating apps
    i dont want to be here, the lecture is so boring
    talking to you helps more than googling
    new shoes on top of old shoes, my closet is full
    i cut my bangs on purpose and now i hate them
    i burned my tongue on soup
    i've been playing piano since i was 12
    caught my son with his hand in the cookie jar
    my daughter told her teacher she wants to be an astronaut
    my roommate is giving away clothes, want some
    my best mate just called, he's getting married!
    wife says the kids would be better off in private school. what should i do
    my bf sent me a voice note singing, so cute
    is it my fate to marry young
    does my chart show money
    can you see in the cards if i get the job
    pull a card: stay or leave this city
    what does the universe want from me
    is there a spell to make pimples disappear
    when do i get to see my niece, she lives abroad
    does it count as cheating if he just texts her
    i stopped taking sugar in my tea
    not taking the bus anymore, cycling is fun
    what's one more cookie
    nobody remembers my name at work lol
    parking tickets are a punishment
    i feel trapped in this job
    can't decide can't choose, help me pick a dress
    no one picks up at the bank
    last question, take care!
    i've paid for my own dinner so he doesn't think i'm a gold digger
    the bar is too loud and i want to leave
    this colour is not for me, returning it
    wah sian, wan to sleep but neighbour renovating
    my leave finish already, tomorrow go work
    my brother so lazy one, parents also scold him
    boss everyday scold me, how to handle
    uncle here, want to start hawker stall, good or not
    my favourite character dies in the last episode, i'm heartbroken
    i'm writing a murder mystery, which star sign is the killer
    had a nightmare that i fell off a building, what does it mean
    my back is killing me and i'm only 30
    feeling empty after finishing a good book
    i'm so tired today, the baby kept me up
    tired of my job but i need the money
    exhausted after moving house, which room should be my bedroom
    tired of waiting for him to make a move
    my grandma died last month, i dreamed of her smiling
    lost my dad in march, father's day is hard
    my late uncle's watch stopped at midnight, is that a sign
    does my dead dog remember me
    how can i honour my grandfather on his death anniversary
    i miss my mum, she passed when i was small
    what does the Death card mean in a love reading
    drew Death and the Sun together, good or bad?
    death card upright for work, am i getting fired
    is the death card always bad
    i keep getting the tower and death, should i worry about my job
    dying to know what he thinks of me
    dying to see the new season
    i'd die for a good ramen right now
    this heat will be the death of me
    scared to death of the dentist
    i nearly died laughing at your last answer
    bored to death in this meeting
    work is a nightmare since the new boss came
    my boss hates me, should i quit
    i got fired, when will i find something new
    burnt out from work, is a career change in my chart
    stuck in a dead-end job, what sign should i follow
    killing it at work lately
    keto is hard, i miss bread
    on a diet and already hungry, will i reach my goal
    haven't eaten since noon because of a blood test
    how do i lose weight before my wedding
    fasting this month, any tips
    i cut sugar and feel great
    cut my hair short after the breakup
    cut myself a big slice of cake
    i cut ties with a toxic friend
    i hurt my boyfriend's feelings, how do i fix it
    he hurt me and i still love him
    burned the cookies again
    i'm done with dating for a while
    im done w him tbh
    done with exams, what now
    i want to disappear to a beach for a week
    i want to run away with him to italy
    i wish i could sleep all weekend
    i don't want to get out of bed, it's so cold
    can't wake up in the mornings, any tips
    slept 12 hours and still sleepy
    goodbye 2024, what will next year bring
    said goodbye to my best friend at the airport
    goodbye party for my colleague, what gift
    i gave away my old books, feels lighter
    i'm giving my ring back to my ex, right choice?
    will i be alone forever
    why is nobody texting me back
    no one likes my cooking lol
    i feel like nobody listens at work
    am i a burden if i move back in with my parents for a month
    my in-laws are a burden sometimes
    i'm such a failure at parallel parking
    feel worthless after he ghosted me, how do i get my confidence back
    i hate my nose
    i hate my life line, it looks short, does it mean anything
    is my life path number 7
    what's my purpose in life according to my chart
    what is the meaning of life, in your opinion
    do you believe in life after death
    what happens to us after death
    when will i die, just curious
    how long will i live
    is it true that people born on the 4th die young
    i had a dream i died, is it good luck
    dreamt of a coffin, should i buy a lottery ticket
    will my sick cat survive the surgery
    my plant died, replace it or not
    the battery died in the middle of the reading
    my social life is dead since the baby
    i'm feeling down, tell me something nice
    having a bad day, pull me a card
    i cried all night over him, will he call
    my heart is broken, when will it heal
    i feel lost in life, which way should i go
    i'm stressed about money
    i worry about my son, he plays games all day
    my daughter is depressed about her exam grade, how can i cheer her up
    my teenager never talks to me
    my friend is mad at me, how do i say sorry
    my husband doesn't notice me anymore
    i can't take his snoring anymore
    can't live with my roommate, she never cleans
    living with my parents is hard
    should i live in london or berlin
    i want to end my contract early
    should i end things with my boyfriend
    end of the month and i'm broke
    is this the end for us
    i'm jumping into a new career
    jumped off the diving board today, so proud
    took a leap of faith and moved abroad
    my medicine makes me sleepy
    forgot to take my vitamins
    haiz work so sian today
    sian ah, exam next week
    wah today damn tired, want to sleep early
    my boss damn jialat one
    aunty 70 already but still go dancing
    i'm so tired after work
    work is killing me
    i'm dying to know my future
    my grandma passed away last week and i miss her
    my dog died yesterday
    i want to lose weight, will my diet work
    i'm so hungry i could die
    this game is killing me lol
    will i get a promotion
    i broke up with my boyfriend
    i'm sad today
    i feel lonely
    i'm stressed about exams
    i don't want to go to work tomorrow
    i don't want to go to school tomorrow
    i want to quit
    i'm sick of my boss
    i'm sick and my throat hurts
    my back hurts
    i burned my hand on the oven
    i fell off my bike
    can my late father hear me
    i want to talk to my dead grandmother
    i dreamt about death
    i dreamt my teeth fell out
    should i leave my husband
    should i move to another city
    i miss home
    goodnight, talk tomorrow
    bye for today
    thank you, that helped
    i don't know what to do with my life
    i need a change in my life
    what is my purpose
    why does he ignore me
    no one texted me on my birthday
    i want to delete instagram
    i can't stop thinking about him
    i can't stop eating
    i'm so embarrassed i could die
    my crush looked at me and i died
    i'm dead lol
    this song is to die for
    i want to kill my brother, he ate my pizza
    my plants are dying
    my car died this morning
    my phone is about to die
    is today a good day to travel
    will i have kids
    am i going to be rich
    my mum is ill, will she recover
    i had an operation last month, when will i feel better
    my baby won't stop crying
    i'm pregnant and tired
    being a mum is exhausting
    i lost my wallet
    i lost money on stocks
    i have debts, when will things get better
    my friend lied to me
    my friend is moving away, i'll miss her
    i want to say goodbye to my old life and start fresh
    i need a break from everything
    i need a holiday
    i'm exhausted but happy
    i give up on dating
    i give up, what's the answer
    today was hell at work
    i feel old
    i'm turning 40, is my life half over lol
    which stone protects me
    what should i wear to a funeral
    how do i comfort a friend whose father died
    i saw a ghost
    this is my last text before i board
    last time i saw him was at the gym
    consider this my thank you
    just saying hi before i go to work
    bye! forever grateful for the tips
    my final exam is on monday
    i wrote my essay last night
    kissed my kids goodnight while they slept
    i said hello to everyone at the party
    tell my fortune
    tell my dad i'm late for dinner
    tell me about my kids' future
    remind my sister to call me
    look after my plants while i'm away
    when i'm back, let's have coffee
    take care of my cat when i'm on holiday
    when i'm rich they'll finally listen
    once i'm home you can call me
    god, this cake is good
    lord, what a day
    i want to go home to my bed
    why hasn't he called me yet
    is it time for lunch yet
    let it be friday
    i'm ready to meet someone
    take me with you to paris
    i should have been a dancer
    it should have been me who got the job
    i wish i hadn't texted him
    i wish the movie had finished earlier
    i wish they hadn't cancelled the show
    my parents want me to have kids
    i was born in may
    what was i born to do
    tell me i can let go of my ex
    give me a hint
    i just want to be allowed to sleep in
    why do we keep fighting, my husband and i
    what are we still fighting about
    i don't want to fight with him anymore
    i can't go on holiday this year
    can't do mornings
    maths is too hard for me
    i don't want this job
    someone else can have my shift
    no one loves pizza more than me
    he would cry for his mum
    no one even noticed my new glasses
    the office is quieter without him
    my kids deserve a nice holiday
    my husband could be a chef
    my books take up space
    this meeting was a waste of time
    i should remove my makeup
    i cut my nails
    i cut vegetables for the soup
    i cut out dairy
    i sliced the bread too thick
    music calms me down
    there are fresh flowers on my desk
    my arm is full of shopping bags
    the scar on my knee is from a bike
    i burn candles to relax
    i put on sunscreen
    i hit my head on the shelf by accident
    my cat scratches the sofa
    i bruise easily, do i need iron
    i punch in at nine
    i don't eat meat
    i want to treat myself tonight
    i feel like dancing
    i have an urge to shop
    i ate chocolate again, broke my diet
    i'm thinking about a tattoo
    i want to take a nap
    looking at flats and thinking about moving
    i have a coffee in my hand
    i'm standing in the queue
    i'm on the bus right now
    i love looking at the stars from my balcony
    i want to take the train to rome
    driving on the motorway makes me nervous
    walking by the water calms me
    i want to learn to swim
    i don't trust him
    don't leave me on read
    i'm afraid i'll fail
    i'm scared of what he might say
    i might do something fun this weekend
    i'm going to do something good for myself
    i won't be at work tomorrow
    i won't be here next week, i'm on leave
    i'll be married by 30 hopefully
    what will i look like when i get old
    i have no plans after work, suggest something
    i see myself as a teacher in the future
    my holiday ends this week
    i picked a date for the wedding
    i made up my mind, i'm taking the job
    i've decided to go to the party
    finally at peace with my ex
    i'm relieved the exam is over
    my cv is written and my letters are sent
    i wrote a letter to my grandma
    i planned my own wedding
    i picked the songs for our wedding
    who would come to my party
    don't cry over spilled milk
    put my desk next to the window
    i want to lie in the sun
    a week in bed sounds nice
    a holiday would be a relief
    i'm looking forward to the weekend
    i'm waiting for my results
    i flirt with my neighbour
    i envy her hair
    tourists have it easy
    i belong with him
    i want to be with my husband for christmas
    i want to join a choir
    i'm coming to visit you soon, dad
    see you soon, grandma
    i want to meet my baby niece
    see you all on friday
    i don't care what he thinks anymore
    i don't care if it rains
    i look both ways and cross the road
    i stopped my newspaper subscription
    quitting sugar
    i resign from my job on monday
    i want to delete his number
    how do i unsubscribe from this newsletter
    press the button on the remote
    my lunch break ends here
    time to close the shop
    the curtain in my room is red
    being late is stressful
    cleaning is a chore
    i woke up at noon
    another day at the office
    still single, unfortunately
    still here at the airport, flight delayed
    my friend is pregnant
    my friend said she won't be at school next week
    my friend gave me her old phone
    my friend posted a holiday photo
    my friend cuts hair, should i let her do mine
    my son talks about dinosaurs
    my son has a rash on his arms
    my daughter hides my keys
    my daughter wrote that she wants a pony
    my wife says we'd be better off in the suburbs
    my husband says he's working late
    my husband hid a present
    my dad says he has nothing to wear
    my mum says she's ready to retire
    my grandpa refuses to use a phone
    my girlfriend loves cats
    my ex says he'll change
    my brother sent me a strange meme
    my classmate says he likes me
    my colleague said he's going to resign
    someone online says my sign is unlucky
    is death in the cards always a bad omen
    mourning my aunt, she was so kind
    we scattered grandpa's ashes on sunday
    the funeral was beautiful
    i read a book about near death experiences
    can't see the stage from here, what a bad seat
    my heart is so heavy after the goodbye at the airport
    how high is the mortgage for my sign lol
    my mind is already on holiday
    do you think my cat understands me
    mum deserves a spa day
    i think i'll finally do the dishes after exams
    what's the quickest way to get over a crush
    i'm surprised i made it to the finals
    i lie in bed and scroll for hours, bad habit
    i'm 81 and my granddaughter taught me to use this app
    my knees hurt when it rains, am i getting old
    got my exam results today, not great
    the bank said yes to our loan!
    haven't told my wife about the surprise trip
    since i got back from holiday i can't sleep
    my baby is 6 weeks old and smiles already
    i don't feel love for my fiance, should i cancel
    whenever he ignores me i eat ice cream
    he found someone new, how do i move on
    can't live in a city without trees
    if this reading is bad i'm blaming mercury
    did the cards just tell me to break up
    is fate telling me to leave my job
    is fame in my birth chart
    i'm a leo and i want to dance, any advice
    i'm so done with winter
    over it. over him. next!
    this haircut ain't for me
    imma scream if i fail maths
    not gonna be around this weekend, camping
    i've been off coffee for a year but today it's so hard
    my nose itches, does it mean money
    new year new me
    my skin is dry, which moon phase for a facial
    i keep a jar of coins under my bed for luck
    i won't let myself buy shoes until payday
    he hugged me for the first time today!
    my best friend isn't answering, is she mad at me
    my nephew told his teacher that he wants to be a pirate
    my sister has been in the bathroom for an hour with her makeup
    my dad keeps cleaning his car
    how do i talk to my son about girls
    my roommate is acting weird again, does she like me
    i think my husband is planning a surprise
    she's 14 and says she hates maths, i'm her mum, what do i do
    i feel like a guest in my mother in law's house
    yoga wasn't a good fit for me
    sorry i was late
    could you do me a favour and pull another card
    one more mouth to feed, we adopted a dog
    read about my sign in the news
    i need a horoscope for next year
    cancel my gym membership or not
    what should i do about my dentist appointment
    i left the keys under the mat for my sister
    paid the rent, fed the fish, going on holiday
    donate my clothes or sell them
    hope the hotel has wifi
    nana is calling me for dinner
    i want to hold my daughter's hand on her first day of school
    every song on the radio sounds the same
    i'm not strong enough to open this jar
    i don't have the energy to go out tonight
    hungry. sleepy. ready for the weekend.
    i wish i could swap places with my boss
    is the dark side of the moon important in astrology
    my aunt died and left me her ring, may i wear it
    we buried our cat in the garden yesterday, my son is so sad
    my grandpa is dying and i want to be there for him
    how do i cope with losing my father
    death row records is my favourite label
    my gran's funeral is on friday, what should i say in the speech
    the doctor says i have to take pills for my blood pressure
    i'm afraid i'll never find love
    my life is a mess since the divorce but i'll manage
    feeling hopeless about dating
    i can't do this job anymore
    my diet is torture
    walk until my leg pain la today
    exam so hard, confirm fail liao
    my ah boy dun wan to study, how
    so paiseh, call wrong name
    aiyo the lift spoil again, my legs cannot tahan
    i need a winter coat this year, it's freezing
    should i buy a calendar for next year
    what should i get him for his birthday
    i won't need the car tomorrow
    i can't find my phone
    cancel my gym subscription
    next year will be better
    next birthday i turn 30
    no more mondays, it's holiday
    no more coffee after five
    this will be our first christmas together
    last summer was the best
    i've chosen the dress
    the date is set, june 4th
    it's all planned, she has no idea about the party
    i know how i'm going to ask her
    i know when and where we'll marry
    after my exams i'm going to ibiza
    after the holidays i start a new job
    waiting until my birthday to open it
    waiting till my dog falls asleep
    when my mother visits i'll cook
    once the kids are in bed i can finally read
    i only stay at this job for the money
    nothing keeps me from eating this cake
    what's keeping him so long
    i have one foot out the door at my job
    i slept like a baby
    time for bed
    i woke up from a nap with a sore neck
    a nap sounds good
    peace and quiet at last
    rest in peace grandpa
    rip my phone
    my name is anna
    i was on the news once
    statistics is my worst subject
    my mates from school are all married
    my uncle was in the army
    the war film made me cry
    why did he choose her and not me
    take me dancing
    i want to go where it's warm
    i want to go wherever you suggest
    my husband is waiting for me in the car
    i hear my neighbour singing
    how much is my ring worth
    my family would love him
    should i get travel insurance
    they'd be rich if they sold it
    my wife would be a great teacher
    my kids would love a pool
    could you do everyone a favour and pick a song
    thanks for the favour
    the world is beautiful today
    one less thing to worry about
    my printer is the problem
    how do i get rid of ants
    i got rid of my old couch
    i look good in that picture
    i bought extra milk
    the piano takes up space
    some fresh air helps
    i deserve a raise
    i deserve a better boyfriend
    people like me love winter
    put the kettle on
    please someone explain this card
    is there an off switch for this lamp
    turn off the lights please
    black or white dress
    it's dark and quiet in the village
    my mum is calling me
    the water looks so nice, let's swim
    the kitchen window is broken
    i live in a high building
    i love old bridges
    every time i see him i blush
    every time i drive i get lost
    i drive too fast, got a ticket
    i drink too much coffee
    i take risks with my money, is that my sign
    i take vitamin d every morning
    i'm looking at the menu
    i'm saving up for a car
    i'm holding my niece
    the soup is ready
    the essay is written
    i left my keys on the kitchen table
    i'm writing my cv now
    i keep rewriting this email
    my note says buy eggs
    to whoever stole my lunch, shame
    sorry you have to wait
    i don't want my kids to have phones
    i left money for the cleaner
    i paid off my student loan!
    i put my books in order
    i cleaned my room and found my ring
    i deleted facebook
    i gave my dog a bath
    i gave my sister a necklace
    i sold my bike
    keep the receipt
    you can have my ticket, i'm sick
    you can have my seat
    remember me? we talked yesterday
    don't forget my coffee
    don't be mad at me, i was late
    did you hear the news about the royal wedding
    you'll understand when you have kids
    it's nobody's fault, it rained
    mum said it's not my fault
    you did everything right
    i love you all, good night
    i can't stay long, i have a meeting
    we can't stay here, the hotel is full
    i tried to call
    i tried so hard to like sushi
    hold on, the door
    i can't hold on to money
    he let go of my hand, what does it mean
    thank you for everything, see you tomorrow
    thanks for listening, i'm going to bed
    you're the first person i'm telling, i'm pregnant
    nobody knows i'm about to propose
    i'll reply later
    if i don't answer, i'm in the shower
    if i'm not online tomorrow, i'm on the plane
    if something happens at work, call me
    if i don't make it to the shop, order pizza
    if i don't wake up on time, call me
    if it rains tonight that's fine by me
    if the cards say no, i'll stay single
    if he says no, i'll ask someone else
    if she leaves the company, i'll get her office
    he left his jacket here
    she left early
    they left me a nice tip
    without him the party is boring
    without glasses i see nothing
    i blocked my ex and feel great
    i quit smoking
    thirteen and already taller than me
    i'm fourteen and like a boy in my class
    sixteen tomorrow!
    i'm only 12, can i use this
    i'm 19 and don't know what to study
    i'm 45 and starting over, exciting
    i'm 70 and in love again
    my grandma is 90 and plays cards
    he's an old man with a funny hat
    my body hurts after yoga
    my cold is finally gone
    the treatment at the spa was lovely
    i'd rather walk
    i'd rather have tea than coffee
    i'd rather be alone than with him
    i'd rather be poor than work there
    i'm numb from the dentist
    chocolate is the only thing that helps
    music makes the noise stop
    i feel better after a walk
    i need a haircut
    i want chips so bad right now
    trying not to text him tonight
    day 1 without sugar
    day one at the new job
    i was good for months and then ate a whole cake
    my legs are covered in bites
    there are lines on my palm, read them
    i wear bracelets for luck
    my mum saw my boyfriend
    my mum found my phone
    i spilled wine on my sheets
    dad saw my grades and shouted
    the school nurse gave me an ice pack
    my girlfriend saw the bill and cried
    my girlfriend bakes when she's stressed
    my girlfriend is angry, how do i help
    my boyfriend burned the toast
    my boyfriend plays drums until midnight
    i caught my daughter sneaking out
    i found a spider on my son
    i found sweets in my daughter's room
    i found a love letter in my husband's desk
    my friend left her bag and i can't reach her
    my friend's phone is off, she's on a plane
    my friend isn't answering, probably asleep
    my friend posted that she's done with dating
    my friend took my charger
    my friend jokes about my cooking
    my friend says he'd be better off single
    my friend wants to move in, what do i say to him
    someone i love is far away
    someone i love doesn't like my dog
    my brother's in a band
    my brother survived his first day at work lol
    my sister tried sushi
    my sister wants to be a vet
    my mum took too many photos
    my mum doesn't want to get a new phone
    my dad lost his glasses again
    my dad says he wants to go fishing
    my husband came back from work with flowers
    my husband says goodnight too early
    my wife gave birth, it's a girl!
    my wife says the baby looks like me
    my student drew a picture of a horse
    my student says she won't be here on friday
    my colleague gave me his plants because he moved
    how do i know if someone likes me
    what do i say to someone who lost their mum
    thinking about moving
    i moved last year
    i took too many classes
    i did it. i passed
    is it wrong to want two boyfriends
    is it bad that i still like him
    is it normal to talk to plants
    does everyone get nervous before weddings
    does anyone else love rain
    why do i want what i can't have
    why do i feel cold
    i feel like pizza
    i feel like i don't belong in this office
    i feel like crying at weddings
    i feel sick after that curry
    i feel safe with him
    i feel old in this club
    i'm nobody's maid
    i'm tierd, long day
    i dont wanna go to wrok
    i dotn like him anymore
    i wnat a coffee
    i cant find it anymroe
    i hate my hair so much today
    the dentist scared me
    mourning is hard but my friends help
    my aunt's funeral was yesterday, i'm sad but okay
    my cat is very ill, the vet wants to put her down
    we had to put our dog down, i miss him
    i feel guilty for not visiting grandma before she died
    will i see my grandma again some day
    how did people die in the black plague
    the murder case in this show is so good
    i'm reading about ghosts
    what does dying in a dream mean
    what star sign is death
    what if i never find love
    i don't think i'll be there for graduation, i'll be in japan
    been thinking of ways to decorate my room
    my insides hurt from laughing
    hey, it was nice meeting you today
    i told my boss i'm leaving, new job!
    i look at my kids and think they grow so fast
    last night i sat in the car and sang
    i want mum to stop worrying about my grades
    nothing you say will change my mind, pineapple belongs on pizza
    i'm 16 and want to be a pilot
    my dad will kill me if he sees this tattoo lol
    is anyone awake? i can't sleep
    my gums are bleeding when i brush
    i did it again, bought another bag
    i love myself a little more each day
    how many people come to an average wedding
    doctor gave me antibiotics
    i miss my wife, she's back on tuesday
    can't afford rent in this city
    they call me 20 times a day to sell insurance
    i let my team down at football yesterday
    my son laughs when i hold him
    my girlfriend dumped me, should i fight for her
    he was the first one who loved me, should i call him
    oracle, when is my lucky day? can it be today
    does karma punish cheaters
    what happens after marriage
    i'm afraid of what comes after death
    am i a burden if i ask for help moving
    my kids think i'm lazy on sundays
    i cancelled all my plans for summer because of the new baby
    my best friend keeps asking which shoes are better
    my boy sits on the sofa all day and plays
    my aunt prays each night for my exam
    a kid in my scout group lost a tooth
    my father is tired since the operation but getting better
    i can't remember the last time i had a day off
    wanna escape the office
    dying to meet you
    brb shower
    i'm really not ok with his ex texting him
    life's good tbh
    what do i have to pay for delivery
    nobody even likes raisins, why do they exist
    i sleep all day on weekends
    i had covid last month, still coughing
    i want to donate blood
    my horoscope says get out more
    haiya walking so tiring, take grab la
    house hunting with my wife, which area good
    girl say break up then i don't know what to do
    my father win money, he say he want to buy car
    cannot lah, tonight i got dinner
    feel so useless at cooking
    my friend's brother passed away, what can i bring them
    grandpa's death anniversary is tomorrow, we cook his favourite
    is it bad luck to wear black
    i'm exhausted, wedding planning is a second job
    haven't lost any weight on this diet
    stress at work makes my neck hurt
    i can't go on a date with no clothes like this
    i'm going to see my wife again soon, her flight lands at six
    i'll be with my baby sister this weekend
    my aunt prays before dinner
    my uncle is waiting for the bus
    my gran forgot her glasses
    my friend asked how to cook rice
    my friend asked me to take care of her cat
    i was in a meeting forever
    brb getting coffee
    brb door
    what comes after the lovers card
    how do i get to the station faster
    the weather has to be better than this
    i'd like to order now please
    i want to cross the street
    i'm ready to order
    i want to leave my job
    i don't want this dress
    my feet are tired
    my dog wants to go home
    there's a hole in my sock
    i'm drowning in emails
    the boat was sinking in the movie
    we rescued a puppy
    i saw an ambulance today
    don't try to stop me, i'm eating the last slice
    you can't talk me out of this haircut
    nothing can stop me, i got promoted
    too late to call him
    it's too late for coffee
    no one can cook like mum
    i gave up on finding parking
    i gave up meat
    i gave up, what's the answer to the riddle
    our team won
    the red team won tonight
    the voices in this choir are great
    the voice on the phone was my boss
    my horoscope says do it
    intrusive neighbours, what to do
    dark chocolate again
    the dark circles are back
    thoughts on my outfit?
    he's on my mind all day
    i think about him when i brush my teeth
    i daydream about my crush
    i daydream about winning the lottery
    i had a dream i could fly and it was beautiful
    i was happy in the dream where we kissed
    i woke up laughing
    i cried because the cake didn't work
    i survived the monday meeting
    i tried to bake last week
    i tried it before and hated it
    second interview soon!
    i'm back from the hospital, it was only a sprain
    they let me out of work early
    i lied to my boss, i wasn't sick
    i lied to my mum about my grades
    my boss doesn't know i have a plan b
    nobody knows i can sing
    i smile all day since he texted
    just killing time until the train comes
    just waiting for it to be over, this meeting
    counting the days until my holiday
    one more week of this project, then no more
    one last week and i'm done with exams
    one more night like this and i'll buy earplugs
    one more fight with my boyfriend and i'm leaving him
    if i have to go back to school i need new shoes
    i'm too scared to ride the rollercoaster
    i don't have the guts to ask for a raise
    i wish i had the courage to talk to him
    i wish somebody would cook for me
    i wish i could just fly to rome
    i wish i could stop eating chips
    i wish i was on a beach
    i wish i was rich
    i wish i was good at maths
    i wish it was me on that stage
    i was jealous of the bride
    standing at the bus stop in the rain
    i go to the gym every day
    dad please come and get me from school
    mum come take me to the mall
    granny open the door, it's me
    my date is waiting for me, i'm going tonight
    school is a prison lol
    this traffic is a punishment
    running isn't for everyone and it isn't for me
    my vase has no value
    this contract is worthless
    i took out the garbage
    my laptop is broken beyond repair
    i'm tired of being the funny friend
    i'm ruining my diet
    my spelling mistake was embarrassing
    i should be asleep
    i should have left years ago
    would it matter if i wore white
    would anyone care if i left early from the party
    would you miss me if i moved to canada
    does anybody care about grammar
    who cares what she thinks
    whatever, i'll be late
    haha i wanna dance
    lmao i want that cat
    jk i love you
    serious question, tea or coffee
    why wait
    why stay up late
    why bother with makeup
    why am i even in this group chat
    why did god make mosquitoes
    why was i born in winter
    what is the point of this card
    what's the point of ironing
    what's the use of a horoscope
    no use complaining la
    work for what, go holiday
    better eat first la
    eat already then no need cook
    sleep liao then no headache
    sian until want to resign
    i really want to go home already
    lift spoil, walk down already
    cannot tahan the heat already
    my mother ask me to buy egg
    they all ask me when get married
    my gums hurt
    my nose bleeds when it's hot
    they call me every day about the survey
    i bought another bag, oops
    when was my last day off
    we'll be in japan in april
    some people hate raisins
    my graduation is in june
    legs cannot walk after hiking
    uncle ask where is the hawker centre
    i feel so alone in this new city
    maybe i'll finally have peace when the kids are at school
    honestly what am i even paying him for
    idk man i just dont wanna do homework
    my whole body is tired after pilates
    tmrw i'm not in the office, please email me
    if reincarnation is real i was a cat
    am i a bad mom if i give them frozen pizza
    the baby fell asleep, finally
    i served dinner at eight
    the guys i went to school with are all dads now
    my knees hurt on stairs, any stone for that
    we are buying a house, is the number 4 unlucky
    i owe my friend an apology
    she said no, should i ask again next month
    my ex is engaged now, i feel weird about it
    got my results, i passed!
    cooking is the only thing i'm good at
    relapsed and ordered takeaway last night
    people at school say i look like a singer
    can't stop thinking about that dress
    i want to eat everything on the menu
    i'm writing this from the beach
    told everyone i'm moving abroad, they're so happy for me
    i packed my things in boxes for the move
    would you be sad if it rained on your wedding
    do you think rich people are happier
    do you think he forgives me
    the stars say new beginnings, is that a job
    pick a card for how my week will go
    no card about love today, only work please
    everything's expensive now
    the dog is screaming at the vacuum
    my friend has been selling his stuff because he's moving
    my daughter searched for kittens on my phone
    my dad told me where the spare key is
    my bestie says she's fine but i think she's mad
    my son is being bullied, which school is better
    my coworker said he thinks i'm cute
    i'm worried my sister will marry that guy
    my mum says she can't cook without grandma's pot
    goodnight, sleep well
    farewell party on friday, what do i wear
    sorry for the typo
    this is it, the last exam
    i'm at the end of the queue
    i'm gonna do it, i'm gonna ask her out
    i hope tonight is fun
    hoping to sleep well
    wanna dye my hair pink
    the death of my grandfather changed our family
    nothing fits me anymore
    i am tired of fighting with my sister
    i'd give anything for a massage
    moving house is torture
    everyday work eat sleep, when can i go holiday
    i no mood to cook already
    my husband scold the kids, i don't like
    boss so naggy, i think i change job lah
    am i going to die alone? everyone around me is married
    my grandma says she's ready for her cruise
    i felt dead after that workout
    i miss my late mother's cooking
    she passed away peacefully last night, please pray for her
    work has drained me, i need a spa
    my therapist says i'm doing great
    if there's reincarnation i was a dog
    let me start over, wrong card
    my diagnosis is a cold
    it's only the flu, thank god
    my daughter looked up how to draw a horse
    my son googled dinosaurs
    i found candy in my son's pocket
    my coworker talks about cars all day
    my friend thinks about going vegan
    good night everyone, great party
    sleep well everyone
    it's been an honour to be your bridesmaid
    over and out, battery low
    this is it, my new flat
    this is where i grew up
    this is where i work
    end of the line, everyone off the bus
    i'm at the end of the book
    last stop, where do i get off
    signing off for lunch
    logging off for today
    see you never, monday
    you won't believe who texted me
    you'll never guess what happened
    i won't bother you again after this question
    the sale ends tonight
    the concert ends at ten
    tonight i'll finally see her
    soon i'll be free for lunch
    soon i'll be on a plane to spain
    soon it will be spring
    it doesn't matter which colour
    don't bother cooking, i ordered
    don't waste your time on that film
    save your receipt
    no point in cooking for one
    no point in saving for a house at these prices
    no point studying on a saturday night
    no point eating before the buffet
    haven't eaten since breakfast, what's for dinner
    haven't slept well because of the heat
    haven't left the house because of the snow
    i don't smoke, i don't drink, i'm boring
    everything is on sale
    everything is so green in spring
    everything is ready for the party
    i'm empty handed, what do i bring
    i'm so full
    this tooth is rotten, dentist tomorrow
    my family is loud
    i can't live with that wallpaper
    i can't live without my phone
    i can't live without chocolate
    i can't live with my mother in law
    everyone hates mondays
    i hate myself for eating that last slice lol
    i hate being late
    i feel dirty after gardening
    since the divorce i travel a lot
    since the baby came we don't sleep much
    since the accident i take the bus
    since i lost my job i've been baking
    since i retired i paint
    since she moved out the house is quiet
    the holidays make me gain weight
    christmas alone this year, any ideas
    nobody came to my yard sale
    nobody called about the sofa
    nobody told me it was casual friday
    i could eat a horse
    i could sleep for a week after this project
    i could watch him cook all day
    if i moved would my ex care
    if i win the lottery i'll buy a boat
    if only i was taller
    if only it was friday
    if only he would text
    i hope it snows
    i hope the plane is on time
    i hope i get the job
    i hope my parents like him
    i hope this is my lucky year
    i hope tomorrow is sunny
    i pray every night for my family
    i ask the cards every day
    i begged her to stay for dinner
    i'm gonna do it, i'm buying the boots
    i'm gonna do it, i'll sing at karaoke
    i'm gonna quit and travel
    im boutta order pizza
    might just nap tbh
    might as well stay for dessert
    finna eat
    lowkey love him
    highkey hungry rn
    no cap this card was right
    am i going to be alone forever
    will i die alone with my cats lol
    everyone around me is getting married
    nothing fits in my suitcase
    nothing beats mum's soup
    baking is the only thing i'm good at
    sundays are the only day i rest
    pick a card for my date
    pick a card for my exam
    how will my week go
    i ordered takeaway again
    my workout killed me lol
    i was dead tired after the wedding
    the dentist was torture
    the wait is killing me
    my new shoes are killing me
    the humidity is killing my hair
    my boss will kill me if i'm late
    my mum will kill me if she sees this mess
    i'd kill for a coffee
    i'd kill for her hair
    over my dead body will he wear that
    drop dead gorgeous dress
    dead or alive is a great song
    i nearly died when he walked in
    i almost died of embarrassment
    i died when i saw the price
    i'm dying over here, this is hilarious
    i'm dying to go to japan
    to die for, that cake
    we're dying to meet the baby
    he's dead wrong
    dead end street, is the house bad feng shui
    my car battery is dead again
    the chat is so dead today
    killer heels
    time flies, i'm 40
    life is short, eat the cake
    life is hard but i have my friends
    life is good today
    life's a beach lol
    my life has changed since i met him
    my life is a soap opera
    is my life going to get better this year
    will my life change in october
    what does my life line say
    tell me about my past life
    tell me about my love life
    i need a new life plan
    i want a simple life in the country
    i want to live with him
    i don't want to live in this flat anymore
    i don't want to live with my ex
    i don't want to live far from my mum
    i want to live to 100
    i love living here
    hi, it's 3am and i can't sleep because i have an interview tomorrow and i'm so nervous. i've been thinking about what to wear and what to say. can you tell me if it will go well
    so i lost my job in march but last week i got two offers, one in london and one near my parents. my wife wants to stay here because of her sister. which one should i take
    my baby is four months old and everyone says enjoy it. i do, but i'm so tired that i put my phone in the fridge yesterday. when will she sleep through the night
    i am 74 years old, my husband died in october and my children live far away. i would like to know if a small dog would be good company for me
    my daughter (15) has changed so much this year. she has a boyfriend now and only talks about him. should i be worried
    my grandmother passed away last spring and i inherited her tarot cards. i feel her near me when i use them. is it okay to use cards of someone who died
    can you do a reading about my job
    will my ex come to the wedding
    what do the planets say about my love life in may
    my teacher says i have potential, should i study art
    my parents fight about money a lot, it stresses me out
    i keep apologising to everyone, how do i stop being such a people pleaser
    got a new razor, my beard looks great
    i hurt my toe, nothing serious
    i'm on day 10 of my diet and i dream of bread
    lost 2 kilos but i'm always hungry
    trying to stay calm before my exam
    i'm not gonna make it to the party, am i
    can't take another day of this heat
    what's the fastest way to get over someone
    drew the Death card for my new relationship, help
    the Death card came up three times this week, what does it want to tell me
    is Death a yes or a no
    death, the tower and the ten of swords, wow what a spread
    dying to know who she's dating
    dying to hear my reading
    i'm dead tired after the night shift
    so tired i put salt in my coffee
    i'm tired of being the only one who cleans
    tired eyes, too much screen
    my dead grandfather visited me in a dream and smiled
    grandpa died on my birthday, is my birthday cursed
    i light a candle for my mum every year
    my brother passed when we were kids, i still talk to him sometimes
    does my aunt in heaven know i had a baby
    work is too much, my boss gives me three jobs
    i cried at work today because my boss shouted at me
    i hate my job but it pays well
    should i quit without another job
    our company is letting people go, will i be one of them
    i've had enough of my colleagues' gossip
    i don't want to see anyone today, just my couch
    i want to be alone tonight, is that bad
    i want to vanish when my dad starts dancing
    i wish i could disappear from this group chat
    everyone left the party early
    my brother hasn't come out of his room because of a new game
    my friend sent me a long text thanking me for the party
    my mum keeps saying i should marry soon
    hubby wishes he'd bought the other car
    what's a good gift for a friend who lost her dad
    i'm okay with being single, more than okay
    there's nothing in the fridge
    everyday also eat the same thing, sian
    no one jio me for supper, sad
    my brain very tired already, need bubble tea
    so tired of OT sia
    exam fail, must retake, how to tell parents
    i have not been happy at this company for years
    please pray for my exam, i am leaving for school now
    should i end it with him or give him another chance
    it's 3am and i can't sleep, too much coffee
    it's 4 in the morning and the baby is awake again
    i don't know why i'm writing this, i'm just bored
    i never told anyone but i like my best friend
    i can't sleep because of the interview tomorrow, what do i say
    hi, i'm nervous about tomorrow, can you tell me if it goes well
    my husband died two years ago and i met someone new, is it too soon
    my husband died in spring, should i sell the house
    my wife passed away last year, my kids want me to travel
    my children live far away, should i get a cat for company
    i'm a widow and i'd like to learn to dance
    my mum is in heaven, does she know i got married
    my aunt in heaven would have loved this dress
    my brother died young, i visit his grave at easter
    my sister died years ago and i still buy her flowers
    i lit a candle for dad tonight
    i light a candle for my grandma on sundays
    my late father loved this song
    my grandfather's ghost sits in his old chair, says my mum
    i talk to my late husband when i cook
    i dreamt of my dead aunt, she gave me bread
    i inherited my grandma's ring, does it bring luck
    we're cleaning out grandpa's flat, it's sad
    the funeral is on monday, what flowers should i bring
    my friend's dad died, what do i write in the card
    my parents fight all the time, how do i stay out of it
    my parents fight about money
    my parents are getting divorced, where will i live
    i say sorry too often
    i keep saying yes to everyone, how do i learn to say no
    i stubbed my toe, ouch
    i fell but it's nothing serious
    i sprained my ankle, nothing bad
    i have a small cut from the paper, nothing serious
    i'm tired of cleaning alone
    i'm the only one who cooks at home
    i'm tired of being nice to him
    i don't want to see anyone this weekend, just netflix
    i don't want to talk to anyone today, i'm grumpy
    i want to be left alone with my book
    i want to hide when my dad dances
    i wish i could leave this group chat
    my daughter has a boyfriend and i'm worried
    my daughter changed a lot, she dyed her hair green
    my son is 15 and never leaves his room because of games
    my brother gave me his old playstation
    my friend thanked me for the party
    last day of school!
    last day of work before the holidays
    my last day at this company is friday
    what's my lucky day this week
    the water isn't deep here
    deep conversations with you are fun
    i bought razors for my dad
    my beard needs a trim
    will i make it on time
    not sure i'll make it to the party
    bye bye summer
    so long, see you monday
    nobody needs three cars
    who needs sleep lol
    my grandma is old but so funny
    he shot a goal today
    my cousin hangs out with us
    he hung the picture crooked
    pray for my driving test
    it's my turn to cook
    it's my turn to pick the film
    bucket list: see japan
    where's the exit to the parking lot
    checked out of the hotel
    check out this dress
    taking the easy way, i ordered dinner
    the corpse in that show looked fake
    the grim reaper card looks scary
    halloween costume: grim reaper or witch
    my car for sale, any takers
    20 minutes of running is enough for me
    i've had enough cake
    too many years since i saw her
    hope tonight's date goes well
    i want to be a nurse
    i want to be famous
    i want to be here for the sunset
    i want to not be late for once
    pretend you're my grandma and give advice
    i use up my data too fast
    i eat too fast
    makes no difference to me, red or blue
    who needs a car in the city
    nobody waits for the green light here
    delete my search history, how
    read my diary? my sister did, i'm furious
    if i go first, will you follow me on the slide
    if i give up my seat will you hate me
    i promised i'd cook but i can't
    i lied when i said i liked the gift
    i burned my tongue again today
    my legs bruise easily
    i bite my nails when i panic
    i want to cut my hair right now
    i'm addicted to coffee
    ten days without sugar then i ate cake today
    i still have the receipt
    i'm scared of needles
    on balconies i grow tomatoes
    when i see a puppy i melt
    when i cross the street i look at my phone, bad habit
    i want to run a marathon
    i want to swim in the sea
    rat poison, is it safe with a dog at home
    holding a baby and scared to drop her
    my doctor says rest
    this meeting never ends
    anxiety before flights, any tips
    is a counsellor a good job for my sign
    no one believes i'm 40
    they think i'm my daughter's sister
    they'll believe me when i win
    he'll be sorry when he sees me in this dress
    he hit the ball again
    single mum, exhausted but proud
    i can't feed my sourdough starter this weekend
    my shop is busy, thank god
    lost five euros on a bet
    my thesis is killing me
    kicked out of the library for laughing
    rejected again, what's wrong with my cv
    he dumped me by text, what a coward
    he blocked me, what did i do
    my fiance is a virgo
    wait for me up there, i'm on the stairs
    see you soon mum, i'm at the station
    our farm has new goats
    my brother is a cop
    i'm a nurse, when will i get a day shift
    i'm a doctor and i love my job
    i'm a dad of twins
    i'm gay, will i meet a nice guy
    i'm adopted, will i find my birth mother
    i have two brothers
    my family is from ireland
    my mum is strict
    my dad is quiet
    i'm the middle child
    my whole body aches from the gym
    i have a headache
    my stomach hurts
    my eyes are tired from the screen
    i don't sleep enough
    my homework is piling up
    today was a bad day
    my heart feels empty since the breakup, when will i meet someone new
    what's for dinner
    what should i watch tonight
    it's raining tonight
    why did he change
    why do i cry so easily
    why do i always pick the wrong guys
    why are eggs so expensive
    my scar itches when it rains
    i sleep with two pillows
    i smoke too much, how do i stop
    my skin is dry
    honestly what's stopping him from calling me
    i look in the mirror and see my mother lol
    my head says save money, my heart says shoes
    i feel like i'm getting a cold
    mom i'm sorry i broke the vase
    my suitcase is heavy, what should i leave at home
    i don't want to live in a big city, is the country right for me
    i wonder how long it takes to learn piano
    thinking about how everyone will react when i announce the baby
    my kids are asleep and i'm watching trash tv
    breastfeeding at 4am and reading my horoscope
    my cousin is back from his tour with the navy, party time
    i'm too old for clubs
    my husband is on dialysis and i'm looking for a good diet plan for him
    the house is being painted on thursday
    i owe my mom 200 dollars, she'll kill me
    he moved on in a week, how do i stop caring
    my heart skipped when she smiled
    cut sugar again, day 3, hate this
    hiding christmas presents under the bed again
    i deserve a holiday
    scratched my new car last night
    i'm mad at myself for missing the sale
    please tell me about my brother's job chances
    left my umbrella in the drawer
    i hugged him today for the first time
    my cat hates the new sofa
    is this goodbye or will he come back
    ttyl, lunch
    i'm going to my grandpa's birthday now
    can a tarot reader see the name of my future husband
    please do a spread on my career
    was i kind in my last life
    sick of winter, ready for the beach
    fed up with everyone asking when i'll marry
    no one would help me carry the groceries
    everyone loves my new hair
    i don't see a way out of this group project
    my friend keeps saying soon it'll be summer and bought a bikini
    dad's been happy since he retired
    found my wife laughing at a meme
    my son eats only pasta when he's tired
    my girlfriend sent a pic of her new tattoo
    how do i convince my husband to get a dog
    i'm next in line at the bakery
    my computer has a glitch
    put my name on the guest list
    i wasn't invited to her birthday and it stings
    why do i have to be here at 7
    i didn't ask for extra cheese
    walking more tiring than running la
    i cannot already, laugh until stomach pain
    my husband say go holiday la, i think ok
    nobody want to eat with me one, i go alone
    so many meetings, boss chase report
    ah boy p5 already, so fast
    i'm tired all the time, is it my iron
    my late dog's birthday is today, i bought a candle
    what does Death reversed mean for health
    i'm dying to try that new diet, does it work
    everyone at work is leaving and i feel stuck
    i feel down on sundays
    wnt to leave dis party
    i want to b gone b4 da rush hour
    i can't liv w/o chocolate
    wut am i here 2 learn
    i'm pregnant n tird
    i wnt to liv with him
    my best freind moved away nd teh weekends r long
    i dun wanna go 2 wrok
    shud i move 2 another city
    sorry u have 2 wait
    wat do i hav 2 pay 4 delivery
    i wan 2 catch teh train
    wat does my lfe path say
    my freind thanked me 4 da party
    y dont i just call him
    i won't bother u agn after tihs question
    wud u miss me if i moved 2 canada
    my boss gave teh promotion 2 sum1 else
    i dont wanna b in this meeting
    dnt try 2 stop me, i'm eating da last slice
    wut shud i watch tonight
    y was i born in da year of da rat
    i dont exist 4 him
    i took da train 2 penang
    soon i'll b free 4 lunch
    is tihs year bettr than da last one
    cnt liv w/o my cat
    cant go on holiday dis year
    cant w this heat anymroe
    wud u be sad if it rained on ur wedding
    tierd of liveing wif my brother
    da world feels heavy dis week, wat do teh stars say
    i hav no idea wat 2 do wif my lyf
    wat does teh death card mean?
    u cnt talk me out of tihs haircut
    my famly wud love him
    wat shall i do wif my dog during teh move
    death, da lovers nd da star: what's the story here
    tierd of living w my parents
    i dnt wanna liv far from my mum
    is my lyf gonna get bettr tihs year
    dying 2 meet u
    wat lessons does lyf hav 4 me
    my children liv far away, shud i get a cat 4 company
    wut happens 2 us after death
    cant afford rent in tihs city
    bettr wihtout him?
    every birthday candle i wsh 4 teh same thing, a puppy
    i left money 4 da cleaner
    hope i dnt fail tmrw
    r da cards telling me 2 call him
    so long, c u monday
    i'm a widow n i'd like 2 learn 2 dance
    i hav 2 go now, bye
    i'm gonna do something good 4 myslf
    wat is the meaning of lfe according 2 teh vedas
    my lfe is abt 2 change
    will my next lfe b beter if i'm kind now
    wat r my strengths
    i'm so hungry i cud diee
    i will kil u if u tell him haha
    tierd of waiting 4 him 2 make a move
    i wanna liv by teh sea
    i wanna b left alone wif my book
    i cud kil 4 a burger rn
    will tihs year b good 4 my career?
    c u never, monday
    walao da laksa damn shiok, diee dye must try
    y do i always fall 4 teh wrong ppl
    wut shud i do wif my savings
    they r bettr off as friends
    i can't sleep cuz of da interview tmrw, wut do i say
    wsh sum1 wud just buy me dinner
    i hav 2 go
    i only stay at dis job 4 teh money
    my freind lied 2 me
    i wnt to liv 2 b a hundred
    sorry 4 da typo
    shud we stay together 4 da kids
    my father is tierd since da operation but getting bettr
    i've lost teh will 2 argue
    so cold i cud diee
    shud i forgive him 4 lying
    i don't know wat 2 do w my lyf
    i wanna c the sunrise from teh mountain
    teh death card scares me, shud i b worried?
    pls tell jamie it's his turn 2 do teh dishes
    i wan 2 b alone tonite, is taht bad
    is dis saturday okay 4 signing da lease?
    i'm 62 n retiring soon, wat shud i do w my time
    i cant take dis job anymroe
    thanks 4 teh favour
    i've decided 2 take teh job
    trying not 2 text him 2nite
    i've decided 2 go 2 da party
    i cnt wait 2 b gone from this office
    i cnt decide wut 2 cook
    will i liv a long lfe
    wut if i just didn't go 2 da wedding
    shud i jump at dis chance
    y is no1 texting me back
    burned da cookies agn
    dis song is 2 diee 4
    shud i go liv now
    my wife says we'd b beter off in teh suburbs
    i don't wanna go 2 work tmrw
    i'm scared 2 b alone after da breakup
    i shud hav been a dancer
    cnt sleep w/o pills
    take me w u to paris
    nobody asked me 2 teh dance
    cnt sleep, thinking abt money, wat do teh stars say
    i cnt forgive myslf 4 teh fight wif mum
    i'm looking forward 2 da weekend
    i dont wanna b here, teh lecture is so boring
    i still hav da receipt
    i wan 2 be here 4 da sunset
    teh voices in dis choir r great
    i can't wait 4 da weekend
    my frend wants 2 move in, what do i say 2 him
    cant stop thinking abt dat dress
    who shud i vote 4
    wihtout him teh party is boring
    liveing wif my parents is hard
    teh office is quieter wihtout him
    thank u, u made my day
    i wanna say goodbye 2 my old lyf and start fresh
    lyf is worth livin
    dis heatwave will kil me
    i wnt to leave tihs company
    next year will b beter
    can u c in the cards if i get teh job
    my legs hrt from running and i dnt wanna train anymor
    i don't wanna liv w him b4 marriage
    i tried 2 call u
    can u recommend a day 4 teh housewarming?
    i said hello 2 everyon at teh party
    it's hard 2 b the eldest
    do u thnk moving 2 japan is a good idea
    i'm dying 2 go 2 japan
    i dont c myslf working here till 30
    scared 2 death of da dentist
    teh dark circles r back
    dying 2 c da new season
    is it beter 2 leave or 2 stay with him
    i cnt go on tihs trip
    hungry. sleepy. ready 4 da weekend.
    done wif exams, wat now
    i wsh i cud just fly 2 rome
    i want to b alone tonite
    i dont care nymore wat he does
    do u thnk rich people r happier
    wat is my purpose in lfe
    i wnt to treat myslf 2nite
    i cant liv wif dat wallpaper
    i hav a plan 4 my career n i'm excited
    shud i go 2nite
    da weather has 2 b bettr than dis
    i'd rather diee than wear taht
    my grandpa is dying n i wnt to b there 4 him
    wat is my lyf path number
    i dont care wat he thinks nymore
    hitting teh gym is teh only way i cope w mondays
    i'd like 2 order now pls
    save me a seat at da liv 2nite
    shud i take out lyf insurance
    he wud cry 4 his mum
    i'd kil 4 a coffee
    i wnt to cross da street
    i'm tierd of waiting 4 him
    deep conversations wif u r fun
    is it true taht ppl born on da 4th diee young
    i dnt want to c anyone tihs weekend, just netflix
    tell me abt my past lyf
    who cud b my helper today?
    i don't wanna fight wif him nymore
    did you hear da news abt da royal wedding
    teh bills r paid, teh dog is with my sister, time for the beach
    i wanna take da train 2 rome
    i'll b wif my baby sister tihs weekend
    i wsh i cud sing
    i shud b asleep
    wut does the five of cups say abt my love lfe
    da red team won tonite
    i'm seventy-nine n learning 2 paint
    i'm writing tihs from teh beach
    i cnt live w/o my phone
    starving, wut shud i eat 4 dinner
    dun wanna be at dis wedding anymroe
    does evry1 get nervous b4 weddings
    if i dnt make it 2 teh shop, order pizza
    i cnt hold on 2 money
    i cant do tihs job nymore
    my frend thinks abt goin vegan
    i dnt want tihs dress
    i burned da rice agn
    wud it b beter if i left him
    i'm so embarrassed i cud diee
    i'm 81 nd my granddaughter taught me 2 use dis app
    nobdy came 2 my yard sale
    i hugged my kids, they're so big now
    i kissed my boyfriend for the first time
    took a photo with my dog
    i cooked their favourite dinner tonight
    i forgot all my passwords
    my bank details changed, what do i do
    i showed my husband how the dishwasher works
    i labelled the spice jars
    i'm next in the queue
    all my friends got married, i'm next
    there's a glitch in the app
    my computer has an error
    there's a bug in my salad
    cross milk off the list
    is this goodbye, or will he write again
    i guess this is a no
    so this is it, the famous cake
    i'm ready for summer
    i'm ready for the weekend
    there's only one way to the station
    the only way out of the car park is left
    all the shops are closed today
    one door closes and another opens, right
    it's so dark outside at five
    i'm losing the fight against my cat
    i'm losing at cards
    i picked the clothes for my date
    i laid out my outfit for tomorrow
    i deserve these shoes
    i earned this coffee
    my girlfriend sent me a picture of her lunch
    my boyfriend sent a photo of his car
    my wife is crying over onions
    my husband is in the garage with his bike
    my dad refuses the dentist, he says he's fine
    my mum has a cold and says she'll cook herself
    my son hits the drums all day
    my daughter bites her nails
    my brother bangs the door and says i'm annoying
    how do i convince my friend to come to the party
    how do i talk my dad out of this tie
    what can i tell a friend who wants to give up smoking
    he'll be sorry when i'm famous
    she'll regret it when she tastes the cake
    i'll remember this party forever
    walking is more tiring than cycling
    cooking is harder than baking
    texting sounds easier than calling
    being tall must be easier
    i can't go on saturday
    can't go out like this, my hair
    can't go, sorry
    i can't wait
    i can't find it
    i can't today
    i'm ok
    i'm really okay, thanks
    please help me choose a dress
    help me with my homework
    someone help me move the sofa
    help, what do i wear
    mum, i broke your vase, sorry
    why do i have to be there at eight
    why do i have to wear a tie
    was i a queen in my last life
    i was born on a sunday
    eat alone again today la, nobody free
    laugh until cry sia
    cannot already la so full
    i dont want to wake up for work tomorrow
    whats the use of this app
    no one noticed my new shoes
    i'm exhausted from shopping
    i just want to go to sleep, good night
    every day i wish it was friday
    buying this car was a mistake
    i feel like jumping for joy
    i cut my finger on a can
    i think about food more than anything
    please don't tell anyone but i'm pregnant
    would anyone come to my party if it rains
    i gave my best friend a necklace for her birthday
    thanks for everything, have a great day
    my girlfriend left for work and forgot her phone
    i'm 17 and i can't wait to be 18
    my husband is a soldier, will he be home for christmas
    i'm a new mom and always sleepy
    my aunt has cancer, the treatment is going well
    i'm drowning in laundry
    the kids are with their dad this weekend, i'm bored
    my grandmother keeps asking when i'll marry
    my friend posted her wedding on insta
    my son broke his arm at football
    my sister had surgery last year and feels great now
    my uncle has been lonely since my aunt died, how do i cheer him up
    does the death card mean a breakup
    will it be over soon? this winter is endless
    ask the cards if i should give up my flat
    when will my debts end
    i deserve happiness, right
    i hate mondays so much
    feeling bloated again
    i'm better off without my ex
    so i'm gonna travel soon and no one can stop me
    idc about football anymore
    i wanna sleep sm
    i want tacos fr fr
    dead lmao that meme
    how do i log out
    i'm writing invitations to everyone
    don't cry, it's only a film
    his last words to me were "see you later", will he come back
    i won't be single for much longer
    i'll be at the beach by tomorrow
    can't find a single matching sock
    running hurts my knees
    i feel bad about what i said to my mum
    my parents will be proud
    i can't stop crying, this movie is so sad
    the washing machine keeps spinning
    my phone is too broken to fix
    we had to put our sick dog to sleep yesterday
    i stopped caring what people think
    i drove to ikea and came back with nothing
    they call me shorty
    nobody understands my accent
    lost my keys and my patience
    i miss my husband so much, he's on a work trip
    i pray every night for good grades
    very tired already, go sleep first
    weather like that might as well stay home
    i really cannot take this humidity la
    my friend say he want to buy hdb, good time or not
    is it bad to be friends with a dead friend's husband
    i'm dying of thirst
    when someone dies do they visit in dreams
    i lost my dad, which crystal helps with grief
    work is stressing me out, i had a panic attack before a presentation
    i'm on a diet and i'd kill for a donut
    does my late grandpa approve of my fiance
    my boss is dead serious about overtime
    i think about him more than anything
    i think about my exam all the time
    i think about food all day
    i'm 17 and i want to move out
    i'm 18 and i don't know what to study
    i'm 16, am i too young for a boyfriend
    will the rain be over soon
    is winter over soon
    when is it over between him and her
    i deserve to be loved, right
    i deserve better than him
    i'm gonna move to spain and no one can stop me
    i'm gonna ask him out and nobody can stop me
    i won't be late again
    i won't be long, just getting milk
    i won't be at this company much longer
    my dead friend's mum still sends me christmas cards
    my friend's husband died and i want to help her
    is it okay to date a widow
    is it okay to laugh at a funeral
    i laughed at my grandpa's funeral because he loved jokes
    grandpa would have been 90 today
    my aunt's ashes are on my shelf
    ghosts don't scare me, bills do
    i believe the dead watch over us
    my dead plant came back to life
    the fish died, my son wants a hamster now
    we buried a time capsule
    buried in work
    up to my neck in work
    working myself to the bone
    i need a break from work or i'll go crazy
    i'm going crazy with these kids
    i'm losing my mind over this wedding
    this wedding will be the end of me lol
    my diet starts tomorrow
    diets make me angry
    i lost weight and now my clothes are too big
    i gained weight over christmas
    i only eat salad and i'm sad
    i skipped breakfast and i'm shaky
    tired but can't sleep
    tired of winter
    tired of his excuses
    tired of swiping
    i'm tired, goodnight
    so tired i cried at an advert
    i'm exhausted from the move
    exhausted mum of twins here
    sleepy all day, why
    i slept through my alarm again
    i don't want to get up, my bed is so warm
    i don't want to go out tonight
    i don't want to be single at 40
    i don't want to be like my mother
    i don't want to be rude but he smells
    i don't want to end up with the wrong man
    i don't want to hurt his feelings
    i don't want to hurt my chances
    i don't want kids, is that bad
    i want to end the call but he keeps talking
    i want to end our friendship
    i want to end my gym membership
    how do i end a letter
    how do i end things nicely
    it ended badly with my ex
    does the world end in this prophecy
    i want to jump into the pool
    my cat jumped from the balcony and landed fine
    he jumped the queue
    i jumped when the phone rang
    i cut my steak and the knife was blunt
    the knife set was a wedding gift
    i cut my own bangs
    i cut the cake crooked
    i got a paper cut, ouch
    my wrist hurts from typing
    my arms hurt from the gym
    my legs are like jelly after the hike
    my thighs hurt from squats
    my scars from the operation are healing
    my pills for the allergy make me tired
    do i take the pills before or after dinner
    the pill makes me moody
    i take sleeping tea and it helps
    i hate pills, they're too big
    nobody at work likes the new boss
    nobody told me about the meeting
    nobody understands this contract
    nobody writes letters anymore
    nobody cares about the dress code
    no one replied to my invitation yet
    no one in my family can swim
    everyone is on holiday but me
    everyone forgot my birthday, i'm a bit hurt
    everyone is better at dancing than me
    they talk about me at work, what can i do
    they don't take me seriously at work
    i feel invisible at parties
    i feel left out when my friends meet without me
    i feel stupid for believing him
    i feel empty after the series ended
    i feel guilty for eating cake
    i feel lost without my phone
    i feel heavy after lunch
    i feel bad for the stray cat
    i feel stuck in my job, any advice
    i'm stuck in traffic
    i'm stuck at level 30
    i'm a mess before coffee
    i'm a failure at knitting
    i'm useless before ten in the morning
    i'm bad at goodbyes
    i hate goodbyes at airports
    saying goodbye to my students was hard
    goodbye old car, hello bus
    this is my last chance to get tickets
    this is my last cigarette, i'm quitting
    this is our last night in rome
    last night i dreamed of snakes
    tonight is date night
    tonight we celebrate
    tonight i finish my book
    tomorrow is a big day
    tomorrow i get my braces off
    i can't wait for tomorrow
    will tomorrow be lucky
    what will my future husband look like
    does he see a future with me
    i'm scared of the future but excited too
    i'm scared to fly alone
    i'm scared my cat will run away
    i'm afraid he'll say no
    i'm worried about my mum's operation
    i'm worried my son plays too much
    my son is sad because his team lost
    my son cried because his balloon flew away
    my daughter is shy, will she make friends
    my daughter wants to be a goth
    my friend is depressed after the breakup, how do i cheer her up
    my friend is going through a divorce
    my friend lost her job, what can i cook for her
    my brother is in hospital with a broken leg
    my sister is angry with me
    my mum is lonely since she retired
    my dad is stubborn
    i can't see the screen, which card is it
    my mind keeps going to my ex
    my mind is full of ideas
    i've lost my umbrella
    i've lost the will to cook tonight lol
    i've run out of milk
    i've run out of patience with him
    i've got nothing to wear
    i've been a vegetarian since i was a kid
    i've wanted a dog for as long as i remember
    i've thought about it every day this week, should i move
    i've ruined my white shirt
    i've disappointed my coach
    i've said yes to the dress
    i've made peace with my nose
    i've stopped making plans because it always rains
    i've started giving piano lessons
    it hurts to sit after the gym
    it's too hot to sleep
    it's not worth the money
    it's not worth arguing with him
    it's pointless to iron
    it's over between us, should i be sad
    it would be better for everyone if he moved out
    it would be so easy to just text him
    it'd be nice to not work for a week
    what's left in the fridge
    what if i just called him
    what if i fail
    what if i moved to italy
    what if he doesn't like my dress
    what would happen if i won
    what would my kids do without wifi
    how do people keep plants alive
    how do you keep going when training is hard
    how can i make the hiccups stop
    how long until my package comes
    how much longer must i wait for a sign
    when do i get to meet him
    when will spring come
    when will my boss let me go on holiday
    where do i go for good coffee
    who would take my cat for a week
    who would win, lion or tiger
    why won't he commit
    why can't i just be lucky once
    why can't i be tall like my brother
    why is dating so hard
    why am i the one who always cooks
    my wish for the new year is a new job
    my only wish is a small garden
    my biggest dream is a bakery
    my commute is hell
    my heart beats faster when he's near
    my family deserves a holiday
    my neck pain is back
    my kids will be fine with grandma for a weekend
    my parking time is up
    my time has come to shine
    nothing will fix this printer
    nothing helps against mosquitoes
    nothing keeps me warm like this coat
    no one can fix my laptop
    never wanted to be a lawyer
    never thought i'd like olives
    sometimes i hold my breath when he walks by
    sometimes i want ice cream for breakfast
    sometimes i wish i was a bird
    sometimes my sister seems like a stranger
    sometimes i think my family is crazy
    i lost weight on this diet but i'm grumpy
    i lost my grandfather in may and my exam is next week
    i lost touch with my best friend
    i lost my temper at work
    i lost the bet
    i lost my appetite because of the heat
    i lost my wedding ring, bad omen?
    i found my grandma's letters, so sweet
    i found a grey hair
    i found a dead bird on my balcony, what does it mean
    i saw a dead fox on the road, is it a sign
    a black cat crossed my way
    a mirror broke, seven years of bad luck?
    crows outside my window every morning, should i worry
    i keep seeing 11:11
    i keep seeing my dead grandma in dreams, she looks happy
    i keep dreaming about water
    i keep losing my keys
    i keep falling for the wrong men
    i keep getting the hermit card
    i keep drawing death for my friend, should i tell her
    i drew the hanged man, what does it mean
    i drew ten of swords, is my job over
    is the tower about my marriage
    is the devil card about my boss
    is my crush single
    is my chart bad for marriage
    is it bad to read your own cards
    is it bad luck to open an umbrella inside
    is he cheating
    is he the one
    is she mad at me
    is this job right for me
    is tomorrow a good day to move
    are we soulmates
    are twins always close
    are taurus men stubborn
    can i change my fate
    can i trust my new colleague
    can a scorpio love a gemini
    can my grandma see my baby from heaven
    can you read my palm
    can you tell me something happy
    can you cheer me up, my team lost
    could he be my soulmate
    could i be pregnant
    could you repeat that
    did he miss me
    did i do the right thing by leaving my job
    did my grandfather forgive my dad
    do i have a guardian angel
    do i need to worry about my cough
    do i look tired
    do blondes have more fun
    do dogs have souls
    does he love me or is it a game
    does a dream of falling mean something
    does a broken watch mean bad luck
    does crying help
    will i ever get over him
    will i ever finish this thesis
    will i ever find peace with my mother in law
    will i sleep better if i move my bed
    will the operation go well
    will my mum get better
    will my dad stop drinking
    will my son pass
    will we fight at christmas again
    will this headache go away
    will it hurt to get a tattoo
    would a tattoo suit me
    would you forgive him
    would a black dress be okay for the wedding
    should i go to my ex's funeral
    should i visit my dying uncle
    should i tell my dying grandma i'm gay
    should i forgive my father before he dies
    should i let my hair grow
    should i give up coffee
    should i give up my seat
    should i stop seeing him
    should i stay or leave this job
    should i stay home tonight
    should i worry about this mole
    should i call in sick
    should i cut contact with my mum
    should i cut my hair before the wedding
    should i die my hair red
    should i jump into crypto
    should i kill my darlings in my novel
    i wrote a novel where the hero dies
    i'm acting a dead body in a play lol
    i'm playing a ghost in the school play
    my son plays a killer in the play
    my favourite show killed off the best character
    i cried when the dog died in the movie
    i'm reading a sad book about war
    we learned about the war in school
    my grandfather fought in the war and never talked about it
    my brother joined the army, i'm proud and worried
    the soldier in the photo is my great grandfather
    i work in a hospital and today was hard
    i work at a funeral home and love my job
    i'm a vet and had to put a cat down today
    i'm a teacher and my class is wild
    i'm a student and broke
    i'm a night owl
    i'm a crybaby
    i'm a bad cook
    i'm a terrible driver
    i'm allergic to cats but i love them
    i'm bored
    i'm cold
    i'm lost, which bus
    i'm sorry, wrong chat
    i'm nervous about the baby
    i'm jealous of my sister's house
    i'm ashamed of my messy room
    i'm angry at the neighbours
    i'm heartbroken, tell me it gets better
    i'm lonely on sundays
    i'm homesick
    i'm hungover
    i'm hungry
    i'm so over this week
    i'm so over it, next guy please
    i'm not in the mood for a party
    i'm not good enough for the team, says my coach
    i'm not sleeping well because of the moon
    i'm not ready to marry
    i'm not coming back to this restaurant
    i'm not going to cry over him
    i'm not my mother's favourite
    idk why im still awake tbh
    got snacks n netflix. perfect
    what would you say to someone who doesn't text back
    it's getting harder to find cheap flights
    i feel like my family is waiting for me to marry
    every time the phone rings it's my mother in law
    i'm scared of spiders and my husband laughs
    he told me he loves me after two weeks, too fast?
    i keep a list of books to read
    failed my driving test again, what do the stars say
    my team is gone on holiday and i do everything alone
    don't wanna turn 30 without a house
    hey it's me again, can you pull a card
    i have such a strong urge to buy shoes right now
    i picked flowers for my grandma's grave
    my little brother asked what a horoscope is
    lately i leave the windows open because it's so hot
    the only peaceful place in this house is the bathroom
    my dog died last night, he was 14, we cried so much
    i know my mom would cry at my wedding
    can you tell if my daughter will pass
    i'm a 55 year old man learning guitar
    once the divorce is final i'm throwing a party
    if love is a game then i'm losing
    i wish my internet would just work already
    i want to sleep but i have to feed the cat
    my friend said if she fails she'll take the year again
    grandpa whispered that the cake was dry
    my husband texted 'buy milk' and i forgot
    girl from my class sent me a pic of her cat and said goodnight
    my son won't eat vegetables
    how do i ask my brother if he's dating
    is it okay to be relieved that he cancelled
    am i allowed to bring my dog to work
    my horoscope says a great journey, where to
    will the tower card cost me my job
    sun card! does it mean a baby
    no more tests please, i'm done studying
    unsubscribe me from this newsletter
    i'm the only one in the family who can't sing
    i fasted for 16 hours, i'm so hungry
    bye, bus is here
    that's all for today, thanks
    so full that dessert feels impossible
    my meds make me sleepy at work
    i don't want attention, i want a raise
    tomorrow i fly, today i pack
    wah jin sian, this lecture like that better go home
    no money go holiday, wait for bonus lor
    why my mother always nag me
    life is short so let's skip to dessert
    i'd like to donate my old clothes this week
    my uncle died of a heart attack, i'm still in shock
    can't stop thinking about my late wife, our anniversary is on monday
    i drew death and freaked out, please explain
    dying to know if she said yes
    this job drains me, i need a change
    dieting is no fun
    my grandfather is in hospice, we sing for him
    the baby died in the show and i had to turn it off
    i'm so hungry but my cat needs food
    i burned the rice again since we moved to the new house
    i'm thinking of moving and my exam is on friday
    i want to eat when i'm home alone on sundays
    i miss my ex whenever my parents fight
    i'm so hungry since we moved to the new house
    i want a nap but my cat needs food
    i'm nervous but i have to pick up the kids
    i want a holiday but mum is making dinner
    i'm tired since we moved to the new house
    i'm nervous while everyone is watching tv
    i'm nervous but mum is making dinner
    i'm thinking of moving but mum is making dinner
    i want a new job and my boss keeps calling
    i don't want to cook but i already bought the concert ticket
    i want a holiday every time i eat
    i want to eat and my phone is at two percent
    i want a holiday and my boss keeps calling
    i want a nap and my boss keeps calling
    i burned the rice again whenever my parents fight
    i hate mondays after every call with my dad
    i want to eat and my boss keeps calling
    i want a new job every time i look at my bank account
    i'm thinking of moving and the rent is due
    i want to eat but i already bought the concert ticket
    i'm nervous but i already bought the concert ticket
    i want a new job since we moved to the new house
    i want a holiday whenever my parents fight
    i want a nap but mum is making dinner
    i hate mondays every time i eat
    i want a new job but the dog is looking at me
    i burned the rice again every time i look at my bank account
    i burned the rice again and nobody at school knows
    i'm so hungry when i'm home alone on sundays
    i don't want to cook and the rent is due
    i hate mondays whenever my parents fight
    i'm tired but i have to pick up the kids
    i miss my ex but my sister's wedding is next week
    i miss my ex but my cat needs food
    i'm tired after every call with my dad
    i miss my ex and my exam is on friday
    i don't want to cook but i have work tomorrow
    i'm tired and my boss keeps calling
    i hate mondays since my husband changed jobs
    i'm so hungry whenever my parents fight
    i want a nap since we moved to the new house
    i'm thinking of moving and it's only tuesday
    i don't want to cook every time i look at my bank account
    i don't want to get older without seeing rome
    i want another birthday cake
    i'm turning 40 next week, party ideas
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
    my mother begs me to let her cook
    my husband asked me to let him sleep
    universe, take me to a beach
    take me off this mailing list
    i'm starving, is the pizza here
    i stopped eating meat, i feel great
    my tan is fading
    don't come after eight, the baby sleeps
    follow me on instagram
    that's all from me, have a nice evening
    that was my lunch break, the end
    thank you for watching my live
    tomorrow i fly to bangkok
    tomorrow i'll do it, today i rest
    on sunday i'll bake
    i registered as an organ donor
    my heart belongs to him
    i want to donate my books
    the stars say a long journey, i hope to japan
    a long journey? good, i love trains
    he texted take care of the plants, he's on a trip
    she wrote call mum and turned off her phone for the flight
    he left without his keys again
    i check every night if the door is locked
    i hid the cookies because of my husband
    i hid the present from my mum
    my cat sleeps in front of my daughter's door
    i keep a list of reasons to love autumn
    i made a list of ways to save money
    i'm googling ways to cook eggplant
    i looked up how to dye hair
    after the divorce i started painting
    when the court case is over we'll celebrate
    if we lose the match i'll be sad
    my uncle died suddenly, i can't believe it
    my cousin died in an accident last year, i miss her jokes
    our neighbour passed away, should i bring soup
    the death in the family changed my plans
    i drew the death card and got scared
    killing time at the airport
    this commute is killing me slowly
    my feet are dead after the concert
    dead battery, dead phone, dead me lol
    i died laughing at that meme
    dying over here, his face was priceless
    i'm dying inside when he sings karaoke
    i'd rather die than eat olives
    i'd rather die than wear that dress
    over my dead body am i inviting her
    i nearly choked laughing
    sudden death in the football final
    my character died in the game again
    the hero dies at the end, spoiler
    deadline tomorrow and i haven't started
    dead tired, good night
    scared to death of clowns
    bored to tears at work
    worked to death this week, need a massage
    starving, haven't eaten since noon
    i could murder a curry
    if looks could kill, my boss today
    kill me if i ever buy crocs
    shoot me if i say yes to another meeting lol
    just shoot me an email
    hang on, brb
    hanging out with friends tonight
    hang in there, weekend's close
    cut it out, i told my brother
    cutting carbs is so hard
    cutting my own hair, wish me luck
    cut off my toxic friend
    cut my losses and sold the car
    i need to end this toxic relationship
    end of an era, my favourite cafe closed
    end me, i just called my teacher mum
    ugh i want to disappear, i waved at a stranger
    i want the ground to swallow me, i spilled wine on his mum
    hide me, my ex is here
    can't live with him, can't live without him
    living the dream, doing laundry on saturday
    life is a mess, also my kitchen
    my life is boring, when will something happen
    my life sucks, my wifi is out again
    i hate my life, it's monday lol
    worst day of my life, missed the sale
    lost the will to live in that meeting
    this spreadsheet makes me question my existence
    existential crisis at the supermarket
    what's the point of decaf
    what's the point of life insurance
    what's the meaning of my life path number
    nobody likes me on tinder
    nobody loves me like my dog
    i'm such a loser at monopoly
    i'm trash at cooking
    i'm a hot mess today
    i'm done with winter
    i'm over it, delete his number
    goodbye cruel diet
    farewell to my twenties
    last supper before my diet
    rest in peace my old laptop
    rip my bank account
    buried in paperwork
    drowning in emails
    jumping off the wagon, ate cake
    jump on a call?
    my heart stopped when i saw the bill
    heart attack when i saw the spider
    i bled through my jeans, so embarrassing
    my grandmother's last words were funny
    haunted house this weekend
    i don't want to live with his parents
    we don't want to live with my in-laws anymore
    i don’t want to live with a smoker
    i don't want to live with my sister's family
    i'd rather die than call first
    i would rather die than sing in public
    i would rather die than ask him out
    i'd rather die than eat snails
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
    how quiet it is in the snow
    feeling like the world is a nice place today
    i'm so low on battery, brb
    mum doesn't know i failed maths
    can't remember what it's like to sleep eight hours
    got dumped, got ice cream, got over it
    my hands are shaking, too much coffee
    this bag is too heavy
    not sure if i want pizza or sushi
    the baby monitor is on and i'm watching a crime show
    i feel disgusting after eating that whole cake
    my dad talks about retiring all the time
    i keep skipping breakfast, is that bad for my diet
    i think my mum is calling me, gotta answer
    i had a nightmare again, what does it mean
    80 years old today, my great grandkids baked me a cake
    how can i leave this party without hurting her feelings
    does anyone know if it hurts to get your ears pierced
    i asked the pendulum if he loves me and it said yes
    if i draw the sun card tonight i'll text him
    my girlfriend sprained her wrist last night
    a friend from my game guild is getting married
    teacher here, my kids are wild before the holidays
    i live for summer
    not sleeping because of the heat
    i just feel so done with this thesis
    i wrote my mom a letter for mother's day
    i told my boss i won't come on monday, dentist
    i want to see my gran again soon, she lives in malaga
    sorry for the trouble, can you send the link again
    the thought of holidays makes me smile
    i'm not brave enough to talk to her
    i'm still here at the office at nine
    the toy is broken, throw it away or fix it
    there was a small earthquake last night, is that a sign
    imagine how quiet it is in the mountains
    i don't want advice, i want chocolate
    where do i belong, city or country
    help, i keep getting the moon card
    i live alone and love it
    my best friend moved away
    i cut the cake too early, everyone laughed
    my wife just had a baby and we're so tired
    my uncle passed and left me his watch
    every day wake up at five, sian
    can use cpf to buy house or not
    tired liao, off to bed
    he said he'd die for me, is that love or too much
    my grandma is dying, should i fly home now
    i lost my baby fat at last lol
    why do good people die young
    my cat died and my daughter keeps asking where she is now
    death by chocolate is my favourite dessert
    i'm so sick of this diet i could scream
    can the dead send us signs
    i'm tired of being strong at work, i want a softer job
    the tower, death and devil in one spread, am i doomed lol
    my roommate snores and i haven't slept in days
    can someone take this old sofa off my hands
    is this a good week for a haircut
    my mom keeps calling me about the wedding menu
    my kids keep me up all night, when does it end
    the marriage of my parents was arranged, mine won't be
    my surgery is on monday, will it go well
    woke up with a stiff neck
    i love my family but five days of christmas is enough
    my brother lost his leg in an accident and now he runs marathons
    how do you tell people you're pregnant
    i just need one person to say i look good
    i have a scratch on my arm from the cat, will it scar
    my alarm didn't go off and i missed the bus
    i let my dog sleep in my bed
    what do i get my best friend for her 30th
    i keep thinking about the job in berlin
    student debt is eating my salary
    if there's a god of parking please help me
    therapy helps me a lot
    do you think a 12 year old needs a phone
    my best friend hasn't replied since yesterday, did i say something wrong
    grandad gave us all envelopes for new year
    i hate that i still like him
    can't wait to be an aunt
    my cheeks burn after the sun
    do i need a doctor for this cough
    searching for a cheap flight to lisbon
    tired. so tired. the toddler has a cold
    no one's gonna believe i met him on a train
    the card says the end of a cycle, is it my contract
    my dead uncle's house is for sale, should i buy it
    is the death card about my diet lol
    i'm on a juice cleanse and dying for bread
    will i ever stop missing my dad, he died in 2019
    work has been brutal, three people quit
    i cried in the supermarket because they played our song
    my neighbour's funeral is at ten, black tie or not
    i'm dying of curiosity, who sent the flowers
    i can't breathe in this corset
    my hamster is very old, how do i prepare my kids
    he broke my heart and my favourite mug
    i feel so heavy after holiday food
    sometimes i just want to pack a bag and leave for portugal
    i'm tired of being broke
    my boss said i'm replaceable, ouch
    can the dead see us in the shower lol
    nobody warned me about teething
    i wish the exam had been easier
    i wish the train had waited
    i wish the pizza had come sooner
    i nearly drowned in sweat at the gym
    the virus got my whole family, we're all coughing
    can't wait to be an uncle
    can't wait to be on the beach
    can't wait to be back home
    please delete every photo of my bangs
    i forgot her name, so embarrassing
    i don't need a doctor, just tea
    i don't need therapy, i need a holiday
    the hospital bed was so uncomfortable after my knee surgery
    tell me not to buy it
    somebody tell me not to text him
    please talk me out of these shoes
    talk to me while i wait for the bus
    i need a reason to skip the gym tonight
    i'm one coffee away from being human
    one more email and i'm done for today
    my phone screen broke tonight
    i don't recognise my neighbourhood anymore
    ever since she moved all i want is to visit her
    i talk to my plants and they grow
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
    we watched the sunset, so romantic
    i ate too much at dinner
    i had coffee with mum today
    i paid my last student loan bill, party!
    i fed the dog twice by accident
    i locked the shop and forgot my coat inside
    what's the best gift for my mum
    they can stop worrying, i found a job
    my backpack is too heavy to carry
    i bought a weight for the gym
    one rotten apple in the bag, is that a sign
    these jeans don't fit me anymore
    do aliens exist
    the shelf was built wrong
    return to sender, wrong address
    can i get a refund for my ticket
    the shop made a mistake with my order
    my neighbour plays drums at night, help
    my son wants to be an astronaut
    my boyfriend forgot our anniversary
    my best friend is getting divorced and cries a lot, how do i help
    i cried when my son left for college
    i'm so stressed i forgot my own birthday
    i feel like a robot at work
    i'm counting the days until payday
    i hate the smell of hospitals
    i visited my gran in hospital, she beat me at cards
    i got lost in the cemetery looking for grandpa's grave
    the priest at the funeral had a nice voice
    what should i write on the wreath for my colleague's father
    i dreamt my late dog was barking
    death and taxes lol
    i'm a dead man if i forget her birthday
    i'm dying to know if i get the job
    what does death mean in a career reading
    i drew the death card, should i be afraid
    my grandma died on sunday and i can't stop crying
    my dad passed away when i was ten, does he see me
    can i contact my late aunt
    does my dead cat still visit me
    work is exhausting, i need a new job
    i'm so tired after this week
    i hate my job so much
    my boss is killing me with deadlines
    i'm on a diet and i'm starving
    i want to lose 10 kilos
    is fasting good for me
    i can't sleep, any tips
    i slept badly and feel like a zombie
    i feel sad today, what do the cards say
    i feel lonely in this city
    i'm heartbroken, will he come back
    should i break up with him
    he ghosted me and it hurts
    she cheated on me, should i forgive her
    i'm so embarrassed i want to hide
    i'm dead, that was so funny
    my phone died
    my car won't start
    i cut my finger chopping onions
    i burned dinner
    i hurt my ankle playing tennis
    my back is killing me
    what happens when we die
    i'm scared of getting old
    i'm afraid of death
    i want to disappear to an island for a month
    i want to quit and travel the world
    i give up, he'll never change
    i'm done with this relationship
    i've had enough of my neighbours
    i can't take this heat
    i can't live without my morning coffee
    i'm moving out and saying goodbye to my roommates
    i'm giving away clothes before i move
    my daughter is sad because her hamster died
    my friend is going through a hard time after her divorce
    my brother is depressed about his grades, how do i cheer him up
    my grandpa is 95 and still drives
    i'm pregnant and emotional
    my newborn cries all night
    i have no money until friday
    i'm in debt, when will my luck change
    nobody remembered my birthday
    nobody understands me at work
    why is my life so complicated
    what's the purpose of my life
    is my life going in the right direction
    when will things get better
    will i ever be happy in love
    i failed my exam, should i try again
    i feel like a failure at work
    i wish i was younger
    i wish i could turn back time with my ex
    good night, talk tomorrow
    thank you, that was my last question
    the end of the year is always stressful
    is it the end for me and my boyfriend
    i jumped into a new project
    the last episode made me cry
    life is hard but we go on
    wah so tired, work until ten
    sian, no money to go out
    my boss scold me again, how
    i can't do this sudoku any longer
    i can't wait any longer for his text
    there's no light in the hallway, is it the bulb
    the light at the end of the tunnel was our hotel lol
    gonna end this meeting early
    it's too late for dinner
    too late to call her
    i hope the bus comes
    i regret buying this phone
    i regret not asking her out back then
    trying not to laugh
    trying so hard not to eat the cake
    super tired today
    so hungry rn
    very happy tonight
    kinda bored not gonna lie
    want to sleep but also want pizza
    my baby deserves the cutest room
    what if i ate everything in the fridge
    my homework is done
    don't wait for me, i'm late
    i'm old enough to drive
    nothing tastes as good as mum's soup
    this meeting only ends at six
    can i pay with my card
    does my late cat watch over me
    what is my purpose according to the stars
    i'd rather die than text him back
    i would rather die than write first
    i would rather die than message him first
    i'd rather die than dance in front of people
    i would rather die than eat there again
    i'd rather die than wear crocs
    i would rather die than join zumba
    texting first is so hard
    should i text first
    i never text first
    is the death card about my relationship
    i'm so tired from the night shift
    my late grandma always said eat more
    when is the best day to visit my dad's grave
    i'm dying to see you live
    i nearly died of boredom at the lecture
    keto or fasting, what fits a taurus
    i've been eating only soup for three days
    my manager is a nightmare
    work is eating me alive this week
    will i survive the layoffs
    i can't stand my job
    i cried in the office toilet because of my boss
    my boyfriend and i are on a break and i hate it
    he left me on read for two days
    is he with someone else
    my marriage is boring, what can i do
    i have two little ones and no time to shower
    my parents found out about my tattoo and screamed at me
    i want to close my eyes for five minutes
    i'm 14 and i want a dog and my mum says no
    i'm 83 and my great grandson was born today
    lost my wallet and my bus pass
    we lost the house in the bidding war, next one will be ours
    i have asthma, is the seaside good for me
    what's the use of rose quartz
    you are a good listener, bye for now
    i left my umbrella in the library
    everyone thinks i'm shy but i'm just tired
    i have a plan for the weekend
    if you don't hear from me it's because i have no signal in the mountains
    could you do me a favour and be honest
    my mind is foggy since covid
    my knees are bruised from skating
    my cousin asked me how many eggs go in the cake
    the cat is on the roof and won't come down
    my mom keeps saying i should eat more
    my little girl drew me as a princess
    my dad is saying goodbye to his old car
    how do i get my friend to stop smoking
    sometimes i just wanna be a kid again
    honestly a nap sounds cozy
    i dream of the day i own a bakery
    why did you draw that card
    i think tonight is the night he proposes
    i don't even want a big wedding
    the cookies are looking at me
    tired of this weather bro
    so stress la, got three exams
    ah pa don't want eat vegetable
    my neighbour died, we weren't close but it's strange
    how do you get over a death in the family
    the heat is killing my tomatoes
    my grandfather's last wish was a family trip, where to
    i want to end the year with a bang
    will i be single for much longer
    i'm 17 and i can't wait to travel
    i can't wait to turn 21
    nobody can stop me from buying this bag
    no one can stop me from dancing
    my debts end in june, finally
    i'm going to sleep now, good night
    my girlfriend broke her wrist skating
    my son sprained his wrist
    my cat died and i think i hear her at night
    is my purpose in life to help others
    what's my purpose, says my chart
    he'll never change, i give up on him
    the world feels kind today
    a letter for mother's day, ideas please
    i wrote a letter to my teacher
    life is hard sometimes but we go on
    i have a trip tomorrow, wish me luck
    will i find love this year
    i miss my dead grandpa, today would be his birthday
    do spirits visit us at night
    my aunt passed away and left me her piano
    what is the death card next to the star
    the death card again! what is ending
    is the ten of swords about my ex
    i'm dying to know what my crush thinks
    this queue is killing me
    i laughed so hard i died
    my battery is dying, quick question
    dead simple question, yes or no
    i'm so tired, the kids were up at five
    i'm tired of dating losers
    i'm tired of my hair
    exhausted from work, should i take a day off
    i hate getting up for the early shift
    i hate my new haircut
    my boss yelled at me and i cried
    i want to quit but i need the money
    will my contract be extended
    i got fired, what now
    i have an interview and my hands are sweating
    i failed my theory test by one point
    should i drop out and become a chef
    this diet makes me so grumpy
    i'm hungry all the time since i started fasting
    i lost three kilos!
    i feel fat after the holidays
    i can't sleep because of the full moon
    i slept four hours, what a day
    i had a nightmare about drowning
    dreamt that my mother died, is that a sign
    i'm scared to lose my mum
    my dad is in hospital, will he come home
    my grandmother is very sick, what can i do for her
    our dog had to be put down, the kids are crying
    what do i say at my uncle's funeral
    he broke up with me by phone
    i can't stop thinking about my ex
    will he ever come back
    should i forgive a cheater
    i want to marry but he doesn't
    my husband forgot my birthday
    my mother in law is driving me mad
    i want to move out of my parents' house
    i don't want to live with roommates anymore
    i want to live in portugal one day
    i want to disappear for a weekend without my phone
    i feel lonely since the kids moved out
    nobody came to my book club
    nobody listens to me at home
    my friends went to the concert without me
    my best friend moved to canada and i miss her
    i feel a bit lost after graduation
    i don't know what i want in life
    what is my talent
    what should i do with my life, say the stars
    i'm turning fifty, is it too late for a new start
    i cut myself shaving
    i cut my thumb on a tin
    i burned my hand on the kettle
    i fell down the stairs, only bruises
    my knee hurts when i jump
    my head hurts from the heat
    the doctor gave me new pills for my thyroid
    i forgot to take my pill
    my skin is bad, which cream
    i'm so embarrassed, i called my boss mum
    i wish i could vanish, my card was declined on a date
    i'm a failure at baking bread
    i'm useless with computers
    i feel guilty because i shouted at my son
    i gave my old toys to the kindergarten
    i'm saying goodbye to sugar
    this is my last day at the old job
    the end of the month is tight
    thanks, bye, see you tomorrow
    long day la, tomorrow still must work
    exam over liao, so shiok
    i cut myself shaving again
    he cut himself shaving before our wedding
    i fell off the ladder, just a bruise
    i don't want to live with a roommate
    i don't want to live with strangers
    my friends went skiing without me
    my friends had brunch without me
    when is a good time to ask for a raise
    will my sister's baby be a girl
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
    on a diet since monday, cheated on tuesday
    is intermittent fasting good for a cancer moon
    i weigh more than before the diet
    i'm tired of being tired, going to the doctor on friday
    can't keep my eyes open
    my toddler is a little devil, when does it stop
    postpartum hair loss, help
    i had a baby in june and my jeans still don't fit
    my boyfriend snores like a bear
    i was stood up last night, so humiliating
    my ex got engaged, i ate a whole pizza
    does he love me or my money
    i'm jealous of my best friend's luck
    i don't feel like going to the party
    i don't want to get up at six
    i wish it was already summer
    i wish my dad would call more often
    i hope my plane isn't delayed
    i hope i never have to take that exam again
    i lost my earring, will i find it
    i lost the match but it was fun
    my laptop died with my thesis on it
    cut my hand on a broken glass, three stitches
    my son scraped his knee
    my daughter is afraid of the dark
    my friend is in love with a married man
    my friend wants to dye her hair blue
    my neighbour's dog barks all night
    my uncle is in prison, will he get out soon
    i feel nervous before every flight
    i feel old when i talk to my students
    i feel like nobody takes me seriously
    i have nobody to go hiking with
    i have no idea what to cook
    i have no luck with men
    the end of the book made me cry
    last question, am i getting a dog
    goodbye, my train is here
    i'm leaving for work now
    i'm leaving my job in march, right decision?
    i gave my brother my old bike
    writing a letter to my future self, what should i say
    life is funny sometimes
    what a life, sun and sea
    my mum lives alone, should she move in with us
    aiyah forgot my umbrella again
    today so hot until cannot think
    should i put my money into gold
    is it wise to put my savings into a flat
    should i put my savings into stocks or a house
    where should i put my savings
    i lost some savings in crypto, oh well
    is crypto a good idea this year
    should i put solar panels on the roof
  `,
};
