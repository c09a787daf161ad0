/*
 * Builds four parts of the waterhole lesson: riddles about animals in mud (V3), questions such as
 * who is tired (V4), a spoken scene with the elephant (V5) and sentences chosen from three lists
 * (V6). V3, V4 and V6 start from a table whose rows hold words and pictures together, then turn
 * the rows into the arrays of a part object, so that texts, sounds, answers and pictures share one
 * order. The nodes made there go into the part and into the scene as well. V5 hands its turns
 * straight to OnStage. Muddy, Splash, Bough and ByWord also draw for V7 or V9.
 */
using static Kestova.Lessons.Pages;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Who is in the mud, who is tired, and how many of them are there?
public sealed partial class C9_L07
{
    // Somebody is covered with mud, until he comes up and shakes it off.
    public Node V3()
    {
        // The ring lies at -215, close to the -200 where There puts the mud, so a riddle chooses
        // just place and width. Keep x near the animal's own x: the hippo at 180 has its ring at
        // 170 or 200.
        static Node InMud(float x, float wide, params IEnumerable<IPiece?> who) => Bathes(MudRing, x, -215, wide, who);
        // Whoever guesses stands beside it.
        static Node There(Place place, Mood hour, float x, Node guesses, params IEnumerable<IPiece?> there) => View(place, hour, 1.5f, 0, 60, Pic(Mud, x, -200, 1420), guesses, AsOne(there));
        // Two splashes, 430 to either side of x, the right one mirrored and a little later: for x
        // = 180 they lie at -250 and 610. The last picture of a riddle calls it, when the animal
        // appears without its mud, so x has to be near that animal.
        static Node Flies(float x) => AsOne(Pic("splash of mud", x - 430, -30, 460).Comes(.1f), Pic("splash of mud", x + 430, -30, 460).Mirrored().Comes(.2f));
        // Size and height are fixed here, so the guesser doesn't grow or sink from picture to
        // picture. The caller picks the side away from the mud: mud at 180 goes with -760, mud at
        // -180 with 760.
        static Node Guesses(string who, float x, Pose pose) => Friend(who, x, pose, 1.1f, -330);
        // She has come through the whole forest.
        static Node Pulled(params IEnumerable<IPiece?> who) => View(Place.Forest, Mood.Night, 1.5f, 0, 60, AsOne(Pic(Mud, -440, -230, 960).Floating(), Friend("🐘", 250, Pose.Point, 2.2f, -290), AsOne(who)).Sized(1.15f).At(110, 30));
        (string First, Node Page, string Second, Node Next, Node Then)[] riddles =
        [
            ("It has small round ears and a very big mouth.", There(Place.River, Mood.Day, 180, Guesses("pip", -760, Pose.Think), InMud(170, 600, Pic("in mud/hippo laughs", 180, 80, 1900))),
                "It's blowing bubbles.", There(Place.River, Mood.Day, 180, Guesses("pip", -760, Pose.PointUp), InMud(200, 900, Pic("in mud/🦛", 180, -230, 1050)), Pic("🫧", -330, 60, 330), Pic("🫧", -130, 330, 230)),
                There(Place.River, Mood.Day, 180, Guesses("pip", -760, Pose.Cheer), Flies(180), InMud(200, 900, Pic("🦛", 180, 0, 1050)), Pic("🫧", -330, 130, 330))),
            ("It has a horn and very bad eyes.", There(Place.Desert, Mood.Evening, -180, Guesses("owl", 760, Pose.Think), InMud(-160, 860, Pic($"in mud/{Rhino}", -180, -10, 1050))),
                // They lie before his nose.
                "It's looking for its glasses.", There(Place.Desert, Mood.Evening, -180, Guesses("owl", 760, Pose.Point), InMud(30, 860, Pic($"in mud/{Rhino}", 10, -10, 1050)), Pic(MudRing, -600, -285, 480), Pic("👓", -600, -215, 400), Pic("❓", -560, 190, 230)),
                There(Place.Desert, Mood.Evening, -180, Guesses("owl", 760, Pose.Clap), Flies(-180), InMud(-160, 860, AsOne(Pic(Rhino, -180, 0, 1050), Pic("👓", -330, 130, 330))))),
            ("Its tail stands up like a flag.", There(Place.Jungle, Mood.Rain, 180, Guesses("rabbit", -760, Pose.Ask), InMud(180, 900, Pic($"in mud/{Warthog}", 130, -170, 1100))),
                "And it has teeth outside its mouth!", There(Place.Jungle, Mood.Rain, 180, Guesses("rabbit", -760, Pose.Head), InMud(180, 900, AsOne(Pic($"in mud/{Warthog}", 0, 0, 600), Tusks()).Sized(1.9f).At(180, 20))),
                There(Place.Jungle, Mood.Rain, 180, Guesses("rabbit", -760, Pose.BrushTeeth), Flies(180), InMud(180, 900, Pic(Warthog, 180, 20, 1140)))),
            ("It's small, and it can't find its mother.", There(Place.Forest, Mood.Night, -180, Guesses("mouse", 760, Pose.Shrug), InMud(-180, 640, Pic("in mud/elephant worries", -180, -30, 900))),
                "Here comes a long nose, and it's pulling.", Pulled(InMud(-430, 400, Pic("in mud/elephant sprays", -430, -130, 660).Mirrored().Moves(-400, -30, .2f, 1.2f))),
                Pulled(Flies(-430), Pic("elephant sprays", -400, 0, 660).Mirrored())),
            ("It's orange under all that brown.", There(Place.Mountains, Mood.Evening, 130, Guesses("bear", -760, Pose.Think), InMud(150, 560, Pic($"in mud/{Doing("fox", Pose.Wave).Name}", 130, -50, 1100))),
                "It's asking: \"Is this chocolate?\"", There(Place.Mountains, Mood.Evening, 130, Guesses("bear", -760, Pose.Refuse), InMud(150, 560, Pic($"in mud/{Doing("fox", Pose.Think).Name}", 130, -50, 1100)), Thinks("🍫", 690, 310, 560)),
                There(Place.Mountains, Mood.Evening, 130, Guesses("bear", -760, Pose.Laugh), Flies(130), InMud(150, 560, Pic(Doing("fox", Pose.Hold, "🍫"), 130, -50, 1100)))),
        ];
        // Each riddle becomes one entry in data, in hidden and in obj, and they belong together by
        // index, so all three must go through the same rows in the same order. hidden gets both
        // hint pages, obj the answer. One sound covers both hints, with " | " between them.
        var part = new C9_L07_V3
        {
            data = [.. riddles.Select(r => new DD { txt = [r.First, r.Second], sound = Pages.InOneBreath($"{r.First} | {r.Second}") })],
            hidden = [.. riddles.Select(r => Later(LineByLine((r.First, r.Page), (r.Second, r.Next))))],
            obj = [.. riddles.Select(r => Later(r.Then))],
        };
        // The part keeps references, and this puts the same nodes into the scene. The spreads
        // above have already run each Select to its end; a lazy one would build new pages on every
        // pass, and the scene would hold others than the part.
        return On(Place.Hills, Scene(part, AsOne(part.hidden), AsOne(part.obj)));
    }

