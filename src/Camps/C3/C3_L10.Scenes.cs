/*
 * Builds the eight views of a lesson about a castle of sand, V1 to V8, each a method that returns
 * a finished tree of nodes. V1 and V6 play by themselves from timed pages and spoken lines. V2 to
 * V5 first make a part, give it its answers, texts and nodes, and then hang it into a scene, where
 * the part leads the child through numbered sections. Those sections tie parallel lists together
 * by index, so told lines, cards, pictures and answers have to keep one order. The sprite for the
 * shoe is registered when the module loads, before a view can ask for it.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip and Fox build a castle of sand, and get a lake.</summary>
public sealed class C3_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sand in my shoes", "🪣");

    /// <summary>
    /// Eight entries, one for each of V1 to V8 in that order. V1 to V5 name their place again in
    /// their own code, so moving one of them means a change in both spots.
    /// </summary>
    public override Place[] Places => [Place.Park, Place.Park, Place.Beach, Place.Island, Place.Garden, Place.Playground, Place.Beach, Place.Island];

    /// <summary>
    /// Same order and same length as Places. V2, V3, V5 and V8 call Host without naming anybody,
    /// while V4 puts its pip in by name.
    /// </summary>
    public override string[] Hosts => ["pip", "rabbit", "mei", "pip", "rabbit", "snail", "fox", "pip"];

    /// <summary>
    /// The default puts the slide at the left edge of a page. Callers give another x where that
    /// side is needed, such as 520 in V6, where the swing stands on the left.
    /// </summary>
    static Node Slide(float x = -560) => Pic("🛝", x, 20, 640);

    /// <summary>
    /// x is the middle, not the left edge: SandPit(180, 1200) reaches from -420 to 780. The height
    /// of 170 around -350 puts the upper edge at -265.
    /// </summary>
    static Node SandPit(float x, float width = 900) => Pill("sand", x, -350, width, 170, "#F6D58B");

    /// <summary>
    /// The colour is part of the sprite's name. V4 writes the same name and colour out again for
    /// its big castle, so a new colour has to go there too.
    /// </summary>
    static Node SandCastle(float x, float y, float size) => Figure("sand-castle #E3AE55", x, y, size);

    /// <summary>
    /// Each page runs on its own clock, and the calls are matched by hand: a move that starts at
    /// 3.6 and lasts .8 ends at 4.4, which is when the bucket leaves the ground and the fox gets
    /// it. The stone works the same way: its last move starts at 3.4 and lasts 1, so splash and
    /// burst come at 4.4, and the castle goes at 4.7 behind the burst, which stays until 5.4.
    /// Change one time and its partners have to follow.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Ouch! I have sand in my shoes!"), ("pip", "Take them off, Fox! Let's build a castle!")],
            Page(Place.Park,
                SandPit(180, 1200),
                Friend("fox", -60, Pose.Think),
                Friend("pip", 480, Pose.Stand).Does(Pose.Cheer, 3),
                Big("👟", 220, -330, 130).Comes(3.6f),
                Big("👟", 330, -350, 130).Comes(3.9f))),
        ([("pip", "Where is my bucket?"), ("fox", "Under the slide! Here it is.")],
            Page(Place.Park,
                Slide(),
                Figure("🪣", -500, -250, 190).Moves(190, -120, 3.6f, .8f).Leaves(4.4f),
                Friend("fox", 220, Pose.Think).Does(Pose.Point, 2).Gets("🪣", 4.4f),
                Friend("pip", 640, Pose.Think).Does(Pose.Cheer, 3))),
        ([("fox", "Sand, sand, and more sand!"), ("pip", "What a beautiful castle!")],
            Page(Place.Park,
                SandPit(0, 1400),
                SandCastle(0, -230, 200).Grows(2.6f, .5f, 3.5f).Moves(0, -60, .5f, 3.5f),
                Friend("fox", -620, holds: "🪣"),
                Friend("pip", 620, Pose.Point).Does(Pose.Cheer, 3))),
        ([("snail", "Whee! I can slide, too!"), ("fox", "Oh no! Look out! A stone!")],
            Page(Place.Park,
                SandPit(420, 900),
                Slide(-430),
                SandCastle(480, -90, 430).Grows(.1f, 4.4f, .3f).Leaves(4.7f),
                Friend("snail", -560, size: .9f, y: 300).Moves(-180, -250, 1.2f, 1.5f),
                Figure("🪨", -450, 330, 130).Moves(-160, -160, 2.4f, 1).Moves(480, -190, 3.4f, 1).Turns(-500, 2.4f, 2).Sounds("fx:splash", 4.4f),
                Friend("fox", -780, Pose.Cheer).Feels(Feeling.Scared, 2.6f),
                Big("💥", 480, -130, 330).Comes(4.4f).Leaves(5.4f))),
        ([("pip", "My castle! Now it's a big hole."), ("fox", "We have a bucket! Let's make a lake!")],
            Page(Place.Park,
                SandPit(0, 1400),
                Pill("hole", 0, -340, 760, 120, "#C99A50"),
                Pill("lake", 0, -340, 740, 108, "#58BFFF").Grows(.05f, 0, .01f).Grows(1, 4, 1.5f),
                Figure("🪨", 150, -320, 120),
                Friend("pip", -620, Pose.Think).Does(Pose.Cheer, 4),
                Friend("fox", 1150, holds: "🪣").Walks(560, 1),
                Big("💦", 330, -130, 230).Comes(4))),
        ([("snail", "A lake! I can swim!"), ("fox", "And now I have water in my shoes!")],
            Page(Place.Park,
                SandPit(0, 1400),
                Pill("lake", 0, -340, 900, 130, "#58BFFF"),
                Friend("snail", -330, size: 1.1f, y: -350).Moves(20, -350, .5f, 5),
                Big("🦆", 330, -250, 170).Comes(1),
                Friend("pip", -720, Pose.Cheer),
                Friend("fox", 690, holds: "👟"),
                Big("💧", 690, -220, 90).Comes(3))));

    // The part marks its first children, one after the other, and somebody uses what is marked.
    public Node V2()
    {
        var part = new C3_L10_V2 { introSectionCount = 4, answerList = ["bucket", "swing", "stone", "slide", "sand"], rightAudio = "fx:right" };
        Tell(part,
            "This is a slide. I can slide down!",
            "This is a swing. I can swing up high!",
            "Here is the sand.",
            "My bucket is blue.",
            "And this is a big stone.",
            "I want to carry water. Where is my bucket?",
            "I want to go up and down. Where is the swing?",
            "What is grey and hard? Tap it!",
            "I want to go down fast. Whee! Where is the slide?",
            "I want to build a castle. Where is the sand?");
        // The users become children of the "right" mark, so they appear and vanish with it and
        // need no code of their own. Mark and picture share one size, and the wrong sign takes six
        // tenths of it, 288 for the slide.
        Node Thing(string name, Sprite picture, float x, float y, float size, params Node[] uses) =>
            Tappable(name, picture, x, y, size, part.buttonCallBack, Used(RightMark(size, size), uses), WrongSign(size * .6f));
        // The order is that of the first five lines told: slide, swing, sand, bucket, stone.
        // Swapping two things here without swapping their lines would mark the wrong one while it
        // is told.
        Node[] things =
        [
            Thing("slide", "🛝", -210, 0, 480,
                Friend("fox", -140, Pose.SitOnTheGround, .5f, 60).FacingRight().Feels(Feeling.Happy).Moves(0, -60, .3f, .5f).Moves(190, -190, .8f, .4f)),
            Thing("swing", "swing", 340, -5, 480,
                Friend("pip", 0, Pose.Sit, .5f, -185).Feels(Feeling.Happy).Moves(70, -150, .1f, .6f).Moves(-70, -150, .7f, .9f).Moves(0, -185, 1.6f, .5f)),
            Thing("sand", "sand", -170, -260, 290,
                SandCastle(0, 40, 250).Grows(.2f, 0, .01f).Grows(1, .1f, .7f)),
            Thing("bucket", "🪣", 740, -215, 230,
                Friend("mouse", 60, Pose.Carry, .85f, -120, "🪣").Moves(-110, -120, .2f, 1.2f)),
            Thing("stone", "🪨", 330, -265, 230,
                Friend("snail", 0, size: .75f, y: 40).Feels(Feeling.Happy)),
        ];
        // The first thing is told at once, so its mark is already showing when the scene opens.
        things[0]["right"].Show();
        // Between the ropes of the swing there is nothing but air.
        part.ButtonList = [.. things.Where(t => t.Name != "swing")];
        // The things come before the host because the part counts its children from the front.
        // Anything put ahead of them would shift the marks by one.
        return On(Place.Park, Scene(part, [.. things, Host()]));

        // Hands back the same mark it was given, so that the call fits inside the one that builds
        // the thing. With nobody to add, the mark stays as it was.
        static Node Used(Node mark, Node[] by)
        {
            foreach (var who in by) mark.Add(who);
            return mark;
        }
    }

    /// <summary>
    /// Every right tap drops a small copy of the picture into the bucket, three to a row: the first
    /// lies at x -58 and y 118, the fourth begins a new row at y 164. Crab and fish jump out again
    /// after 1.2 seconds, and being asked last they leave no hole among the others.
    /// </summary>
    public Node V3()
    {
        // The part knows the crab and the fish by the names of their sprites. With other pictures
        // here they would stay in the bucket like the rest.
        var part = new C3_L10_V3();
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
            [
                ("shell", "🐚", -455, -165, 215),
                ("crab", "🦀", -290, -275, 205),
                ("ball", "⚽", -110, -160, 205),
                ("stone", "🪨", 55, -275, 210),
                ("shoe", "👟", 230, -160, 215),
                ("sand", "sand", 410, -275, 250),
                ("fish", "🐠", 600, -170, 215),
            ];
        // The questions have their own order, from sand to fish, but the replies follow the list
        // of things: the first reply is the shell's, though the shell is asked third. A new thing
        // needs its reply at the same position.
        var scene = part.Around([Host(Pose.Wave)], things,
            ("Take the bucket! First we need sand. Tap it!", "sand"),
            ("It's hard and grey. Put the stone in the bucket.", "stone"),
            ("s, s, shell! I can hear the sea in it.", "shell"),
            ("Where is my shoe?", "shoe"),
            ("We want to play. Where is the ball?", "ball"),
            ("Careful! It can pinch you!", "crab"),
            ("It can't walk. Put it back in the sea!", "fish"))
            .Replies("I can hear the sea!", "Hello, crab! Don't pinch me!", "Catch! One, two, three!",
                "Plop! The stone is heavy.", "Here it is! It's full of sand.", "A bucket full of sand!", "Swim, little fish!");
        // The part switches between the two children by name: "stand" is the resting bucket,
        // "anim" the jumping one, and just one of them is active after each switch. Both names are
        // checked in Lacks, so they have to stay.
        part.bucketObj = scene.Add(Group("bucket", 800, -240, 230, 230,
            Named("stand", Pic("🪣", 0, 0, 220)),
            Later("anim",
                Group("", 0, 0, 230, 230,
                    Pic("🪣", 0, 0, 240),
                    new Animator { Motions = [new()
                    {
                        // The motion loops for as long as "anim" is active, which is longer than
                        // one round of .6 seconds. Height and turn therefore end at 0, where they
                        // began, or the bucket would jerk at each repeat.
                        Name = "jump",
                        Length = .6f,
                        Loop = true,
                        Tracks =
                        [
                            Track.Of("🪣", Moves.Y, (0, 0), (.25f, 30), (.5f, 0)),
                            Track.Of("🪣", Moves.Turn, (0, 0), (.15f, 6), (.4f, -6), (.6f, 0)),
                        ],
                    }] }))));
        // The bucket hangs 100 to the left of the finger but is 230 wide, so its right edge
        // reaches 15 past the finger. If it took touches, it would catch the taps meant for the
        // cards.
        part.bucketObj.Touchable = false;
        return On(Place.Beach, scene);
    }

    /// <summary>
    /// The sections 0 to 4 tell the five things, and the first four cards glide to their places
    /// meanwhile. Section 5 is the wind: the cards go home, all but the stone can be dragged, and
    /// the questions begin. The stone must stay last in the list, since the code here and in the
    /// part leaves out the last one by position; its coordinates and its empty question are not
    /// read.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, float X, float Y, string Told, string Asked)[] things =
        [
            ("flag", "🚩", 20, 375, "The flag goes up here, on the top.", "Where does the flag go?"),
            ("window", "🪟", 20, 190, "Now the window. The princess can look out!", "What comes next? Put the window in."),
            ("door", "🚪", 20, -20, "The door goes here. Knock, knock!", "How can we go in? Bring the door!"),
            ("shell", "🐚", -270, 90, "A shell for the wall. It's so pretty!", "Now the shell."),
            ("stone", "🪨", 0, 0, "And the stone? No, no, no! Not on my castle!", ""),
        ];
        const float size = 185;
        // Here the count is the full number of told things, 5, because the part treats the section
        // with just that number as the wind.
        var part = new C3_L10_V4 { isGlad = true, introSectionCount = things.Length };
        // The types run from 1 to 5 in the order of the list. No card can be dragged yet; the part
        // allows it for all but the last when the telling is over.
        part.cards = [.. things.Select((t, i) => DragCard(t.Name, size, size, t.Picture)
            .Add(new Item { itemType = (Item.ItemType)(i + 1), isDraggable = false }))];
        Living.WithoutBacks(part.cards.Select(c => c.Node));
        // The child is asked in the order of the telling, types 1 to 4. The stone's type 5 is
        // missing here and in the slots, so no place accepts it.
        part.answerTypeList = [.. part.cards[..^1].Select(c => c.itemType)];
        Node[] places = [.. things.SkipLast(1).Select((t, i) => Gap($"place of {t.Name}", size, size).At(t.X, t.Y)
            .Add(new Slot { acceptedItemType = part.cards[i].itemType }).Node)];
        // Five homes in a row, 250 apart, from -480 to 520. With cards 185 wide that leaves 65
        // between neighbours.
        Node[] homes = [.. part.cards.Select((c, i) => Home(c.Node, -480 + i * 250, -255))];
        // The part looks up a card's goal by its section, so the four places come first, in card
        // order. The stone's entry is its own home, which keeps the list as long as the cards.
        part.itemTranforms = [.. places, homes[^1]];
        // Ten lines: 0 to 4 tell, 5 is the wind, 6 to 9 ask for the four cards. The wind has to
        // stay between the two groups, at the index that equals the section count.
        Tell(part, [.. things.Select(t => t.Told), "Oh! The wind! Can you build it again?", .. things.SkipLast(1).Select(t => t.Asked)]);
        return On(Place.Island,
            Scene(part,
                Named("excercise",
                    new Node { With =
                    {
                        Pic("sand-castle #E3AE55", 20, 130, 640),
                        places,
                        homes,
                        Friend("pip", -760, Pose.Point),
                        Friend("fox", 760, Pose.Cheer, .9f),
                    } }.Fill())));
    }

    /// <summary>
    /// Four words are told with their pictures, then asked in the same order with a letter missing.
    /// So there are eight sections, and word i is told in section i and asked in section i + 4.
    /// </summary>
    public Node V5()
    {
        (string Word, string Gap, string Letter, Sprite Picture, string Line)[] words =
            [
                ("sand", "_and", "s", "sand", "Sand. I like to play in the sand."),
                ("nest", "ne_t", "s", "🪺", "Nest. The bird has a nest."),
                ("stone", "sto_e", "n", "🪨", "Stone. The stone is hard."),
                ("bucket", "bu_ket", "c", "🪣", "Bucket. My bucket is blue."),
            ];
        // The same object goes into the card below and into the part, which only swaps its sprite
        // from section to section.
        var picture = new Picture("sand") { Touchable = false };
        // Both texts lie on the same spot, so only one may hold words at a time. The part empties
        // the gap text when it fills in the green one, and clears that again before the next
        // question.
        var (gap, whole) = (Text("", 150, 0, 0, 700, 190, weight: 800), Text("", 150, 0, 0, 700, 190, Color.Green, weight: 800));
        var part = new C3_L10_V5
        {
            introSectionCount = 3,
            answerList = [.. words.Select(w => w.Letter)],
            _image = picture,
            putText = gap.Get<Label>(),
            correctTxt = whole.Get<Label>(),
            rightAudio = Spoken("That's right."),
            wrongAudio = Spoken("No, that's not right."),
        };
        // The list holds the words twice because the part looks up the picture by section, asking
        // sections included. With the words just once, section 4 would find nothing and the card
        // would go blank.
        part._sprites = [.. words.Concat(words).Select(w => w.Picture)];
        // The first four are the telling, the last four the questions. The answer here is the
        // whole word, shown after a right tap; the letter to tap comes from answerList.
        part.problems =
        [
            .. words.Select(w => Ask(w.Line)),
            .. words.Select(w => new Question
            {
                _questionText = w.Gap,
                _questionAudio = Spoken($"{w.Word}. Which letter is missing?"),
                _answer = w.Word,
            }),
        ];
        // Word and letters stay hidden during the telling, and the part shows both when the
        // questions begin.
        part.textPanel = Later(Panel("word", 380, 265, 740, 220, Color.White, gap, whole));
        // Each panel is named after its letter, the same text that answerList holds. The letter t
        // answers none of the words and is there to mislead. Zip stops at the shorter list, so a
        // fifth letter would be dropped unless the 4 grows too.
        part.letterPanel = Later(Group("letters", 380, 45, 900, 190,
        [
            .. new[] { "n", "s", "t", "c" }.Zip(
                SideBySide(4, 215),
                (letter, x) => Panel(letter,
                    x, 0, 190, 190, Color.Yellow,
                    RightMark(190, 190),
                    Text(letter, 130, 0, 8, 180, 180, weight: 800),
                    WrongSign(110)).Calls(part.buttonCallBack)),
        ]));
        return On(Place.Garden,
            Scene(part,
                Host(),
                Friend("snail", 560, size: .85f),
                Friend("mouse", 250, Pose.Wave, .5f),
                Panel("card", -270, 100, 480, 520, Color.White, new Node("picture") { With = { picture } }.Fill(50)),
                part.textPanel, part.letterPanel));
    }

    // Somebody has moved in.
    public Node V6() => Dialogue(
        ("pip happy points right at -640", "Fox, can you swing?", "snail size .6 at 445 -315, shoe of a fox at 420 -290 size 1.1, fox at 60"),
        ("fox laughs sits at -330 -190", "Yes, I can! Up, up, up! Whee!", "sand at -250 -330 size .45, pip laughs"),
        ("pip surprised points right", "Where are your shoes?", "fox happy sits"),
        ("fox points sits right", "They are under the slide.", "pip happy"),
        ("pip surprised kneels at 130", "Oh! Who is that in your shoe?", "snail up 75, fox surprised sits, sand goes"),
        ("snail happy up 35", "It's me! I like my new house!", "pip laughs stands, fox surprised stands at -200 -345"),
        ("fox worried at 120", "But there is sand in it!",
            "pip at -250, shoe of a fox at 330 -60 turns 120, sand comes at 470 -300 size 1.1, snail at 660 -345"),
        ("snail tired at 470 -262", "I know. It's my bed!",
            "shoe of a fox at 200 -290 size .7 turns 0, fox laughs, pip laughs, 💤 at 590 -130 size .4"))
        .Behind(Pic("swing", -330, 60, 700), Slide(520));

    // The finger writes into the sand.
    public Node V7()
    {
        var scene = Tracing(
            ("s", new("sand", "sand", "s, s, sand!", "")),
            ("s", new("sun", "☀️", "s, s, sun!", "")),
            ("S", new("slide", "🛝", "s, s, slide!", "")));
        // The same yellow as the sand pit of V1, so that the paper looks like sand.
        scene["paper"].Get<Shape>()!.Color = "#F6D58B";
        var guide = scene.Below<LetterGuide>()!;
        // A darker tone than the paper, so that the letter to trace stands out from the sand.
        guide.Tint = "#E0B565";
        return scene;
    }

    // A playground by the sea: what is found is used at once.
    public Node V8() => Closing(new C3_L03_V8().LooksFor(Place.Beach, [Host()],
        [
            Playing("slide", "🛝",
                -190, 40, 470,
                slide => slide,
                Friend("panda", -130, Pose.SitOnTheGround, .5f, 90).FacingRight().Feels(Feeling.Happy).Moves(10, -30, .1f, .5f).Moves(160, -170, .6f, .4f)),
            Playing("swing", "swing",
                380, 60, 520,
                swing => swing,
                Friend("rabbit", 380, Pose.Sit, .52f, -140).Feels(Feeling.Happy)
                    .Moves(450, -105, .1f, .4f).Moves(310, -105, .5f, .7f).Moves(380, -140, 1.2f, .4f)),
            Playing("sand", "sand",
                -60, -265, 290,
                sand => sand.Leaves(.4f),
                SandCastle(-60, -215, 290).Comes(.4f),
                Pic("🦀", 110, -290, 130).Comes(.8f)),
            Playing("bucket", "🪣",
                350, -255, 220,
                bucket => bucket.Turns(75, 0, .3f),
                Pic("💦", 210, -250, 180).Comes(.3f),
                Pic("🐠", 210, -260, 120).Comes(.4f).Moves(130, -120, .4f, .4f).Moves(60, -290, .8f, .4f)),
            Playing("stone", "🪨",
                780, -225, 240,
                stone => stone.Moves(740, 200, 0, .4f).Moves(690, -30, .4f, .3f).Leaves(.75f),
                Pic("💦", 690, 20, 230).Comes(.75f).Sounds("fx:splash", .7f)),
        ],
        ("Push me! Up I go, and back again.", "swing"),
        ("Climb up first. Then whee, down!", "slide"),
        ("Oh no! My shoes are full of it.", "sand"),
        ("Fill it with water or sand.", "bucket"),
        ("It's grey. Don't drop it on your foot!", "stone"),
        ("It's soft and yellow. Let's build a castle!", "sand"),
        ("I can swing! What do I need?", "swing"),
        ("Where is my bucket? It's blue.", "bucket"),
        ("It's hard. Plop! It falls into the sea.", "stone"),
        ("Up the ladder, and down again! Find the slide.", "slide")), Grows.Sandcastle).Ends("pip", "Look! Somebody lives here.");

    /// <summary>
    /// The runtime calls this once, before other code of the module is used. V6 names this sprite
    /// inside its stage directions, where the compiler can't check it, so a new name has to be
    /// changed there by hand.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("shoe of a fox", 512, () => Group("", 0, 0, 500, 500, Pic("👟", 0, 0, 480)));
}
