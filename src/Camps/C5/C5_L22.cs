using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>An old box stands under Grandma's bed, and a pirate is in it.</summary>
public sealed class C5_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Grandma's old box", "🗝️");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Garden,
        Place.Paper,
        Place.Library,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Market,
    ];

    public override string[] Hosts => ["grandma", "grandma", "jun", "grandpa", "mei", "grandma", "jun", "grandma"];

    public override Word[] Words =>
    [
        new("abacus", "🧮", "Grandma counts with her abacus.", "What does Grandma count with?"),
        new("teapot", "🫖", "There is hot tea in the teapot.", "Where is the hot tea?"),
        new("vase", "vase", "We put flowers in the vase.", "Where do we put the flowers?"),
        new("lantern", "🏮", "The lantern gives a red light.", "What gives a red light?"),
        new("fan", "🪭", "Grandma is hot, and she has a fan.", "Grandma is hot. What does she need?"),
    ];

    public override Phrase[] Phrases => [("Let's open the box!", "chest"), "Grandma has an old teapot."];

    public override Phrase[] Tale => ["There is an old box under Grandma's bed.", "In it are a fan, an abacus and a photo of Grandma as a pirate."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Abacus("waiting abacus", 0, 0, 0, 0);
        Abacus("abacus with five", 2, 3, 0, 0);
        Abacus("abacus with twenty", 5, 5, 5, 5);

        // So many balls of each wire are pushed to the right.
        static void Abacus(string name, params IReadOnlyList<int> pushed) => Sprite.Paint(name, () =>
        [
            Box(0, 0, 590, 480, 40, "#E5763F", "#B9502A"),
            Box(0, 0, 500, 390, 20, "#FFF6DC", "#FFE6B0"),
            .. pushed.SelectMany((count, row) => Enumerable.Range(0, 5).Select(i =>
                Oval(
                    (i < 5 - count ? -217 : -27) + i * 61,
                    144 - row * 96, 58, 84,
                    Strong[row],
                    Strong[row].Darker(.2f))).Prepend(Box(0, 144 - row * 96, 500, 10, 0, "#8A5A3C"))),
        ]);
    }

    const string wood = "#B97B4B";

    // There is room under it, and there stands the box.
    static Node Bed(float x) => Group("bed", x, 0, 0, 0,
        Flat("head", -440, -120, 56, 450, wood, 24), Flat("foot", 440, -200, 50, 290, wood, 24), Flat("board", 0, -190, 880, 50, "#A9704A", 16),
        Flat("mattress", 0, -130, 850, 90, Color.White, 30),
        Flat("pillow", -325, -50, 200, 90, "#FFE9C2", 40),
        Duvet(95, -112, 690, 150, "#9B7BE0", Side.Left));

    static Node Pirate(float x,
        float size, float y = Ground,
        Pose pose = Pose.Cheer) => Friend("grandma", x, pose, size, y, wears: "pirate hat").Dressed("#E5484D");

    static Node Photo(float x, float y) => Group("photo", x, y, 470, 520, new Springy(), Panel("paper", 0, 0, 470, 520, "#FFFBF0"),
        Group("view", 0, 20, 410, 420, new Mask { Radius = 20 },
            Group("place", 0, 0, 760, 428, new Backdrop(Place.ShipDeck)),
            Pirate(0, .58f, -205)));

    public Node V1() => Story(
        ([("jun surprised", "Look, Mei! There is an old box under Grandma's bed."), ("mei happy", "Let's open the box!")],
            Page(Place.Bedroom,
                Bed(90),
                Figure("chest", 60, -268, 180).Moves(-200, -268, 2.8f, .9f).Moves(-330, -240, 3.8f, .7f).Grows(1.5f, 3.8f, .7f),
                Friend("jun", -640, Pose.Point).AtIt().Does(Pose.Pull, 2.7f).Moves(-680, Ground, 2.8f, 1.7f),
                Friend("mei", 770, Pose.Cheer, .85f))),
        ([("mei worried", "We can't open it. Where is the key?"), ("grandma laughs", "Here it is, in my shoe!")],
            Page(Place.Bedroom,
                Big("chest", -190, -130, 470).Turns(4, .6f, .2f).Turns(-4, .9f, .2f).Turns(0, 1.2f, .2f),
                Friend("mei", -680, Pose.Think),
                Friend("grandma", 1200).Walks(430, .6f).Does(Pose.Toes, 3).Gets("🗝️", 4.6f),
                Big("👞", 720, -280, 170).Comes(3.8f).Turns(25, 4.2f, .3f))),
        ([("jun", "Oh! A fan! And what is this?"), ("grandma proud", "It's an abacus. One, two, three! I count with it.")],
            Page(Place.Bedroom,
                Big("open chest", 0, -150, 430),
                Friend("jun", -600, Pose.Cheer),
                Friend("grandma", 600, Pose.Point),
                Big("🪭", 0, -60, 200).Comes(.6f).Moves(-250, 250, .7f, .8f).Turns(20, 1.6f, .3f).Turns(-20, 2, .3f),
                Big("🧮", 0, -60, 240).Comes(2.4f).Moves(90, 310, 2.5f, .8f))),
        ([("mei happy", "Grandma has an old teapot, and a vase, and a lantern!"), ("grandma", "My mum gave them to me.")],
            Page(Place.Bedroom,
                Big("open chest", 0, -150, 430),
                Friend("mei", -620, Pose.Clap),
                Friend("grandma", 620, Pose.Hold).Feels(Feeling.Content),
                Big("🫖", 0, -60, 210).Comes(1).Moves(-350, 150, 1.1f, .7f),
                Big("vase", 0, -60, 240).Comes(2).Moves(-110, 320, 2.1f, .7f),
                Big("🏮", 0, -60, 230).Comes(3).Moves(130, 320, 3.1f, .7f))),
        ([("jun", "There is a photo, too. Who is this pirate?"), ("mei laughs", "She has a big hat, and she is laughing.")],
            Page(Place.Bedroom,
                Big("open chest", 0, -180, 380),
                Photo(0, 130).Comes(.8f),
                Friend("jun", -620, Pose.Think),
                Friend("mei", 620, Pose.Point))),
        ([("grandma proud", "It's me! Where is my ship?"), ("grandpa laughs", "Here is your tea, Captain!")],
            Page(Place.Bedroom,
                Big("open chest", -60, -190, 360),
                Pirate(-480, 1.15f).Does(Pose.Laugh, 3.4f),
                Friend("mei", 800, Pose.Cheer, .8f).Does(Pose.Laugh, 3.4f),
                Friend("grandpa", 1250, holds: "🫖").Walks(380, 1.6f).Feels(Feeling.Laughs, 3.8f))));

    // One room with everything in it, and Grandma leads the eye.
    public Node V2() => LookCloser(Place.LivingRoom,
        [
            Friend("grandma", -720, Pose.Point),
            Table(120, Ground, 1060, 270, "#FF9F7A"),
            Figure("🧮", -250, 30, 230),
            Figure("🫖", 40, 20, 210),
            Figure("🪭", 290, 15, 190),
            Figure("vase", 530, 45, 250),
            Pic("💐", 530, 190, 190),
            Flat("string", 790, 440, 8, 220, "#8A5A3C", 4), Figure("🏮", 790, 230, 240),
        ],
        ("grandma", "Everything is on the table now. Look!", 0, 0, 1),
        ("grandma", "This is my abacus. It's older than Dad.", -250, 60, 1.6f),
        ("grandma", "The teapot is hot. Who wants tea?", 40, 20, 2),
        ("grandma", "The fan is from my wedding.", 290, 15, 2), ("grandma",
            "These flowers are new, but the vase is old.", 530, -10, 1.7f), ("grandma", "And the red lantern says: Welcome!", 760, 230, 2));

    // While Jun wins twenty biscuits, somebody eats the last one.
    public Node V3() => Dialogue(
        ("jun surprised at -500", "Grandma, is this a toy?", "grandma at 500, waiting abacus at 0 60 size 1.5 turns 12"),
        ("grandma laughs", "No, it's an abacus. It's my old computer.", "waiting abacus turns 0"),
        ("jun happy points at -400", "A computer? Can I play games on it?"),
        ("grandma points at 420", "Of course. What is two and three?", "waiting abacus becomes abacus with five"),
        ("jun points", "Click, click … It's five!"),
        ("grandma claps", "Very good! You win a biscuit.", "🍪 at 240 -45 size .35"),
        ("jun proud cheers", "Click, click, click! It's twenty!",
            "waiting abacus becomes abacus with twenty, 🍪 goes, grandma surprised right, grandpa yummy comes at 780 eats 🍪"))
        .Behind(Table(0, Ground, 620, 250));

    // Where everything was when Grandma was little.
    static readonly (string Name, Sprite Picture, string Place, float X, float Y, float Size)[] room =
    [
        ("abacus", PictureOf("abacus"), "shelf", -720, 180, 230), ("vase", PictureOf("vase"), "window", -330, 160, 210), ("teapot", PictureOf("teapot"), "table", 110, 45, 220),
        ("lantern", PictureOf("lantern"), "hook", 470, 250, 250), ("fan", PictureOf("fan"), "wall", 790, 170, 220),
    ];

    // A brown photo in a wooden frame.
    static Node Old(Sprite who, float x, float y, float size) => Group("old photo", x, y, size, size * 1.15f,
        Box(0, 0, size, size * 1.15f, 10, wood),
        Box(0, 0, size - 26, size * 1.15f - 26, 4, "#F0DDB8"),
        Pic(who, 0, -4, size * .68f),
        Box(0, 0, size - 26, size * 1.15f - 26, 4, "#B9845059"));

    static Node Room(params IEnumerable<Node> with) => Group("room", 0, 0, World.Width, World.Height,
    [
        .. Enumerable.Range(0, 16).Select(i => Flat("paper", i * 128 - 960, 130, 64, 860, "#F3D9B8", 0)),
        Flat("floor", 0, -425, 1920, 240, "#C98E5C", 0),
        Flat("skirting", 0, -300, 1920, 22, Color.White, 0),
        Old("👧🏻", -20, 330, 150),
        Old("🐈", 165, 290, 130),
        Old("👶🏻", 640, 400, 120),
        Flat("carpet", 60, -345, 1500, 70, "#F7B8C6", 35),
        Flat("window", -330, 240, 330, 360, Color.White, 30),
        Flat("sky", -330, 240, 290, 320, "#BFE6FF", 18),
        Flat("bar", -330, 240, 14, 320, Color.White, 0),
        Flat("sill", -330, 50, 380, 34, wood, 14),
        Flat("board", -720, 60, 330, 34, wood, 14), Flat("string", 470, 460, 8, 200, "#8A5A3C", 4), Flat("nail", 790, 290, 24, 24, "#8796B5", 12),
        Table(110, Ground, 480, 290, "#FF9F7A"), .. with,
    ]);

    public Node V4()
    {
        Node Stands(int i) => Pic(room[i].Picture, room[i].X, room[i].Y, room[i].Size, new Springy());
        var part = new C5_L22_V4().Then("Now everything is in the box. Take it out, please!");
        int[] asked = [1, 3, 0, 4, 2];
        Node[] standing = [.. asked.Select(i => Later(Stands(i)))];
        part.DraggedItemsList = [.. standing];
        string[] told =
        [
            "When I was little, the abacus was on the shelf.",
            "The vase was by the window.",
            "The teapot was on the table.",
            "The red lantern was high up.",
            "And the fan was on the wall.",
        ];
        string[] replies =
        [
            "One, two, three! It's on the shelf.",
            "Now we need some flowers.",
            "It's time for tea!",
            "Oh, what a beautiful light!",
            "It looks like a butterfly!",
        ];
        var scene = LookFirst.ThenDrag(part, Place.Paper,
            [.. room.Select((r, i) => ("grandma",
                told[i],
                Page(Place.Paper,
                    Room([
                        .. Enumerable.Range(0, i).Select(k => Pic(room[k].Picture, room[k].X, room[k].Y, room[k].Size)),
                        Figure(r.Picture, r.X, r.Y, r.Size).Comes(.5f),
                    ]),
                    Friend("grandma", i < 2 ? 500 : -480, Pose.Point, .85f))))],
            [.. new[] { 2, 0, 4, 1, 3 }.Select(i => (room[i].Name, room[i].Picture))],
            [Room(), Panel("box", 0, -258, 1480, 232, "#C98E5C", Flat("inside", 0, 0, 1420, 190, "#7A4A2C", 30))],
            [.. room.Select(r => LookFirst.Goal(r.Place,
                r.X, r.Y, 290, 290,
                Pill("light", 0, 0, 200, 200, Color.Yellow.Fade(.4f)),
                AsOne()))],
            [.. asked.Select(i => Ask($"Where does the {room[i].Name} go?",
                $"{room[i].Name},{room[i].Place}",
                $"Look again. {told[i].Replace("And the", "The")}").Reply(replies[i]))]);
        foreach (var thing in standing) part.quizPanel!.Add(thing);
        return scene;
    }

    public Node V5() => TellAndAsk(Words.Retold(
        ("", "It can count, but it has no battery."),
        ("", "Careful, it's hot inside! What is it?"),
        ("", "Where do the flowers live?"),
        ("", "What shines red in the evening?"),
        ("", "Phew! How can Grandma make some wind?")), Telling.Photos).ToldOn(
        Page(Place.LivingRoom,
            Friend("grandma", -110, Pose.Point, .78f),
            Table(220, Ground, 330, 170),
            Pic("waiting abacus", 220, -30, 230).Wobbles(4, .3f)),
        Page(Place.LivingRoom,
            Friend("grandpa", -110, Pose.Hold, .78f, holds: "🍵").Feels(Feeling.Content),
            Table(220, Ground, 330, 170),
            Pic("💨", 290, 80, 100).Comes(.4f),
            Pic("🫖", 220, -45, 220)),
        Page(Place.LivingRoom,
            Friend("mei", -120, Pose.Point, .8f),
            Table(220, Ground, 330, 170),
            Pic("💐", 40, 60, 170).Moves(220, 60, .4f, .7f),
            Pic("vase", 220, -50, 190)),
        Page(new Backdrop(Place.Garden, Mood.Night),
            Oval(200, -60, 390, 390, "#FF5A4A50", "#FF8A5A30"),
            Pic("🏮", 200, -60, 300).Wobbles(5, .2f),
            Friend("jun", -110, Pose.Cheer, .8f)),
        Page(Place.Garden,
            Friend("grandma", 60, Pose.Hold, .85f, holds: "🪭").Feels(Feeling.Content),
            Pic("💨", 290, 40, 130).Comes(.4f),
            Pic("☀️", -190, 50, 150)));

    public Node V6()
    {
        const string begins = "Grandma has an old";
        int[] order = [2, 4, 1, 3];
        var part = new C5_L22_V6 { correctAnswerList = order };
        Tell(part, ["Look what Grandma has!", .. Words.Take(4).Select(w => w.Text), "What does Grandma have? Drag the word to the sentence."]);
        // The page begins the sentence, and the voice says all of it.
        for (var k = 1; k <= 4; k++) part.clipList[k] = Spoken($"{begins} {Words[k - 1].Text}.");
        part.introPanel = Group("look", 0, 0, World.Width, World.Height,
        [
            Page(Place.Theatre, Friend("grandma", -420, Pose.Cheer, 1.1f), Big("open chest", 330, -90, 520)),
            .. Words.Take(4).Select(w => Later(Page(Place.Theatre,
                Friend("grandma", -650, holds: w.Picture, size: 1.1f),
                Says($"{begins} …", -70, 350, 760),
                Big(w.Picture, 380, -60, 540)))),
        ]);
        // She thinks, and then she has it.
        Node Has(int k)
        {
            var thinks = Friend("grandma", -530, Pose.Think, .66f);
            return Group("has", 0, 0, 0, 0,
                thinks,
                Later("right",
                    AsOne(
                        new Instead { of = thinks },
                        Friend("grandma", -530, Pose.Cheer, .66f).Feels(Feeling.Proud),
                        Pic(Words[k - 1].Picture, -270, -190, 250, new Springy()),
                        Pic(k switch { 1 => "🍪", 2 => "🍵", 3 => "💐", _ => "✨" }, -150, -70, 110).Comes(.4f))));
        }

        part.quizItemsList = [.. order.Select(k => Has(k).With(
            Pic(Words[k - 1].Picture, -790, 200, 240),
            Text(begins, 72, -285, 200, 760, 200, weight: 800)))];
        part.quizItemsList.ShowOnly(0);
        var gap = Group("gap", 500, 200, 780, 190,
            new Shape { Color = Color.White.Fade(.8f), Radius = 50, Border = 8, BorderColor = Color.Orange },
            new InventorySlot(),
            Text("DRAG ANSWER HERE", 66, 0, 0, 750, 170, Color.SoftInk.Fade(.7f), weight: 800),
            Named("answer", Text("", 72, 0, 0, 750, 170, weight: 800)));
        (part.placeholderText, part.answerText) = (gap["text"].Get<Label>(), gap["answer"].Get<Label>());
        Node Card(int k, Vector2 at) => Group($"card {k}",
            at.X, at.Y, 390, 170, new Shape { Radius = 44, Shadow = 10 }, new DraggableItem { itemIdx = k },
            Text(Words[k - 1].Text, 72, 0, 0, 370, 160, weight: 800));
        part.quizPanel = Later(Group("sentences", 0, 0, World.Width, World.Height,
            Group("beginnings", 0, 0, 0, 0,
            [
                Group("paper", 0, 200, 1860, 300, new Shape { Color = "#FFF6E0", Radius = 60, Shadow = 10, Touchable = false }),
                .. part.quizItemsList,
            ]),
            Later(Group("cards", 0, 0,
                World.Width, World.Height,
                Group("words", 0, 0, 0, 0, new[] { 3, 1, 4, 2 }.Zip(InRows(4, 2, 430, 195, 450, -150), Card)),
                gap))));
        return On(Place.Theatre, Scene(part, part.introPanel, part.quizPanel, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    // Grandma gives her old things to whoever needs them.
    public Node V7() => Wanted.Words(Place.LivingRoom, [],
        [
            Wanted.By(0, "abacus", "jun", .85f, Feeling.Worried, "waiting abacus", Pose.Cheer, null,
                Pic("abacus with five", -760, 330, 190),
                Pic("🍪", -860, -150, 80),
                Pic("🍪", -760, -170, 80),
                Pic("🍪", -660, -150, 80),
                Pic("🍪", -810, -200, 80),
                Pic("🍪", -710, -200, 80)),
            Wanted.By(1, "teapot", "grandpa", .8f, Feeling.Tired, "🫖", Pose.Drink, "🍵", Pic("🫖", -280, 320, 170).Turns(-25, .2f, .4f)),
            Wanted.By(2, "vase", "mum", .76f, Feeling.Sad, "vase", Pose.Clap, null, Pic("💐", 130, 415, 150), Pic("vase", 130, 320, 150)),
            Wanted.By(3, "lantern", "mouse", 1, Feeling.Scared, "🏮", Pose.Dance, null,
                Oval(380, 320, 270, 270, "#FF5A4A60", "#FF8A5A30"),
                Pic("🏮", 380, 320, 200).Wobbles(6, .1f)),
            Wanted.By(4, "fan", "grandma", .8f, Feeling.Tired, "🪭", Pose.Hold, "🪭", Pic("💨", 880, 180, 110).Moves(880, 330, .1f, .8f)),
        ],
        ("teapot", "Grandpa is thirsty.", "Ah! Hot tea for Grandpa."),
        ("lantern", "It's so dark! Mouse is scared.", "Now there is a red light."),
        ("abacus", "Jun can't count his biscuits.", "Click, click! Jun has five biscuits."),
        ("fan", "Phew! Grandma is too hot.", "Now she has wind in her hand."),
        ("vase", "Mum's flowers have no home.", "The flowers say thank you."));

    static Node Captain()
    {
        var host = Host();
        host.AllBelow<Actor>().First().Wears = "pirate hat";
        return host;
    }

    // Captain Grandma's island: its animals play with her treasure.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Beach,
        [
            HighGround.Sand(-100, 300),
            Pic("🌴", -230, 110, 560),
            Flat("string", -130, 260, 8, 120, "#8A5A3C", 4),
            Captain(),
        ],
        [
            Playing("lantern", -130, 140, 190, 200, Pic("🏮", -130, 140, 190),
                Oval(-130, 140, 330, 330, "#FF5A4A60", "#FF8A5A30"),
                Pic("🏮", -130, 140, 190).Wobbles(8, .1f)),
            Playing("key", 160, 320, 230, 260, AsOne(Pic("🦜", 160, 350, 190), Pic("🗝️", 130, 240, 100)),
                Pic("🦜", 160, 350, 190).Moves(330, 200, .1f, .8f),
                Pic("🗝️", 130, 240, 100).Moves(330, 20, .1f, .9f).Turns(90, 1, .3f)),
            Playing("box", 330, -40, 290, 230, Pic("chest", 330, -40, 270),
                Pic("🧸", 330, 40, 130).Moves(330, 150, .1f, .3f),
                Pic("open chest", 330, -30, 290),
                Pic("🪙", 270, 50, 70).Moves(190, 130, .1f, .4f),
                Pic("🪙", 390, 50, 70).Moves(480, 130, .2f, .4f)),
            Playing("fan", 760, 90, 300, 260, AsOne(Pic("🐒", 800, 80, 250), Pic("🪭", 670, 130, 150)),
                Pic("🐒", 800, 80, 250),
                Pic("🪭", 670, 130, 170).Wobbles(25, .1f, .25f),
                Pic("🍃", 560, 130, 80).Moves(200, 190, .1f, 1)),
            Playing("hat", -270, -240, 220, 230, AsOne(Pic("🦀", -270, -270, 170), Pic("pirate hat", -270, -185, 140)),
                Pic("🦀", -270, -270, 170).Moves(-170, -290, .1f, .5f),
                Pic("pirate hat", -270, -185, 140).Moves(-845, 70, .1f, .9f).Turns(-360, .1f, .9f)),
            Playing("abacus", -40, -230, 230, 220, Pic("🧮", -40, -230, 220),
                Pic("🧮", -40, -230, 220).Wobbles(6, .1f),
                Text("1", 100, -130, -70, 90, 110, Color.Red, weight: 800).Comes(.1f),
                Text("2", 100, -40, -50, 90, 110, Color.Blue, weight: 800).Comes(.5f),
                Text("3", 100, 50, -70, 90, 110, Color.Green, weight: 800).Comes(.9f)),
            Playing("teapot", 400, -260, 250, 190, Pic("🫖", 400, -250, 200),
                Pic("🍵", 250, -300, 110),
                Pic("🫖", 400, -250, 200).Moves(370, -180, .1f, .3f).Turns(-35, .3f, .3f)),
            Playing("vase", 730, -220, 220, 240, Pic("vase", 730, -230, 220),
                Pic("💐", 730, 60, 170).Moves(730, -90, .1f, .4f),
                Pic("vase", 730, -230, 220),
                Pic("🦋", 900, 100, 100).Moves(780, -10, .4f, .7f)),
        ],
        ("Let's open the box! What do we need first?", "key"),
        ("All her old things sleep in it.", "box"),
        ("Pour, please! Grandpa is thirsty.", "teapot"),
        ("Count with its little balls: one, two, three!", "abacus"),
        ("Flowers drink from it.", "vase"),
        ("Hang it up, and the evening is red.", "lantern"),
        ("Open it, and you have wind in your hand.", "fan"),
        ("Captain Grandma needs it on her head.", "hat"),
        ("It's dark outside. What can we carry?", "lantern"),
        ("Who needs a computer? Grandma has this!", "abacus")), Grows.Ship)
        .Ends("grandma", "Here is my ship! All aboard!");
}
