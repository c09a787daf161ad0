/*
 * Holds the lesson's cover, places, hosts and words, the helpers that dress Pip and put her to
 * bed, and the views V1 to V6. The helpers build on each other: InPyjamas and InRed set the
 * clothes, Sleeps and Carrier use them, and Bed takes a sleeper in. The class's other views use
 * them too, so a change here shows there as well. Timed pieces make one figure leave at the moment
 * another appears, and in V4 each find replaces what an earlier one has put on the page. Paint
 * draws the pictures that Words names, when the module loads.
 */
namespace Kestova.Camps;

/// <summary>Pip is half asleep: she brushes her hair with the toothbrush and combs her teeth.</summary>
public sealed partial class C4_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, Pip!", "🪥");

    /// <summary>
    /// Eight entries, in the order of the views, with Hosts in the same order. The sixth,
    /// Place.Hills, goes with "mei", who sings V6. Whoever adds or moves a view has to change both
    /// lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bedroom,
        Place.Kitchen,
        Place.Bedroom,
        Place.Bathroom,
        Place.Hills,
        Place.Room,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["pip", "pip", "fox", "mum", "pip", "mei", "fox", "pip"];

    /// <summary>
    /// The second text of each word names a picture that Paint draws at the end of this class. The
    /// two spellings must stay alike, for nothing but the text joins them.
    /// </summary>
    public override Word[] Words =>
    [
        new("get up", "pip gets up"),
        new("get dressed", "pip gets dressed"),
        new("make the bed", "pip makes the bed"),
        new("put on my shoes", "pip puts on her shoes"),
        new("pack my bag", "pip packs her bag"),
    ];

    public override Phrase[] Phrases => ["I get up and make my bed.", ("What do you do in the morning?", "🌅")];

    public override Phrase[] Tale => ["Pip is half asleep.", "She brushes her hair with the toothbrush and combs her teeth, and Fox laughs and laughs."];

    /// <summary>
    /// The load comes in coordinates of the group, in which Pip stands at 0, 0. So a bag at -130,
    /// 250 in a carrier at x 260, y -440 is seen at 130, -190. Moving the group takes Pip and load
    /// along together, and its own size of 0 doesn't matter for that. A load for a larger Pip has
    /// to be placed further out by the caller, as WithTheCat does.
    /// </summary>
    static Node Carrier(Node load, float x, float size, float y = Ground) =>
        Group("carrier", x, y, 0, 0, load, InRed(Friend("pip", 0, Pose.Run, size, 0).FacingRight(), Clothes.Shoes));

    /// <summary>
    /// Fixes the pink blanket, so that it is the same bed in each room. With hangs at 0 the bed is
    /// made; the callers give from -24 to -32 for one whose blanket has slipped.
    /// </summary>
    static Node Bed(float x, float foot, float size, Node? who = null, float hangs = 0) => Kit.Bed(x, foot, size, "#FF9CC0", who, hangs);

    /// <summary>
    /// The sleeper is an upright figure with a sleeping face, at x 0, because the bed decides where
    /// it lies. Give it about the size of its bed, as with 1.2 and 1.2 in V1, or it won't fit under
    /// the blanket.
    /// </summary>
    static Node Sleeps(string who, float size) => InPyjamas(Friend(who, 0, Pose.Stand, size).Feels(Feeling.Asleep));

    static Node InPyjamas(Node who) => who.Wears(Clothes.Pyjamas);

    /// <summary>With the toothbrush.</summary>
    static Node BrushesHerHair(float x, float size, float foot) => AsOne(
        InPyjamas(Friend("pip", x, Pose.PointUp, size, foot)).Feels(Feeling.Tired),
        Pic("🪥", x + 45 * size, foot + 462 * size, 235 * size).Mirrored().Turned(120));

    /// <summary>When she is dressed, she wears her red T-shirt, and her shoes come last.</summary>
    static Node InRed(Node pip, Clothes feet = Clothes.None) => pip.Dressed("#FF5D5D").Wears(Clothes.TShirt | feet);

    /// <summary>
    /// Swings to 14, then to -14, and stands straight again at 1.2, as the last turn starts at 1
    /// and takes .2. The bell begins at .3, just before the first swing.
    /// </summary>
    static Node Rings(float x, float y, float size) => Big(Alarm, x, y, size).Turns(14, .4f, .2f).Turns(-14, .7f, .2f).Turns(0, 1, .2f).Sounds("tune@bell:C6:0.15 G5:0.15 C6:0.15 G5:0.15", .3f);

    /// <summary>The cat hangs on her back like a satchel, and looks at us.</summary>
    static Node WithTheCat(float size) =>
        Carrier(AsOne(Friend("🐈", -165 * size, Pose.Sit, size * .85f, 215 * size).Feels(Feeling.Surprised).Floating(),
            Stroke(FormattableString.Invariant($"M {-250 * size} {-265 * size} Q {-150 * size} {-225 * size} {-30 * size} {-330 * size}"), 24 * size, "#E8356D")), -260, size, -440);

    /// <summary>
    /// Each line has its own picture, and the lines stand in pairs, a joke and its answer. What Pip
    /// wears carries on from one pair to the next, pyjamas first and the red T-shirt later, so a
    /// changed picture may need its neighbours changed. The strap in WithTheCat is a path made from
    /// numbers: it is written with the invariant culture, since a decimal comma would spoil it, and
    /// its heights have the opposite sign to those of the cat.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
    [
        ("mum", "Good morning, Pip! It's seven o'clock. Get up!", Page(Place.Bedroom,
            Bed(-220, -560, 1.2f, Sleeps("pip", 1.2f)),
            Rings(270, -250, 330),
            Friend("mum", 680, Pose.Beckon, 1.3f, -440))),
        ("pip", "I'm not Pip. I'm a pillow.", View(Place.Bedroom, 1.4f, 200, 60,
            Bed(0, -720, 1.75f, Sleeps("pip", 1.7f)),
            Pic("pillow", 0, 290, 620).Turned(6))),
    ],
    [
        ("pip", "I'm brushing my hair … Why is it so wet?", View(Place.Bathroom, 1.2f, 0, 60,
            BrushesHerHair(-60, 1.6f, -580),
            Pic("💧", -400, 130, 130).Moves(-400, -330, .8f, .7f),
            Pic("💧", 330, 200, 130).Moves(330, -330, 1.3f, .7f))),
        ("fox", "Pip! That's your toothbrush!", Page(Place.Bathroom,
            InPyjamas(Friend("pip", -380, Pose.Shrug, 1.3f, -440)),
            Oval(-450, 120, 130, 110, Color.White, "#A9D4F2"),
            Oval(-310, 120, 140, 110, Color.White, "#A9D4F2"),
            Oval(-380, 155, 150, 130, Color.White, "#A9D4F2"),
            Friend("fox", 440, Pose.Hold, 1.4f, -440, "🪥").Feels(Feeling.Surprised))),
    ],
    [
        ("pip", "And now I'm combing my teeth.", View(Place.Bathroom, 1.5f, 200, 60,
            InPyjamas(Friend("pip", 0, Pose.Mouth, 2.1f, -800)).Feels(Feeling.Tired).OnFace(Pic("🪮", 0, 0, 100).Turned(90), .25f, .42f))),
        ("fox", "Ha, ha, ha! You comb your hair, Pip, not your teeth!", Page(Place.Bathroom,
            InPyjamas(Friend("pip", -480, Pose.Comb, 1.2f, -440)),
            Friend("fox", 380, Pose.Laugh, 1.5f, -440))),
    ],
    [
        ("pip", "I'm getting dressed. And now my shoes!", Page(Place.Bedroom,
            // She is stuck in it.
            AsOne(InPyjamas(Friend("pip", -200, Pose.Cheer, 1.45f, -400)), Pic(redShirt, -200, 130, 640).Turned(8)).Wobbles(3, .3f).Wobbles(3, 1.2f),
            Pic("👟", 360, -290, 270),
            Pic("👟", 640, -290, 270).Mirrored())),
        ("fox", "Pip, your shoes are on your hands!", Page(Place.Bedroom,
            InRed(Friend("pip", -300, Pose.Cheer, 1.35f, -380), Clothes.Barefoot),
            Pic("👟", -530, 190, 300).Turned(65),
            Pic("👟", -70, 190, 300).Mirrored().Turned(-65),
            Friend("fox", 560, Pose.Point, 1.2f, -440))),
    ],
    [
        ("pip", "I can make my bed, and I can pack my bag. Off to school!", Page(Place.Room,
            WithTheCat(1.65f).Moves(160, -440, .2f, 2))),
        ("mum", "Pip! Stop! That's not your bag. That's the cat!", Page(Place.Street,
            WithTheCat(1.45f),
            Friend("mum", 530, Pose.Hold, 1.4f, -440, "🎒").Feels(Feeling.Surprised))),
    ],
    [
        ("fox", "Are you awake now, Pip?", View(Place.SchoolYard, 1.3f, 0, 60,
            Friend("fox", -330, Pose.Ask, 1.5f, -560),
            InRed(Friend("pip", 380, Pose.Eyes, 1.5f, -560)))),
        ("pip", "Yes! Good morning, Fox! Let's go to school!", Page(Place.SchoolYard,
            Carrier(Pic("🎒", -130, 250, 260), 260, 1.25f, -440),
            Friend("fox", -330, Pose.Run, 1.25f, -440).FacingRight(),
            Friend("🐈", -720, Pose.Hold, .9f, -420, "👟"))),
    ]);

    /// <summary>
    /// The colour is the one InRed gives to Dressed, so the shirt on the line, in the air and on
    /// Pip is one and the same. Change both together.
    /// </summary>
    const string redShirt = "t-shirt #FF5D5D";

    /// <summary>
    /// The sign is the first piece of each page and comes at 1.2, whatever else happens. Pieces
    /// that should be seen with the word have to be timed around that.
    /// </summary>
    static Node Morning(Place place, string words, params IEnumerable<IPiece?> doing) => Page(place,
        [Panel("sign", 420, 320, 780, 170, Color.White, new Springy(), Text(words, 98, 0, 0, 740, weight: 800)).Comes(1.2f), .. doing]);

    /// <summary>
    /// Changes of clothes are made with two figures in one place, of which one leaves when the
    /// other appears. The shirt falls from .3 for 1.4, so it reaches Pip at 1.7, when the pyjamas
    /// go and InRed comes. With different times one would see two Pips or none. Packing works the
    /// same way: Flies takes .7, so the book that sets out at 1.2 is gone at 1.9, and the one in
    /// the bag appears at 1.9. The pencil goes from 2.3 to 3 and the apple from 3.4 to 4.1.
    /// </summary>
    public Node V2() => Story(
        ("Ring, ring! I get up at seven.", Morning(Place.Bedroom, "get up",
            Bed(-250, -600, 1.15f, Sleeps("pip", 1.15f).Leaves(1.3f)),
            InPyjamas(Friend("pip", -250, Pose.WakeUp, 1.2f, -330)).Appears(1.3f),
            Rings(430, -220, 420))),
        ("I get dressed. Today I'm wearing my red T-shirt.", Morning(Place.Bedroom, "get dressed",
            InPyjamas(Friend("pip", -250, Pose.Cheer, 1.3f)).Leaves(1.7f),
            InRed(Friend("pip", -250, Pose.Cheer, 1.3f), Clothes.Barefoot).Appears(1.7f).Does(Pose.Dance, 2.6f),
            Pic("pyjamas", 330, -260, 330).Turned(20).Appears(1.7f),
            Pic(redShirt, -250, 430, 330).Moves(-250, -120, .3f, 1.4f).Leaves(1.7f))),
        ("I make my bed. Good night, pillow!", Morning(Place.Bedroom, "make the bed",
            // She shakes it until the pillow flies.
            Bed(230, -620, 1.1f, hangs: -24).Trembles(.2f).Trembles(1.2f).Leaves(2.8f),
            Bed(230, -620, 1.1f).Appears(2.8f),
            Pic("pillow", 330, 130, 330).Turned(-24).Moves(-420, 290, .6f, .7f).Moves(-420, 220, 1.4f, .9f).Leaves(2.8f),
            InRed(Friend("pip", -290, Pose.Push, 1.3f, -390), Clothes.Barefoot).FacingRight().AtIt().Does(Pose.Clap, 2.8f))),
        ("I put on my shoes. One, two!", Morning(Place.Room, "put on my shoes",
            InRed(Friend("pip", -250, Pose.SitOnTheGround, 1.6f, -330, "👟"), Clothes.Barefoot).Leaves(2.4f),
            InRed(Friend("pip", -250, Pose.SitOnTheGround, 1.6f, -330), Clothes.Shoes).Appears(2.4f).Does(Pose.Dance, 3.6f),
            Big("👟", 330, -190, 340).Leaves(2.4f))),
        ("I pack my bag: a book, a pencil and an apple.", Morning(Place.Room, "pack my bag",
            InRed(Friend("pip", -470, Pose.Hold, 1.25f, holds: "📕"), Clothes.Shoes).Gets("✏️", 1.5f).Gets("🍎", 2.6f).Does(Pose.Clap, 3.8f),
            Flies("📕", 1.2f),
            Flies("✏️", 2.3f),
            Flies("🍎", 3.4f),
            Pic("📕", 30, 120, 210).Turned(-12).Appears(1.9f),
            Pic("✏️", 130, 140, 210).Appears(3),
            Pic("🍎", 225, 100, 150).Appears(4.1f),
            Big("🎒", 120, -130, 480))),
        ("And then I go to school.", Morning(Place.SchoolYard, "go to school",
            Carrier(Pic("🎒", -130, 240, 250), -650, 1.25f).Moves(-200, Ground, .2f, 2.4f))));

    // Out of her hands into the bag.
    static Node Flies(Sprite thing, float at) => Pic(thing, -400, -130, 150)
        .Appears(at).Moves(-150, 190, at, .35f).Moves(70, -60, at + .35f, .35f).Leaves(at + .7f);

    /// <summary>In his nightcap, pyjamas and slippers.</summary>
    static Node SleepyFox(float x, Pose pose, float size, float foot = -345, Sprite? holds = null) =>
        Friend("fox", x, pose, size, foot, holds, "nightcap").Wears(Clothes.Pyjamas | Clothes.Slippers);

    // What is left of his breakfast leans a little.
    static Node Plates(float x, float leans) => AsOne(
    [
        .. Enumerable.Range(0, 11).Select(i => Oval(x + leans * i + i % 3 * 9, -390 + i * 52, 330, 92, Color.White, "#AFC0DA").Edged(5, "#D5E0F0")),
        .. new[] { -70, 10, 80 }.Select((aside, i) => Oval(x + leans * 10 + aside, 142 + i % 2 * 16, 26, 17, "#C98A4B")),
    ]);

    /// <summary>
    /// The first page belongs to no line, and after it each line brings its own. Fox stays in his
    /// nightclothes from beginning to end, which the last line needs for its joke. His piles come
    /// from Plates: eleven plates, 52 apart, the lowest at -390 and the highest at 130, with crumbs
    /// at 142 and 158. Each plate is shifted by leans, so with 8 the top one is 80 further right
    /// than the bottom one, plus a small step of 0, 9 or 18 that makes the pile uneven.
    /// </summary>
    public Node V3() => TalkInPictures(
        Page(Place.SchoolYard,
            Friend("owl", -620, Pose.Eat, 1.25f, -440, "🥞"),
            SleepyFox(20, Pose.Eat, 1.25f, holds: "🥞"),
            InRed(Friend("pip", 620, Pose.Eat, 1.25f, -440, "🥞"))),
        ("fox tired", "Pip, what do you do in the morning?", Page(Place.Kitchen,
            SleepyFox(-380, Pose.Ask, 1.3f),
            InRed(Friend("pip", 420, Pose.Wave, 1.3f, -440)))),
        ("pip proud", "I get up and make my bed.", Page(Place.Bedroom,
            Bed(250, -600, 1.15f),
            InPyjamas(Friend("pip", -420, Pose.Carry, 1.35f, -440, "pillow")))),
        ("fox yummy", "I get up and eat.", View(Place.Kitchen, 1.2f, 0, 60,
            SleepyFox(-60, Pose.Eat, 1.6f, -560, "🥞"),
            Pic("🍯", 560, -230, 400))),
        ("pip happy", "Then I brush my teeth and get dressed.", View(Place.Bathroom, 1.3f, 200, 60,
            InPyjamas(Friend("pip", -200, Pose.BrushTeeth, 1.6f, -560)),
            Cord("#FFF3D6", 10, new(100, 230), new(1000, 190)), Pic(redShirt, 520, 0, 460).Floating())),
        ("fox yummy", "Then I eat again!", Page(Place.Kitchen,
            Plates(-560, -6),
            SleepyFox(-20, Pose.Eat, 1.3f, holds: "🥞"),
            Plates(520, 8))),
        ("pip proud", "I put on my shoes and pack my bag.", Page(Place.Room,
            InRed(Friend("pip", -300, Pose.Hold, 1.35f, -350, "📕"), Clothes.Shoes),
            Pic("✏️", 250, 120, 250).Turned(-40), Pic("🍎", 350, 130, 170), Pic("🍌", 460, 120, 200),
            Pic("🎒", 360, -160, 520))),
        ("fox happy", "I pack my bag, too!", Page(Place.Kitchen,
            SleepyFox(-440, Pose.Hold, 1.25f, holds: "🍯"),
            AsOne(InRows(3, 1, 0, 110, 330, 130).Select(at => Pic("🥞", at.X, at.Y, 400))),
            Pic("🎒", 330, -190, 560))),
        ("pip", "Fox! You can't go to school like that!", Page(Place.SchoolYard,
            InRed(Friend("pip", -460, Pose.Laugh, 1.3f, -440)),
            SleepyFox(330, Pose.Shrug, 1.2f),
            Pic("🥞", 690, -320, 260))));

    // Pip sleeps until the clock is found, and has on what is found after that. The cat waits for the bed.
    public Node V4()
    {
        // Where Pip stands, how large she is, and where the bed is. They are constants so that the
        // static functions below can use them, as those may not take in ordinary variables. The
        // different Pips share x and size, so one can replace the other without a jump.
        const float x = 70, size = 1.35f, bed = 590;
        // Half asleep, she puts on her shoes first.
        static Node Half(Pose pose) => Friend("pip", x, pose, size, Feet).Wears(Clothes.Pyjamas | Clothes.Shoes);
        // A new bed with each call, in the same place, so the slept-in, untidy and made beds can
        // take turns.
        static Node In(Node? who = null, float hangs = 0) => Bed(bed, -450, .86f, who, hangs);
        static Node Bell() => Pic(Alarm, bed, 298, 240);
        // Kept in variables because one find shows a node and a later one takes it away by
        // Instead. The clock replaces made by left and brings up; the shoes change up into shod,
        // the bed changes left into a made one, the toothbrush changes shod into clean, the
        // T-shirt clean into ready, and the bag ready into the Carrier. So the questions below
        // must keep their order: with the toothbrush before the shoes, shod wouldn't be there to
        // be replaced.
        Node
            made = In(),
            left = In(hangs: -24),
            up = InPyjamas(Friend("pip", x, Pose.WakeUp, size, Feet)),
            shod = Half(Pose.Dance),
            clean = Half(Pose.BrushTeeth),
            ready = InRed(Friend("pip", x, Pose.Clap, size, Feet), Clothes.Shoes);
        // What she has used lies in its place again, so the bag isn't the last thing left.
        var scene = new CardQuizPart().LooksFor(Place.Bedroom,
            [Plank(-700, 330, 330, 30), Plank(-390, 10, 300, 30)],
            [
                Spot("bed", bed, -120, 620, 560, made, new Instead { of = left }, In(), Friend("🐈", bed, Pose.Sleep, 1.1f, -200).Comes(.3f), Pic("💤", 800, 120, 170).Comes(.8f)),
                Spot("clock", bed, 298, 240, 240, AsOne(Bell(), In(Sleeps("pip", .86f))), Bell().Wobbles(20, .1f).Wobbles(20, .6f), new Instead { of = made }, left, up, Pic("🎵", 800, 370, 150).Comes(.3f)),
                Spot("T-shirt", redShirt, -700, 150, 370, shirt => shirt.Moves(x, -120, .05f, .3f).Leaves(.35f), new Instead { of = clean }, ready, Pic("pyjamas", -700, 150, 350).Leaves(2.4f), Pic(redShirt, -700, 150, 370).Comes(2.4f)),
                Spot("toothbrush", Lies("🪥"), -390, 165, 290, brush => brush.Leaves(.05f), new Instead { of = shod }, clean, Pic("🫧", 300, 60, 170).Comes(.4f).Leaves(1.8f), Pic("🧸", -390, 130, 220).Leaves(2.4f), Pic(Lies("🪥"), -390, 165, 290).Comes(2.4f)),
                Spot("shoes", -310, -290, 420, 240, AsOne(Pic("👟", -400, -275, 250), Pic("👟", -230, -300, 250)), new Instead { of = up }, shod, Friend("🐁", -310, Pose.Cheer, .8f, -380).Comes(.1f).Leaves(2.4f), AsOne(Pic("👟", -400, -275, 250), Pic("👟", -230, -300, 250)).Comes(2.4f)),
                Spot("bag", "🎒", -690, -210, 360, bag => bag.Leaves(.05f), new Instead { of = ready }, Carrier(Pic("🎒", -130, 250, 260), -60, size, Feet)),
            ],
            ("Ring, ring! It's time to get up. What's ringing?", "clock"),
            ("One for the left foot, one for the right! What are they?", "shoes"),
            ("Pip makes it every morning. Find it!", "bed"),
            ("Pip's teeth are not clean. What does she need?", "toothbrush"),
            ("Pip is still in her pyjamas! What goes over her head?", "T-shirt"),
            ("Her books are in it. Where is it?", "bag"));
        // The scene must have got its Approach from LooksFor before this line, or the ! lets a
        // null through and it throws.
        scene.Get<Approach>()!.Enough = 0;
        return scene.Bare(Furnishing.All | Furnishing.Window);
    }

    // Each thing has one place where it belongs, and Pip has tried the others.
    public Node V5()
    {
        // Lion has bare feet, a mane, an empty bag and his soup before him all the time. Only the line tells what he needs.
        static Node Lion(Pose pose, Sprite? holds = null, Clothes feet = Clothes.Barefoot) => Friend("🦁", -660, pose, 1.4f, -430, holds).Wears(feet);
        // One question as a page: Lion asks, and what he does with the right thing waits in the
        // node "then". That node also carries the Instead for the asking Lion, so one step takes
        // the first Lion away and brings the second with all that belongs to him.
        static Node Needs(Place place, Pose asks, Node does, params IEnumerable<IPiece?> more)
        {
            var waits = Lion(asks);
            // The cloud at -170, 265 goes with the gap that slotobjs adds at -170, 300, so the
            // answer is dropped into Lion's thought. Move one and the other must follow. Bag,
            // table and soup are the same on the five pages, so that they don't give the answer
            // away.
            return Page(place, waits, Pic("🎒", -330, -310, 270), Table(-20, -430, 370, 190), Pic("🍲", -20, -150, 270), Pic("💭", -170, 265, 520).Floating(),
                Later("then", AsOne([new Instead { of = waits }, does, .. more]))).Bare();
        }
        (string Name, Sprite Thing, string Line, Node Seen)[] belong =
        [
            ("shoe", "👟", "<by=🦁>Brrr! The floor is cold. What do I put on my foot?", Needs(Place.Room, Pose.Ask, Lion(Pose.Kick, feet: Clothes.Shoes), Pic("💨", -420, -120, 200).Comes(.1f))),
            ("toothbrush", "🪥", "<by=🦁>There's chocolate on my teeth! What do they need?", Needs(Place.Bathroom, Pose.Think, Lion(Pose.BrushTeeth, "🪥"), Pic("✨", -860, 300, 180).Comes(.3f))),
            ("comb", "🪮", "<by=🦁>My hair is long and wet. What does it need now?", Needs(Place.Bedroom, Pose.Shrug, Lion(Pose.Comb, "🪮"), Pic("🎀", -790, 270, 200).Comes(.5f))),
            ("spoon", "🥄", "<by=🦁>I'm hungry! What do I eat my breakfast with?", Needs(Place.Kitchen, Pose.Explain, Lion(Pose.Eat, "🥄").Feels(Feeling.Yummy), Pic("❤️", -860, 330, 150).Comes(.3f))),
            ("book", "📕", "<by=🦁>I'm packing my schoolbag. What do I read at school?", Needs(Place.Classroom, Pose.Beckon, Lion(Pose.Read), Friend("🐈", -330, Pose.Cheer, .6f, -230).Floating().Comes(.3f))),
        ];
        // The row number in belong decides the type, and the same number is used for card, answer
        // and slot. So rows can change places freely, but the three must go on using one index.
        static Item.ItemType Type(int i) => Item.ItemType.i1 + i;
        Item[] cards = [.. belong.Select((b, i) => WithoutCards.Loose(b.Name, b.Thing, 270).Add(new Item { itemType = Type(i) }))];
        // Only the child called "face" grows. The card itself keeps its 270, the same as the gap
        // it is dropped into.
        foreach (var card in cards) card.Node["face"].Scale = new(1.4f, 1.4f);
        // On a small shelf beside what is asked.
        Vector2[] shelf = [new(400, 235), new(720, 235), new(320, -85), new(560, -85), new(800, -85)];
        // Zip gives each card a place on the shelf, and a sixth card would get none until shelf
        // has a sixth place. After a question C4_L09_V5 deals the places out again: with answerNum
        // 1 the shoe goes to place 3, at 560, -85, and the toothbrush to place 0, at 400, 235.
        // From one answerNum to the next each card moves on by three of the five places, so none
        // stays where it was. Slot and answerTypeList follow belong and not the shelf, so the
        // dealing doesn't change what is right.
        var part = new C4_L09_V5
        {
            introSectionCount = 2,
            putsBack = true,
            isGlad = true,
            cards = cards,
            answerTypeList = [.. belong.Select((_, i) => Type(i))],
            itemTranforms = [.. cards.Zip(shelf, (c, at) => c.Node.Stands(at.X, at.Y))],
            // He thinks of it, and then he has it.
            slotobjs = [.. belong.Select((b, i) => Later(b.Seen.With(Group("gap", -170, 300, 270, 270,
                new Shape
                {
                    Color = Color.White.Fade(.35f),
                    Radius = 135,
                    Border = 8,
                    BorderColor = Color.White,
                }).Add(new Slot { acceptedItemType = Type(i) }).Node)))],
        };
        // Three lines for the pages made by Tried, then the five of belong, in the order in which
        // the scene has them. Lion's mark stands only in his own five lines.
        Tell(part,
        [
            "Is this a hat? No! A shoe goes on my foot.",
            "Is this a comb? No! The toothbrush is for my teeth.",
            "And this is my comb. It's for my hair!",
            .. belong.Select(b => b.Line),
        ]);
        // Wrong and right stand on the same spot and change at 2.4, together with the tick. Use
        // one number for the three, or Pip is there twice or not at all.
        Node Tried(Node wrong, Node right) => Page(Place.Bathroom,
            wrong.Leaves(2.4f),
            right.Appears(2.4f),
            Big("✅", 480, 180, 300).Comes(2.4f));
        // Stands at -160 with her feet at -350 and size 1.5, the same numbers that BrushesHerHair
        // gets below, so that Pip stays in place when the wrong picture changes into the right
        // one.
        static Node Sleepy(Pose pose, Sprite? holds = null, Sprite? wears = null) => InPyjamas(Friend("pip", -160, pose, 1.5f, -350, holds, wears));
        // The pages follow the first three lines of Tell. The shelf is drawn to fit the places of
        // the cards: a plank at 80, 36 thick, has its top at 98, and a card of 270 at height 235
        // reaches down to 100. Below, the top is at -222 and the cards end at -220. When the
        // planks move, the places in shelf have to move by as much. The cards come last in the
        // list, after the planks they stand on.
        return On(Place.Bathroom, Scene(part,
            Tried(Sleepy(Pose.Think, wears: "👟"), Sleepy(Pose.Kick).Wears(Clothes.Pyjamas | Clothes.Shoes)),
            Tried(BrushesHerHair(-160, 1.5f, -350), Sleepy(Pose.BrushTeeth, "🪥")),
            Tried(Sleepy(Pose.Mouth).OnFace(Pic("🪮", 0, 0, 100).Turned(90), .25f, .42f), Sleepy(Pose.Comb, "🪮")),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                .. part.slotobjs,
                Box(215, -95, 36, 480, 12, "#A9704A"),
                Box(905, -95, 36, 480, 12, "#A9704A"),
                Plank(560, 80, 760, 36),
                Plank(560, -240, 760, 36),
                .. part.itemTranforms,
            ]))));
    }

    /// <summary>
    /// The pictures follow the words from verse to verse: Pip sleeps in the first, is in her
    /// T-shirt with bare feet in the second, and has her shoes on in the third. A verse that
    /// changes places needs other clothes.
    /// </summary>
    public Node V6() => Song("mei", "schoolbell",
        ("Get up, get up, the sun is here!",
            Page(Place.Hills, Mood.Evening,
                Figure("☀️", -60, 230, 330),
                Friend("mei", -480, Pose.Drum, 1.2f, -440),
                Bed(430, -560, 1.05f, Sleeps("pip", 1.05f)))),
        ("Get dressed, my friend, the day is near!",
            Page(Place.Bedroom,
                Friend("mei", -500, Pose.Hold, 1.2f, -440, "🧦"),
                InRed(Friend("pip", 60, Pose.Dance, 1.35f, -380), Clothes.Barefoot),
                Friend("fox", 620, Pose.Hold, 1.2f, -440, "👕"))),
        ("Put on your shoes and pack your bag,",
            Page(Place.Room,
                InRed(Friend("pip", -430, Pose.SitOnTheGround, 1.5f, -340), Clothes.Shoes),
                Friend("fox", 190, Pose.Hold, 1.3f, -440, "📕"),
                Pic("🎒", 620, -220, 420))),
        ("Then off to school, zig, zig, zag!",
            Page(Place.SchoolYard,
                new Confetti(),
                InRed(Friend("pip", -620, Pose.Cheer)).Walks(0, .6f),
                Friend("fox", -280, Pose.Cheer).Walks(340, .6f),
                Friend("mei", 60, Pose.Cheer).Walks(680, .6f))));

    /// <summary>
    /// Runs when the module loads, so the names in Words have their pictures before a lesson is
    /// opened. It is a second initializer beside PaintTheAlarm.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces are made at once, when Draw is called; only putting them into the Group waits
        // until the picture is painted. The group is 512 by 512 around 0, 0, so there is room from
        // -256 to 256: Pip's feet at -248 in the first picture are just above the lower edge.
        static void Draw(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512, pieces));
        Draw("pip gets up", Pic(Alarm, 150, -140, 230), InPyjamas(Friend("pip", -70, Pose.WakeUp, 1.02f, -248)));
        Draw("pip gets dressed", InRed(Friend("pip", -50, Pose.Cheer, 1.05f, -240), Clothes.Barefoot), Pic("pyjamas", 160, -150, 200));
        // This bed is put together from flat pieces to fit the small square. The head begins at
        // -247 and the mattress ends at 242, so both stay inside 256. Pip is listed before them,
        // and the blanket is last, over the mattress.
        Draw("pip makes the bed",
            InRed(Friend("pip", 20, Pose.Knees, 1.15f, -210)),
            Flat("head", -232, -110, 30, 240, "#A9704A", 12),
            Flat("pillow", -165, -105, 110, 70, Color.White, 28),
            Flat("mattress", 12, -170, 460, 90, "#8FC7FF", 26),
            Duvet(70, -155, 340, 130, "#FF9CC0", Side.Left));
        Draw("pip puts on her shoes", InRed(Friend("pip", 10, Pose.SitOnTheGround, 1.4f, -230), Clothes.Shoes), Pic("👟", -180, 150, 170));
        Draw("pip packs her bag", InRed(Friend("pip", -100, Pose.Hold, 1.1f, -250, "📕")), Pic("🎒", 140, -110, 270));
        // At size 1 and x -20, the bag at -105 in the carrier is seen at -125, and the school
        // keeps the upper right side.
        Draw("pip goes to school", Pic("🏫", 90, 90, 330), Carrier(Pic("🎒", -105, 190, 190), -20, 1, -250));
    }
}
