/*
 * Makes up a whole lesson about a noisy home and a grandfather asleep: its cover, places, hosts
 * and words, then eight scenes that run from a story through practice, song, talk and games to a
 * closing quiz. The same acts (cook, read, sing, dance, sweep) and the chair return in nearly all
 * of them, often as names that join a question to its answer. InHisChair draws Grandpa wherever he
 * sits, and Snoring builds on it. Paint registers three pictures under constant names when the
 * module loads, and V4 and V6 then use them by name. V2 and V4 both lean on the order of words.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei's home is full of noise: everybody cooks, sings, dances and sweeps. And Grandpa? He sleeps in his chair.</summary>
public sealed class C2_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sleep well, Grandpa!", "🪑");

    /// <summary>
    /// One place for each of V1 to V8, in that order: the sixth, Bedroom, belongs to V6. Several
    /// scenes also name their place themselves, so a change here must be made there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Garden,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.LivingRoom,
    ];

    /// <summary>
    /// Runs in step with Places, eight entries for eight scenes: the sixth, mum, goes with V6 in
    /// the bedroom.
    /// </summary>
    public override string[] Hosts => ["mei", "mum", "jun", "grandma", "mei", "mum", "jun", "mei"];

    /// <summary>
    /// The order matters: V4 takes pictures by index (2 read, 4 dance, 5 sweep), and V2 lists its
    /// pages, voices and living figures in the same order. The last text of each word stops where
    /// the word itself would come: "He sits in his …" wants chair.
    /// </summary>
    static readonly Word[] words =
    [
        new("chair", "🪑", "It's Grandpa's chair.", "Grandpa is tired. He sits in his …"),
        new("cook", Doing("mum", Pose.Cook), "I cook in the kitchen.", "We want soup! Mum can …"),
        new("read", Doing("grandma", Pose.Read), "I read a book.", "It's a new book! Grandma can …"),
        new("sing", Doing("dad", Pose.Sing), "I sing a song.", "La, la, la! Dad can …"),
        new("dance", Doing("👶🏻", Pose.Dance), "I dance with my friends.", "The music is good! The baby can …"),
        new("sweep", Doing("jun", Pose.Sweep), "I sweep the floor.", "The floor isn't clean. Jun can …"),
    ];

    /// <summary>Grandpa in his chair: awake, or further and further away.</summary>
    static Node InHisChair(float x, Pose pose = Pose.Sit, bool asleep = false, float lean = 0, Sprite? holds = null)
    {
        // Sleep and lean are set on the person alone, so he tips over while the chair stays
        // upright. Friend has to give a node with an Actor, or this line fails.
        var grandpa = Friend("grandpa", 0, pose, .92f, 25, holds);
        (grandpa.Get<Actor>()!.IsAsleep, grandpa.Angle) = (asleep, lean);
        // The order puts him in the chair: the back comes before him, the seat and arms after him,
        // so they cover his lower part. It stands on Ground; callers who want it elsewhere move it
        // with At.
        return Group("chair and grandpa", x, Ground, 0, 0,
            Panel("back", 0, 250, 330, 420, "#8C5BB8"),
            grandpa,
            Panel("seat", 0, 30, 350, 110, "#A274CF"),
            Panel("arm", -190, 105, 75, 250, "#8C5BB8"),
            Panel("arm", 190, 105, 75, 250, "#8C5BB8"));
    }

    /// <summary>He snores, and something light flies up each time.</summary>
    static Node Snoring(float x)
    {
        var feather = Pic("white feather", 30, 560, 120);
        // A snore begins at .6, 2, 3.4 and so on until 9. Each bob lasts .6, so the feather rests
        // for .8 before the next. The picture on the wall in V1 wobbles at .8, 2.2, 3.6 and 5,
        // each .2 after a snore; change the two together.
        for (var at = .6f; at < 9; at += 1.4f) feather.Bobs(0, 120, at, .6f);
        // The feather becomes part of the chair's group, so it keeps its place over him when V6
        // and V8 move or shrink the whole.
        return InHisChair(x, asleep: true, lean: -7).With(feather);
    }

    /// <summary>
    /// Names under which Paint registers the pictures. V4 writes the first two into its script and
    /// V6 hands the third to Found, so the constants keep both ends spelt alike.
    /// </summary>
    const string FromBehind = "chair from behind", Asleep = "Grandpa asleep", Pair = "red shoes";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// by the time a scene asks for them. It must stay static, without parameters and at least
    /// internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The head comes first and the chair over it. The chair's top edge is at -70 + 235 = 165,
        // and the head reaches from 75 to 305, so only its upper part looks out.
        Sprite.Paint(FromBehind, 768, () => Group("", 0, 0, 700, 700,
            Oval(0, 190, 230, 230, "#F7C8A8", "#EFB48F"),
            Oval(-104, 170, 50, 110, "#D8DCE6"),
            Oval(104, 170, 50, 110, "#D8DCE6"),
            Box(0, -70, 380, 470, 90, "#A274CF", "#8C5BB8"),
            Box(0, -70, 280, 370, 60, "#B58CDD", "#9A6AC4"),
            Box(-200, -165, 75, 270, 34, "#8C5BB8"),
            Box(200, -165, 75, 270, 34, "#8C5BB8")));
        // The chair is first moved down from Ground to -440 and then enlarged, so that sleeper and
        // chair fill the square with the butterfly near the top.
        Sprite.Paint(Asleep, 768, () => Group("", 0, 0, 900, 900,
            Larger(InHisChair(0, asleep: true, lean: -7).At(0, -440), 1.3f),
            Pic("🦋", 76, 158, 100)));
        // One shoe drawn twice, shifted by 90 and 60 in opposite directions, makes a pair. It is
        // what is looked for in V6.
        Sprite.Paint(Pair, () =>
        [
            Pic("👠", -90, 60, 400),
            Pic("👠", 90, -60, 400),
        ]);
    }

    /// <summary>Dad sings in the bathroom's bath, with foam on his head: only what is above the water is seen.</summary>
    static Node InTheBath() => Group("bather", 690, 0, 0, 0,
        Group("water", 0, 335, 640, 600, new Mask(), Friend("dad", -30, Pose.Sing, .9f, -560, wears: "☁️").Dressed(Role.Of("dad").Skin)),
        Pic("🫧", -150, 60, 150).Moves(-220, 330, .5f, 5),
        Pic("🫧", 130, 60, 120).Moves(200, 360, 1.5f, 5));

    /// <summary>
    /// Sets the zoom on the node it is given and hands the same node back, so that it fits inside
    /// an expression. It makes no copy, replaces an earlier zoom, and makes things smaller below 1,
    /// as most callers here want.
    /// </summary>
    static Node Larger(Node piece, float zoom)
    {
        piece.Zoom = zoom;
        return piece;
    }

    /// <summary>
    /// Only x is free, since the heap lies at a fixed height near the floor. The smaller, paler
    /// oval sits 28 higher on the first and gives it a top. Callers say when it comes or leaves.
    /// </summary>
    static Node Dust(float x) => Group("dust", x, -315, 0, 0,
        Oval(0, 0, 260, 90, "#C9B8A4", "#A8957F"),
        Oval(-20, 28, 150, 80, "#D6C7B5", "#B5A28C"));

    /// <summary>
    /// Each entry pairs the spoken lines with a page, and the times on a page must agree with one
    /// another. In the living room vase and apple jump together at 2.8, 3.4 and 4, and Mei listens
    /// from 3.2. In the bedroom the heap leaves at 2.7 and three others come at 2.8, 3 and 3.2, as
    /// if blown about. In the garden the dog stands between two bushes, so it is hidden until it
    /// moves up at 2.2; Mei laughs at 2.4.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Good morning! This is my home."), ("mei surprised", "Listen! It's loud!")],
            Page(Place.LivingRoom,
                Friend("mei", -900, size: 1.1f).Walks(-200).Does(Pose.Listen, 3.2f),
                Table(420, Ground, 460, 230),
                Pic("vase", 340, -10, 240).Bobs(0, 70, 2.8f, .15f).Bobs(0, 70, 3.4f, .15f).Bobs(0, 70, 4, .15f).Sounds("fx:bounce", 2.8f),
                Pic("🍎", 530, -60, 130).Bobs(0, 90, 2.8f, .15f).Bobs(0, 90, 3.4f, .15f).Bobs(0, 90, 4, .15f))),
        ([("mei", "Mum cooks in the kitchen."), ("mum", "Soup, soup, soup! Boom, boom, boom!")],
            Page(Place.Kitchen,
                Friend("mum", 60, Pose.Drum, 1.15f),
                Pic("pot", 60, -195, 570),
                Pic("pot", -400, -270, 250).Wobbles(8, 2.4f).Wobbles(8, 3).Wobbles(8, 3.6f),
                Pic("frying-pan", 500, -260, 270).Wobbles(8, 2.6f).Wobbles(8, 3.2f).Wobbles(8, 3.8f),
                Friend("mei", -700, Pose.Ears))),
        ([("mei", "Dad sings in the bathroom."), ("dad", "La, la, la! I like songs!")],
            Page(Place.Bathroom,
                InTheBath(),
                Friend("mei", -230, Pose.Ears, 1.1f).Feels(Feeling.Laughs))),
        ([("mei", "Jun sweeps, and the baby dances."), ("jun surprised", "No, no! Don't dance here!")],
            Page(Place.Bedroom,
                Friend("jun", -360, Pose.Sweep, 1.1f).Does(Pose.Head, 2.8f),
                Dust(120).Leaves(2.7f),
                Friend("👶🏻", 760, Pose.Dance, 1.1f).Walks(120, .8f).Walks(480, 3.4f),
                Pic("💨", 60, -250, 260).Comes(2.7f).Leaves(4),
                Dust(-80).Comes(2.8f),
                Dust(300).Comes(3),
                Dust(700).Comes(3.2f))),
        ([("mei", "And Grandpa? Where is Grandpa?")],
            Page(Place.Garden,
                Pic("bush", 420, -230, 380),
                Pic("🐕", 420, -230, 200).Appears(2.2f).Moves(420, -20, 2.2f, .4f),
                Pic("bush", 420, -260, 380),
                Friend("mei", -900, size: 1.1f).Walks(-200).Does(Pose.Think, .9f).Does(Pose.Laugh, 2.4f))),
        ([("mei", "Sh! He sleeps in his chair."), ("mei", "Sleep well, Grandpa!")],
            Page(Place.LivingRoom,
                Framed("🌈", 90, 330, 190).Wobbles(9, .8f).Wobbles(9, 2.2f).Wobbles(9, 3.6f).Wobbles(9, 5),
                Friend("mum", -430, Pose.Mouth, .92f),
                Friend("dad", 560, Pose.Mouth, .92f),
                Snoring(90),
                Friend("mei", -740, Pose.Mouth),
                Friend("👶🏻", 360, Pose.Mouth),
                Friend("jun", 815, Pose.Mouth, .8f))));

    /// <summary>
    /// Three layers, each smaller than the last: for size 190 the wood is 190, the pale mount 150
    /// and the picture 130. A size must be well over 60, or nothing is left for the picture.
    /// </summary>
    static Node Framed(Sprite picture, float x, float y, float size) => Group("picture", x, y, size, size,
        Box(0, 0, size, size, 18, "#C98E5C"),
        Box(0, 0, size - 40, size - 40, 8, "#FFF6E6"),
        Pic(picture, 0, 0, size - 60));

    // The family's pictures hang on the kitchen wall, and Mei does what they do.
    static Node OnTheWall(Node who, Pose pose) => Page(Place.Kitchen,
        Box(190, 80, 960, 820, 40, "#FFD45E", "#E8A52E"),
        Group("painted", 190, 80, 860, 720, new Mask { Radius = 20 }, Box(0, 0, 860, 720, 0, "#FFF6E6", "#FFE0C2"), who),
        Friend("mei", -640, pose, .95f));

    public Node V2()
    {
        // The six pages and the six voices follow the order of words. The baby's page is told by
        // mei. For chair and cook Mei waves and claps instead of doing what the picture shows.
        var scene = StagedIn(Staging.Gallery, () => Practise(words)).ToldOn(
            OnTheWall(InHisChair(0).At(0, -300), Pose.Wave),
            OnTheWall(Friend("mum", 90, Pose.Cook, y: -320), Pose.Clap),
            OnTheWall(Friend("grandma", 0, Pose.Read, y: -320), Pose.Read),
            OnTheWall(Friend("dad", 0, Pose.Sing, .95f, -330), Pose.Sing),
            OnTheWall(Friend("👶🏻", 0, Pose.Dance, 1.4f, -300), Pose.Dance),
            OnTheWall(Friend("jun", 60, Pose.Sweep, 1.1f, -300), Pose.Sweep)).ToldBy("grandpa", "mum", "grandma", "dad", "mei", "jun");
        // Whoever is found begins to move in the frame.
        Node[] alive =
        [
            Larger(InHisChair(0, asleep: true, lean: -7).At(0, -105), .3f),
            Friend("mum", 25, Pose.Cook, .3f, -95),
            Friend("grandma", 0, Pose.Read, .31f, -90),
            Friend("dad", 0, Pose.Sing, .3f, -95),
            Friend("👶🏻", 0, Pose.Dance, .42f, -90),
            Friend("jun", 15, Pose.Sweep, .34f, -90),
        ];
        // Zip joins cards and figures by position and stops at the shorter list, so a seventh word
        // would get a card that stays still. The figures are about a third of full size to fit a
        // card. The names in brackets must match those that Practise gives its nodes.
        foreach (var (card, who) in scene["answers"]["cards"].Children.Zip(alive))
        {
            card.Add(Later(who));
            // The figure is put into the card hidden, and this part, which sits on the card's
            // right mark, is told what to wait for and whom to wake. Both must refer to the very
            // node added above.
            card["right"].Add(new ComesAlive { Waits = card["face"], Does = who, Stays = false });
        }
        return scene;
    }

    /// <summary>
    /// The picture of each line is a function, so it is built only when its page is put together
    /// below.
    /// </summary>
    public Node V3()
    {
        (string Line, string Singer, Place Place, Func<Node> Who)[] song =
        [
            ("Cook, cook, cook! Mum cooks for me.", "mum", Place.Kitchen, () => Friend("mum", 0, Pose.Cook, 1.15f)),
            ("Read, read, read! I read to you.", "mei", Place.Bedroom, () => Friend("mei", -100, Pose.Read, 1.2f)),
            ("Sing, sing, sing! Dad sings a song.", "dad", Place.Bathroom, () => InTheBath().With(Friend("mei", -920, Pose.Dance, 1.1f))),
            ("Dance, dance, dance! The baby, too!", "mei", Place.LivingRoom, () => Friend("👶🏻", -60, Pose.Dance, 1.5f)),
            ("Sweep, sweep, sweep! We sweep the floor.", "jun", Place.Kitchen, () => Friend("jun", 0, Pose.Sweep, 1.2f)),
            ("Sh, sh, sh! Hear Grandpa snore!", "mei", Place.LivingRoom, () => Snoring(60)),
        ];
        // Singers go in as one text with commas, one name for each line, in the same order as the
        // lines. A name too many or too few would shift the voices.
        var sheet = new SongSheet(string.Join(',', song.Select(s => s.Singer)), "harvest", [.. song.Select(s => s.Line)], hasEcho: false);
        // Text, voice and start time share an index. The times are read from the sheet, not
        // written by hand, so they follow the song when a line changes.
        var part = new C2_L13_V3
        {
            textList = [.. song.Select(s => s.Line)],
            voices = [.. sheet.Lines.Select(l => l.Voice)],
            times = [.. sheet.Lines.Select(l => l.At)],
        };
        // Each page is named after the text before the first comma: "Cook, cook, cook! …" becomes
        // Cook. Indexes 2 and 5, the bath and the snoring, go without notes: a null stands in
        // their place. All pages wait under Later and bring their own backdrop.
        part.actionList = [.. song.Select((line, i) => Later(new Node(line.Line.Split(',')[0])
        {
            With =
            {
                new Backdrop(line.Place),
                sheet.Dance,
                line.Who(),
                i is 2 or 5 ? null : Figure("🎵", 560, 260, 150),
                i is 2 or 5 ? null : Figure("🎶", -620, 250, 170),
            },
        }.Fill()))];
        // Mei and Jun dance here until the first page is shown. The pages come after them in the
        // list, so a page's backdrop covers the two.
        var scene = Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            Friend("mei", -300, Pose.Dance),
            Friend("jun", 300, Pose.Dance),
            .. part.actionList,
        ]);
        // The music comes from the same sheet as the times; another clip would leave the words out
        // of step.
        scene.Need<Speaker>().Clip = sheet.Music;
        return scene;
    }

    /// <summary>
    /// The third text of a line changes the stage. The first one sets Grandpa's chair with its back
    /// to us, and the last turns it round under the words "very, very good" to show that he is
    /// asleep. The answer to each question must be the name of one of the four cards; sweep is
    /// there only as a wrong choice.
    /// </summary>
    public Node V4() => TalkAndAsk(
        [
            ("grandma happy points", "Do you like songs, Jun?", $"{FromBehind} at 20 -80 size 1.5, 📻 at -270 -270 size .5"),
            ("jun happy dances", "Yes, I do! I sing, and I dance!", "grandma claps"),
            ("grandma content reads", "I like books. I read to Grandpa every day.", "📻 goes"),
            ("jun happy sitontheground", "Is it a good book, Grandpa?"),
            ("grandma stands mouth", "Sh! It's very, very good.", $"{FromBehind} becomes {Asleep} at 20 -45 size 1.8, jun laughs"),
        ],
        [("read", words[2].Picture), ("chair", "🪑"), ("dance", words[4].Picture), ("sweep", words[5].Picture)],
        ("Grandma opens her book. What does she do?", "read", "Yes! She reads to Grandpa."),
        ("The radio is on! What does Jun do?", "dance", "Yes! He can't stop his feet."),
        ("Grandpa is asleep. Where is he?", "chair", "Yes! In his chair, in the sun."));

    /// <summary>Hops, sways or goes to and fro as soon as it may, on and on.</summary>
    static Node Lively(string who, float x, Pose pose, Moves how, float by, float length, float size = .7f)
    {
        Track Of(params (float, float)[] keys) => Track.Of(who, how, keys);
        // The friend stands at 0, 0 in the group, so the keys are distances from the group's own
        // place. For Jun, by 60 and length 1.6 mean 60 to the right at .4, back at .8, 60 to the
        // left at 1.2 and home at 1.6.
        return Group($"lively {who}", x, Ground, 0, 0, Friend(who, 0, pose, size, 0), new Animator
        {
            Motions =
            [
                new() { Name = "still", Length = .1f, Tracks = [Of((0, 0))] },
                new()
                {
                    Name = "lively",
                    When = "anim",
                    Length = length,
                    Loop = true,
                    Tracks = [Of((0, 0), (length / 4, by), (length / 2, 0), (length * .75f, how == Moves.Y ? by : -by), (length, 0))],
                },
            ],
        });
    }

    public Node V5()
    {
        // Marks without a picture, used as ends for the two moves. Mum walks from -390 to -610 and
        // so stops 60 before the table, whose right edge is at -800 + 130 = -670.
        Node stove = Group("at the stove", -610, Ground, 0, 0), ball = Group("at the ball", 250, -255, 0, 0);
        var mum = Friend("mum", -390, Pose.Hold, .74f, holds: "🥕");
        mum.Add(new C2_L13_V5_Move { target = stove });
        // The runner starts switched off and shows the first of its four pictures. At .11 each, a
        // full round of steps takes .44. The move is told to stop the steps and leave the standing
        // dog as the last picture.
        var dog = Group("dog", -850, -255, 200, 200, new Picture("dog runs 0"), new CharAnim
        {
            charSprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")],
            anim_interval = .11f,
            Enabled = false,
        },
            new C2_L13_V5_Move { target = ball, time1 = 1.8f, isAnimStop = true, lastSprite = "🐕" });
        // Made before grandpa because his part needs it; the same node goes into the scene below,
        // hidden by Later.
        var nap = Big("💤", 250, 250, 170);
        // The order of the frames tells the little story: newspaper, hand at his mouth, asleep,
        // then asleep and leaning by -8. Only the first is seen at the start.
        var grandpa = Group("grandpa", 0, 0, 0, 0, new C2_L13_V5_Grandfather { endGrandObj = nap },
            Frame(Pose.Hold, false, 0, "📰"), Later(Frame(Pose.Mouth, false, 0)), Later(Frame(Pose.Sit, true, 0)), Later(Frame(Pose.Sit, true, -8)));
        (string Who, string Line, Node Acts)[] items =
        [
            ("mei", "Mum cooks soup. She goes to the pot.", mum),
            ("mei", "Dad sings a song.", Lively("dad", -165, Pose.Sing, Moves.Turn, 7, 1, .6f)),
            ("mei", "Jun sweeps the floor.", Lively("jun", 540, Pose.Sweep, Moves.X, 60, 1.6f)),
            ("mei", "The baby dances.", Lively("👶🏻", 830, Pose.Dance, Moves.Y, 70, .9f, .8f)),
            ("mei", "The dog runs to the ball.", dog),
            ("mei", "And Grandpa reads. Oh! Sleep well, Grandpa!", grandpa),
        ];
        // All three arrays come from items, so line, voice and act with the same index belong
        // together.
        var part = new C2_L13_V5
        {
            contents = [.. items.Select(i => i.Line)],
            clips = [.. items.Select(i => Spoken(i.Line, i.Who))],
            objs = [.. items.Select(i => i.Acts)],
        };
        // The first four acts go in by slice; grandpa stands before them and the dog after the
        // ball, so that each is covered or covers as it should. Put new acts after the fourth, or
        // change the slice.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            stove,
            ball,
            Table(-800, Ground, 260, 220),
            Pic("🍲", -800, -40, 190),
            grandpa,
            .. part.objs[..4],
            Later(nap),
            Pic("⚽", 385, -285, 110),
            dog,
        ]);

        static Node Frame(Pose pose, bool asleep, float lean, Sprite? holds = null) => Larger(InHisChair(130, pose, asleep, lean, holds), .7f);
    }

    // Whoever gets what they need is there at once, and in the end the whole family is in the bedroom.
    public Node V6()
    {
        // The thing is what can be touched, in a field a little smaller than its picture (size 230
        // gives 207), so that neighbours don't overlap so easily. The name is what a question
        // refers to.
        static Node Found(string name, Sprite thing, float x, float y, float size, Node who) => Spot(name,
            x, y, size * .9f, size * .9f,
            Pic(thing, x, y, size),
            who.Comes(0));
        // Each question ends with the name of a spot, and the six names are asked once each. The
        // chair is written out without Found because Grandpa waits beside it first, and then a
        // smaller Snoring takes the place of both.
        return new CardQuizPart().LooksFor(Place.Bedroom,
            [Box(60, 180, 360, 26, 12, "#B9773F"), Pic("🧸", 190, 250, 130), Oval(420, 285, 40, 40, "#B9773F")],
            [
                Found("book", "📖", 40, 300, 230, Friend("mei", 40, Pose.Read, .46f, 180)),
                Found("microphone", "🎤", 420, 170, 230, Friend("dad", 420, Pose.Sing, .58f, -150)),
                Found("pan", "frying-pan", 720, -30, 260, Friend("mum", 760, Pose.Cook, .6f, -250)),
                Spot("chair", -560, -110, 380, 420,
                    AsOne(Friend("grandpa", -820, Pose.Wave, .72f).Feels(Feeling.Tired), Pic("🪑", -560, -110, 420)),
                    Larger(Snoring(0).At(-600, Ground), .8f)),
                Found("broom", "🧹", -190, -60, 400, Friend("jun", -190, Pose.Sweep, .74f)),
                Found("shoes", Pair, 210, -240, 250, Friend("grandma", 210, Pose.Dance, .66f).Dressed(shoes: Color.Red)),
            ],
            ("Grandpa wants to sit. Find his chair.", "chair"),
            ("Mum wants to cook an egg. Find the pan.", "pan"),
            ("Jun wants to sweep the floor. What does he need?", "broom"),
            ("Grandma wants to dance. Find her red shoes.", "shoes"),
            ("Dad wants to sing. What does he need?", "microphone"),
            ("Mei wants to read. Find her book.", "book"));
    }

    // Everybody can be seen through a window of the house.
    public Node V7()
    {
        (string Act, string Ask, string Line, Node Who)[] windows =
        [
            ("cook", "Mmm! I smell eggs. Who's cooking?", "Yes! Mum's cooking.", Friend("mum", 62, Pose.Cook, .46f, -150)),
            ("dance", "One, two, three, and turn! Who's dancing?", "Yes! The baby's dancing.", Friend("👶🏻", 0, Pose.Dance, .68f, -140)),
            ("sing", "La, la, la! Who's singing?", "Yes! Dad's singing.", Friend("dad", 0, Pose.Sing, .5f, -190)),
            ("read", "It's a good book. Who's reading?", "Yes! Grandma's reading.", Friend("grandma", 0, Pose.Read, .48f, -145)),
            ("sleep", "Sh! Who's asleep in his chair?", "Yes! Sleep well, Grandpa!", Larger(InHisChair(0, asleep: true, lean: -7).At(0, -150), .46f)),
            ("sweep", "Swish, swish! Who's sweeping?", "Yes! Mei's sweeping.", Friend("mei", 30, Pose.Sweep, .54f, -145)),
        ];
        // Card, window and question are joined by Act. The numbers give the order of asking: sing,
        // cook, sweep, read, dance, sleep. The windows stand three in a row at x -225, 205 and
        // 635, the first three above. A room of 334 by 294 leaves exactly the border of 18 on each
        // side.
        var part = new C2_L13_V7
        {
            cards = [.. windows.Select(w => new Card { _identifier = w.Act, _rightdescription = w.Line, _rightaudio = Spoken(w.Line) })],
            problems = [.. new[] { 2, 0, 5, 3, 1, 4 }.Select(i => Ask(windows[i].Ask, windows[i].Act))],
            cardTransList = [.. windows.Select((w, i) => Group(w.Act, -225 + i % 3 * 430, i < 3 ? 255 : -125, 370, 330,
                new Shape { Color = "#FFF3C4", Bottom = "#FFE08A", Radius = 40, Border = 18, BorderColor = Color.White },
                RightMark(370, 330),
                Group("room", 0, 0, 334, 294, new Mask { Radius = 24 }, w.Who),
                WrongSign(200)))],
        };
        // The house is centred on 205, like the middle windows, and comes before them so that they
        // lie on its wall.
        return Scene(part, [new Backdrop(Place.Street), Panel("house", 205, 65, 1360, 790, "#E98A6B"), Host(), .. part.cardTransList]);
    }

    // It is so loud around Grandpa's chair! Whoever is found is quiet.
    public Node V8()
    {
        // The same friend is built twice at the same spot, first loud, then with a finger pose and
        // the sign, so the change looks like one person falling quiet. The field to touch begins 5
        // above the feet and is 370 high; wide is given where a figure needs more or less room.
        static Node Loud(string name, string who, Pose pose, float x, float y, float size, float wide = 230) => Playing(name, x, y + 190, wide, 370,
            Friend(who, x, pose, size, y),
            Friend(who, x, Pose.Mouth, size, y),
            Panel("sh", x + 110, y + 400, 150, 100, Color.White, Text("Sh!", 62, 0, 0, 140, 90, weight: 800)).Comes(.1f));
        // Ten questions go to six spots: chair, cook, sing and read are asked twice, so a spot
        // must be able to be found again. Grandpa awake and Grandpa snoring have the same x and
        // zoom, or the chair would jump when he is found.
        return Closing(new CardQuizPart().LooksFor(Place.LivingRoom, [Host(), Table(-40, -270, 330, 150)],
            [
                Loud("sing", "dad", Pose.Sing, -40, -125, .54f),
                Loud("read", "grandma", Pose.Read, 560, -190, .56f),
                Loud("cook", "mum", Pose.Cook, -300, Ground, .58f, 300),
                Playing("chair", 200, -140, 300, 400,
                    Larger(InHisChair(200), .76f),
                    Larger(Snoring(200), .76f),
                    Pic("💤", 330, 130, 140).Comes(.2f)),
                Loud("dance", "👶🏻", Pose.Dance, 430, Ground, .8f, 200),
                Loud("sweep", "jun", Pose.Sweep, 790, Ground, .66f),
            ],
            ("Mum has a pot and a big spoon.", "cook"),
            ("It's purple and soft, and Grandpa loves it.", "chair"),
            ("Open the book! What comes now?", "read"),
            ("Do you like songs? Dad does!", "sing"),
            ("Oh no! There is sand on the floor!", "sweep"),
            ("Move your feet, and turn round!", "dance"),
            ("Sit down, Grandpa, and sleep well!", "chair"),
            ("Dinner is ready! Who makes it?", "cook"),
            ("La, la, la! Sh! Grandpa is asleep!", "sing"),
            ("Grandma has a story for you.", "read")).Bare(), Grows.House);
    }
}