    // Words stand on wood.
    static Node Wooden(Node word)
    {
        // Changes the node it is given and hands the same one back, so it fits round a call in an
        // initializer. The exclamation mark only quiets the compiler: a null Shape would still
        // fail at this assignment.
        word.Get<Shape>()!.Color = "#F0C48C";
        // Each call adds a new Surface, so a word should come through here once.
        word.Add(new Surface { Material = Material.Wood });
        return word;
    }

    /// <summary>
    /// In a row, Who is an index into text and How an index into the list of the same name, so 1
    /// and 3 mean "The lions" and "tired". ByWord takes its looks in the order in which words are
    /// found. Seen puts Plain under the pictures on the Hills alone; for another place it passes
    /// null.
    /// </summary>
    public Node V4()
    {
        // Marks a row without an opening line. It still goes into question2, but the comparison
        // with it below keeps it out of the spoken sound.
        const string no = C9_L07_V4.NoLeadIn;
        static Node Seen(Place place, Mood mood, params IEnumerable<IPiece?> there) => Sentences.BesideWords(new(place, mood), [place == Place.Hills ? Plain(mood) : null, .. there]);
        static Node Yawns(float x) => Friend("🦁", x, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Tired);
        static Node Asleep(float x) => AsOne(Friend("🐾🦁", x, Pose.Sleep, 1.05f, -300), Pic("tufts", x, -330, 850));
        static Node Antelopes() => AsOne(new[] { -560, 60 }.Select((x, i) => AsOne(Oval(x, -350, 430, 50, "#8A6A3050"),
            Pic("💨", x + 310, -310, 230), Pic(Leaping, x, -60, 720).Bobs(0, 90, .1f + i * .2f))));
        (string LeadIn, string Question, int Who, int How, Node Page, Node Then)[] asked =
        [
            ("Listen! Somebody is yawning under the tree.", "Who is tired?", 1, 3,
                // Pip comes with a pillow.
                Seen(Place.Hills, Mood.Evening, Acacia(-230, 170, 1100, Mood.Evening), ByWord(
                    AsOne(Yawns(-620), Yawns(130)),
                    AsOne(Asleep(-680), Yawns(130)),
                    AsOne(Asleep(-680), Asleep(190), Friend("pip", -245, Pose.Carry, .85f, -430, "pillow").Comes(.1f)))),
                Seen(Place.Hills, Mood.Night, Acacia(-130, 230, 1250, Mood.Night), Friend("🐾🦁", -500, Pose.Sleep, 1.15f, -290), Friend("🐾🦁", 500, Pose.Sleep, 1.15f, -290),
                    Pic("tufts", -500, -330, 1000), Pic("tufts", 500, -330, 1000), Friend("pip", 0, Pose.Hush, .95f, -420), Pic("💤", 60, 290, 300).Comes(.2f))),
            (no, "Who is dirty, and proud of it?", 0, 5,
                Seen(Place.Jungle, Mood.Day, Pic(Mud, -200, -330, 1300), ByWord(
                    AsOne(Muddy(-560), Muddy(20)),
                    AsOne(Muddy(-560).Bobs(0, 130, .1f), Muddy(20).Bobs(0, 130, .3f), Pic("splash of mud", -270, -190, 420).Comes(.2f)),
                    AsOne(Muddy(-690), Muddy(200), Friend("fox", -270, Pose.Head, 1, -430).Feels(Feeling.Surprised), Splash(-270, -170, 190), Splash(-260, 130, 110)))),
                Seen(Place.Jungle, Mood.Day, Pic(Mud, -200, -330, 1300), Muddy(-650).Bobs(0, 110, .1f), Muddy(310).Bobs(0, 110, .4f),
                    AsOne(Friend("fox", -200, Pose.Cheer, 1.1f, -430), Splash(-200, -150, 220), Splash(-190, 170, 120)).Bobs(0, 60, .2f))),
            ("Whoosh! What was that?", "Who is fast?", 3, 0,
                Seen(Place.Desert, Mood.Day, ByWord(
                    Antelopes(),
                    AsOne(Pic("💨", 250, -290, 290), Pic(Leaping, 500, 90, 700).Moves(-620, 90, 0, .5f), Pic(Leaping, 1100, -30, 900).Moves(-130, -30, 0, .5f)),
                    AsOne(Pic("🐌", 230, -250, 330), Antelopes().Sized(.7f).At(-330, 60)))),
                Seen(Place.Desert, Mood.Day,
                    AsOne(new[] { -800, -600, -420 }.Select((x, i) => Pic(Leaping, x + 900, 40, 230).Moves(x, 60, .1f + i * .1f, .7f))),
                    Pic("💨", -190, 20, 260).Comes(.4f), Pic("🐌", 330, -130, 620).Turns(-360, .1f, 1.1f), Pic("💫", 330, 290, 260).Comes(.5f))),
            ("There's a long striped line.", "Who is thirsty?", 2, 1,
                Seen(Place.Hills, Mood.Day, Pic(WaterHole, 270, -150, 600), AsOne(SideBySide(4, 215).Select(x => Friend("🦓", x - 500, Pose.Stand, 1).FacingRight())).StridesTo(150, 0)),
                Seen(Place.Hills, Mood.Day, Pic(WaterHole, 270, -150, 600), AsOne(SideBySide(4, 250).Select((x, i) => Friend("🦓", x - 400, i == 3 ? Pose.Bow : Pose.Stand, .95f).FacingRight())), Pic("💦", 300, 100, 300).Comes(.3f))),
            ("They can smell Fox's sausage.", "And who is hungry?", 1, 4,
                Seen(Place.CampSite, Mood.Night, Friend("🐾🦁", -740, Pose.Stand, .9f).FacingRight().StridesTo(-540, Ground),
                    Friend("🐾🦁", -230, Pose.Stand, 1.1f).FacingRight().StridesTo(-60, Ground), Friend("fox", 270, Pose.Hold, 1.1f, holds: "sausage").Feels(Feeling.Scared)),
                Seen(Place.CampSite, Mood.Night, Friend("🐾🦁", -760, Pose.Jump, .9f).FacingRight(), Friend("🐾🦁", -230, Pose.Cheer, 1).FacingRight(),
                    Pic("sausage", 330, -60, 230).Moves(-215, -75, .1f, .4f), Friend("fox", 330, Pose.Run, 1.1f).Feels(Feeling.Scared).Moves(1600, Ground, .2f, .9f))),
        ];
        // The rows and Three count by this order, and the % 6 in Three is its length, so a new
        // word means changing both. For tired (3), Three takes 3, 2 and 5; their sort keys 1, 3
        // and 4 give "tired", "wet", "dirty". The offsets 5 and 2 can't give the same word twice.
        string[] How = ["fast", "thirsty", "wet", "tired", "hungry", "dirty"];
        // The right one, and two others; it lies somewhere else each time.
        string[] Three(int how) => [.. new[] { how, (how + 5) % 6, (how + 2) % 6 }.OrderBy(i => i * 5 % 7).Select(i => How[i])];
        // Now the one comes first, and now the other.
        static string[] IsOrAre(int page) => page is 1 or 2 or 4 ? ["are", "is"] : ["is", "are"];
        // Words as large as the room beside the picture.
        const float x = -42, y = 200;
        // answer holds three indexes, into text, text1 and text2. The first row has Who 1, "are"
        // second in IsOrAre(0) and "tired" first in Three(3), which makes 1, 1, 0. IsOrAre and
        // Three are called again for the answer, and that works because they give the same order
        // each time; a random shuffle in them would break it. The group and the pages share x and
        // y, so they move together.
        var part = new C9_L07_V4
        {
            m_btn = Wooden(Sentences.WordModel(74, 40)),
            s_parent = Group("sentence", x, y, 2400, 1800),
            data =
            [
                .. asked.Select((a, i) => new C9_L07_V4_Data
                {
                    question2 = a.LeadIn,
                    question = a.Question,
                    text = ["The rhinos", "The lions", "The zebras", "The antelopes", "are"],
                    text1 = IsOrAre(i),
                    text2 = Three(a.How),
                    answer = [a.Who, Array.IndexOf(IsOrAre(i), "are"), Array.IndexOf(Three(a.How), How[a.How])],
                    s_obj = Sentences.OnStage(a.Page, a.Then, x, y),
                    sound = Spoken(a.LeadIn == no ? a.Question : $"{a.LeadIn} {a.Question}"),
                }),
            ],
        };
        // Runs after the initializer because it reads the finished answer: the first row says "The
        // lions are tired." The word "are" is written out here, so answer[1] plays no part in the
        // sound.
        foreach (var page in part.data) page.audio = Spoken($"{page.text[page.answer[0]]} are {page.text2[page.answer[2]]}.");
        // The model word and the pages enter the scene through Models, the sentence group
        // directly. A new page in data comes along by itself.
        return On(Place.Hills, Scene(part, part.s_parent, Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    // They gallop: one pushes off, one flies, one lands, and sand flies behind them.
    static Node Rhinos(float goes) => AsOne(new[] { (-650, 9, Pose.Run, Feeling.None), (-290, 0, Pose.Run, Feeling.None), (90, -9, Pose.Run, Feeling.Happy) }.Select((rhino, i) => AsOne(
        Pic("💨", rhino.Item1 - 230, -240, 170).Mirrored(), Pic("💨", rhino.Item1 - 290, -190, 100).Mirrored(),
        Friend(Rhino, rhino.Item1, rhino.Item3, .95f, Ground + 10).FacingRight().Feels(rhino.Item4).Turned(rhino.Item2)).Bobs(0, 30, i * .15f))).Moves(goes, 0, .1f, 1);

    // With their noses in the water.
    static Node Drinking() => AsOne(new[] { (50, -5, 210), (195, 5, 210), (340, 5, 210), (485, -5, 210), (-370, -30, 350), (-40, -30, 350), (-450, -160, 450), (-20, -160, 450) }.Select(at => Pic("zebra eats", at.Item1, at.Item2, at.Item3).Mirrored()));

    // They all want Fox's ice cream.
    static Node Chase(float goes) => AsOne(
    [
        .. new[] { (-160, -120, .36f), (100, -130, .36f), (350, -110, .36f), (-40, -260, .42f), (220, -270, .42f), (-170, -410, .48f), (100, -420, .48f), (370, -400, .48f) }
            .Select((at, i) => AsOne(Pic("💨", at.Item1 + 230 * at.Item3, at.Item2 + 60, 170 * at.Item3), Friend("🐾🦁", at.Item1, Pose.Run, at.Item3, at.Item2).Meant()).Bobs(0, 24, i * .1f)),
        Friend("fox", -580, Pose.Run, 1.05f, holds: "🍦").Feels(Feeling.Scared),
    ]).Moves(goes, 0, .1f, 1);

    /// <summary>
    /// Named arguments skip the pose, which stays at Friend's default. V5 replaces the 1.7 with
    /// 2.3.
    /// </summary>
    static Node Elephant(float x, float size = 1.7f) => Friend("🐘", x, size: size);

    /// <summary>
    /// Seven turns in the order of the story: the pool is low, then empty, the elephant is sorry,
    /// and the shower follows. The fox wears splashes in the fifth turn so that he can be orange
    /// again in the last. The first turn has two lines, and their texts are written both with the
    /// pictures and with the speakers, so change them in both places. The brackets round the shower
    /// picture are there for the spread of Shower's drops.
    /// </summary>
    public Node V5() => OnStage(new C9_L07_V5 { flag = true }, Place.Hills,
        Turns<Mydata>(
            // All night.
            LineByLine(
                ("Is he still drinking?", Close(Mood.Night, 1.6f, -200, Drinks(200, 1250, 800, LowWater, -380), Friend("🦓", -600, size: 1.5f, y: -400).FacingRight(), Pic("🌙", -330, 400, 190))),
                ("Yes. I can hear his ears drinking, too.", Close(Mood.Night, 2, 300, Drinks(300, 1500, 700, LowWater, -400), Friend("pip", -600, Pose.Listen, 1.6f, -430)))),
            ("🦓 tired", "Is he still drinking?"),
            ("pip", "Yes. I can hear his ears drinking, too.")),
        Turns<Mydata>(
            Close(Mood.Day, 1.7f, 200, Friend("🐘", 330, Pose.Cheer, 2.6f, -520), Friend("🦓", -560, size: 1.3f).FacingRight()),
            ("🐘 happy", "Aah! That was good. Who's next?")),
        Turns<Mydata>(
            Close(Mood.Day, 1.5f, 0,
                Pic(Empty, 200, -230, 1500), Oval(240, -290, 420, 90, "#8FDDF8", "#5CB9F0"), Pic("🐟", 240, -170, 290).Turns(90, 0, .01f), Pic("☂️", 240, 60, 360),
                Friend("🦓", -560, Pose.Cheer, 1.5f, -400).FacingRight().Feels(Feeling.Surprised)),
            ("🦓 surprised", "The waterhole is empty!")),
        Turns<Mydata>(
            Close(Mood.Day, 1.9f, -200, Friend("🐘", 300, Pose.Sit, 2.5f, -430).Feels(Feeling.Shy), Friend("pip", -560, Pose.Head, 1.5f, -430).Feels(Feeling.Surprised)),
            ("🐘 shy", "Oh! Sorry! It was only a small sip.")),
        Turns<Mydata>(
            Close(Mood.Day, 1.4f, 100, Elephant(380, 2.3f).Turns(-5, .6f, .3f).Turns(5, 1, .3f).Turns(-5, 1.4f, .3f).Turns(14, 2, .6f),
                Friend("pip", -740, Pose.Eyes, 1.2f).Feels(Feeling.Asleep), AsOne(Friend("fox", -300, Pose.Eyes, 1.25f).Feels(Feeling.Asleep), Splash(-300, 20, 220), Splash(-290, 335, 110))),
            ("🐘", "One moment, please. Close your eyes!")),
        Turns<Mydata>(
            Close(Mood.Day, 1.5f, 0,
            [
                Friend("🐘", 600, Pose.Water, 2.05f, -400),
                Friend("🦁", -20, Pose.Dance, 1.2f, -420).Feels(Feeling.Happy),
                Friend(Rhino, -420, Pose.Cheer, 1.1f, -400),
                Friend("pip", -740, Pose.Jump, 1.1f, -420),
                .. Shower(330, 400),
            ]),
            ("🦁 laughs", "A shower! That's a lot of water!")),
        Turns<Mydata>(
            Close(Mood.Evening, 1.5f, 0, Friend("🐘", 560, Pose.Sit, 1.7f, -400), Friend("fox", -60, Pose.Cheer, 1.6f, -480).Feels(Feeling.Proud),
                Friend("pip", -620, Pose.Clap, 1.3f, -420), Pic("✨", -330, 260, 190), Pic("✨", 230, 330, 150)),
            ("fox proud", "I was brown, and now I'm orange again!")));

    /// <summary>
    /// Rows name their words as text, and the answer is found with Array.IndexOf. A word spelled
    /// differently from the lists would give -1 without any error. The second picture of a row
    /// mostly repeats the first with something moved or added, as Rhinos(0) becomes Rhinos(90).
    /// </summary>
    public Node V6()
    {
        // The order of who also decides how the three choices are turned from page to page, and it
        // needs at least three words, as two wrong ones are taken beside the right one.
        string[] many = ["A lot of", "A few"], does = ["are drinking", "are sleeping", "are running", "are flying"], who = ["zebras", "lions", "birds", "rhinos"];
        (string Many, string Who, string Does, Node Page, Node Then)[] seen =
        [
            ("A lot of", "zebras", "are drinking",
                AboveWords(new(Place.Hills, Mood.Evening), Plain(Mood.Evening), Pic(WaterHole, 320, -235, 840), Drinking()),
                AboveWords(new(Place.Hills, Mood.Evening), Plain(Mood.Evening), Pic(WaterHole, 320, -235, 840), Drinking(), Pic("💦", 300, 60, 260).Comes(.2f), Friend("🐘", 1300, Pose.Stand, 1).Moves(760, Ground, .1f, 1))),
            ("A few", "lions", "are sleeping",
                AboveWords(new(Place.Hills), Plain(), Acacia(0, 210, 1060), AsOne([.. SideBySide(3, 440).Select(x => Friend("🐾🦁", x - 190, Pose.Sleep, .72f, -270)), Pic("tufts", -400, -300, 1000), Pic("tufts", 330, -300, 1000)])),
                AboveWords(new(Place.Hills), Plain(), Acacia(0, 210, 1060),
                    AsOne([.. SideBySide(3, 440).Select(x => Friend("🐾🦁", x - 190, Pose.Sleep, .72f, -270)), Pic("tufts", -400, -300, 1000), Pic("tufts", 330, -300, 1000)]),
                    Friend("mouse", 340, Pose.Hush, .7f).Comes(.1f), Pic("💤", 560, 230, 230).Comes(.3f))),
            ("A lot of", "birds", "are flying",
                AboveWords(new(Place.River), Flock(0)),
                AboveWords(new(Place.River), Flock(40), Friend("fox", -60, Pose.Head, .9f).Feels(Feeling.Surprised))),
            ("A few", "rhinos", "are running",
                AboveWords(new(Place.Desert, Mood.Evening), Rhinos(0)),
                AboveWords(new(Place.Desert, Mood.Evening), Rhinos(90))),
            ("A few", "birds", "are sleeping",
                AboveWords(new(Place.Forest, Mood.Night), Bough(), AsOne(SideBySide(3, 370).Select(x => Friend("🦉", x - 100, Pose.Sleep, .8f, -70)))),
                AboveWords(new(Place.Forest, Mood.Night), Bough(),
                    AsOne(SideBySide(3, 370).Select((x, i) => i < 2 ? Friend("🦉", x - 100, Pose.Sleep, .8f, -70) : AsOne(Friend("🦉", 0, Pose.Sleep, .8f, 0)).At(x - 100, -70).Turns(180, .1f, .4f).Moves(x - 100, -120, .1f, .5f))),
                    Pic("💤", -200, 330, 230).Comes(.2f))),
            ("A lot of", "lions", "are running",
                AboveWords(new(Place.Beach), Chase(0)),
                AboveWords(new(Place.Beach), Chase(-130))),
        ];
        // Shared by the sentence group and the stage of each page, so that both shift together.
        const float y = 70;
        // The three word models are made by separate calls, since each field needs a node of its
        // own. Box() means the local function at the end of this method, not the Box with measures
        // that V2 calls.
        var part = new C9_L07_V6
        {
            s_parent = Group("sentence", 0, y, 1920, 1100),
            Lm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Bm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Rm_btn = Wooden(Sentences.WordModel(56, 70, -16)),
            Tm_btn = Box(),
            data =
            [
                .. seen.Select((s, i) =>
                {
                    // The right one lies somewhere else each time.
                    string[] three = [.. who.Where(w => w != s.Who).Take(2).Append(s.Who).OrderBy(w => (Array.IndexOf(who, w) + i) % who.Length)];
                    // For birds on the third page (i = 2) the choices are zebras, lions and birds,
                    // with the keys 2, 3 and 0, so birds comes first and the answer is 0, 0, 3.
                    // The keys can't be equal, because the places in who differ and are all
                    // shifted by the same i. many and does are the same arrays on every page.
                    return new C9_L07_V6_Data
                    {
                        s_obj = Sentences.OnStage(s.Page, s.Then, 0, y),
                        text = many,
                        text1 = three,
                        text2 = does,
                        answer = [Array.IndexOf(many, s.Many), Array.IndexOf(three, s.Who), Array.IndexOf(does, s.Does)],
                    };
                }),
            ],
        };
        // Box below is still in use although it follows the return: a local function is only
        // declared there, and the initializer above calls it.
        return On(Place.Hills, Scene(part, part.s_parent, Pages.Models([part.Lm_btn, part.Bm_btn, part.Rm_btn, part.Tm_btn, .. part.data.Select(d => d.s_obj)])));

        static Node Box() => Group("box", 0, 0, 0, 34,
            new Shape { Color = "#FFFDF5", Radius = 30, Border = 8, BorderColor = Color.Yellow, Touchable = false },
            new Node("Txt") { With = { new Label("", 56) { Weight = 800, Wrap = false, Touchable = false } } }.Fill());
    }

    // Of a big tree, whose trunk is at the edge.
    static Node Bough() => AsOne(
    [
        Stroke("M -960 560 C -900 200 -940 -200 -980 -560", 190, "#A9704A", "#7C4F33"),
        Stroke("M -930 170 C -700 60 -300 110 0 90 C 300 70 560 110 860 60", 54, "#B57C52", "#8A5838"),
        Stroke("M 420 90 C 520 140 600 150 690 190", 24, "#A9704A", "#7C4F33"),
        .. new[] { (-800, -10, 200), (-880, 330, 330), (700, -180, 190), (880, -40, 230), (800, -90, 160) }.Select(leaves => Pic("scenery/bush", leaves.Item1, leaves.Item2, leaves.Item3 * 1.3f)),
    ]);

    /// <summary>
    /// Rhino and splashes are placed round zero and then moved as one, so the mud stays on the same
    /// spots of the body wherever x is. A caller's Bobs or Sized takes the mud along too.
    /// </summary>
    static Node Muddy(float x) => AsOne(Friend(Rhino, 0, Pose.Stand, 1.25f), Splash(80, -45, 210), Splash(160, -190, 100), Splash(-100, -215, 90)).At(x, 0);

    // Mud that runs down.
    static Node Splash(float x, float y, float size) => Pic("mud that drips", x, y - size * .2f, size * 1.5f);

    // None of them flies in a row with another.
    static Node Flock(float up) => AsOne(new[] { (-770, 150), (-540, 300), (-520, 90), (-375, 260), (-255, 60), (-165, 380), (-35, 190), (90, 20), (135, 350), (260, 170), (395, 330), (400, 40) }.Select((at, i) =>
        Pic(i % 4 == 1 ? "red bird flies" : "blue bird flies", at.Item1, at.Item2 * .8f, 200 + i * 37 % 90).Moves(at.Item1 - 60, at.Item2 * .8f + up * (i % 2), .1f + i * .03f, 1.5f)));

    /// <summary>With each word that is found the picture is another one.</summary>
    static Node ByWord(params Node[] looks) => Group("by word", 0, 0, 0, 0, [new TurnsWithWords(), .. looks]);
}
