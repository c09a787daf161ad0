using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox draws Uncle on the board, and Uncle stands behind him.</summary>
public sealed class C5_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("She has curly hair", "👩‍🦱");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.LivingRoom,
        Place.Street,
        Place.Classroom,
        Place.Shop,
        Place.Theatre,
        Place.Park,
        Place.Park,
    ];

    public override string[] Hosts => ["fox", "mei", "jun", "owl"];

    public override Word[] Words =>
    [
        new("curly hair", "👩🏻‍🦱", "The wind can't comb her curly hair.", "Whose hair goes round and round?"),
        new("red hair", "👩🏻‍🦰", "Her red hair shines like autumn leaves.", "Who has hair like a fox?"),
        new("blond hair", "👱🏻‍♀️", "Her blond hair is yellow, like corn.", "Whose hair is like the sun?"),
        new("white hair", "👩🏻‍🦳", "Her white hair is soft, like snow.", "Whose hair looks like a cloud?"),
        new("beard", "🧔🏻‍♂️", "His beard keeps his chin warm.", "Who needs no scarf for his chin?"),
        new("moustache", "moustache", "Oh! His moustache likes soup, too.", "Who has a little brush under his nose?"),
    ];

    public override Phrase[] Phrases => ["He has a beard.", "Who has red hair?"];

    public override Phrase[] Tale => ["Fox draws Uncle on the board, with glasses, a beard and a clown's nose.", "Then Uncle comes in and laughs."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("white curls", () => [.. Curls(9, 190, 100)]);
        Sprite.Paint("clean whiteboard", () => [Flat("frame", 0, 0, 500, 500, "#9AA7BD", 50), Flat("board", 0, 0, 440, 440, Color.White, 30)]);
        Sprite.Paint("wool", () => [.. Curls(11, 190, 180)]);
        Sprite.Paint("three lambs", 1024, () => Group("", 0, 0, 600, 600,
            Pic("🐑", -190, -40, 220),
            Pic("🐑", 190, -20, 220),
            Pic("🐑", 0, -110, 240)));

        // Everybody as Mei knows them.
        static void Known(string name, Color wall, Node who, params Node[] with) => Views.Paint(name, wall.Lighter(.4f), wall, () => [who, .. with]);
        static Node Bust(string who, Sprite holds, Sprite? wears = null) => Friend(who, 0, Pose.Hold, 1.35f, -550, holds, wears);
        Known("her aunt", "#9BDF7C", Bust("👩🏻‍🦱", "💐"), Pic("🐦", -95, 215, 130), Pic("🐦", 95, 230, 120));
        Known("her teacher", "#57B58A", Bust("👩🏻‍🦰", "📚"), Text("A", 110, -215, 190, 100, color: Color.White, weight: 800));
        Known("her doctor", "#9AD4F5", Bust("👱🏻‍♀️", "🩺").Dressed("#F4F7FB"));
        Known("grandma's friend", "#FFB7C9", Bust("👩🏻‍🦳", "🍰"));
        Known("her uncle", "#FFD27A", Uncle.Stands(0, Pose.Hold, 1.1f, "🖍️").At(0, -550).WithGlasses());
        Known("the baker", "#F0B98A", WithMoustache(Bust("👨🏻", "🥖", "cooks-hat")));

        // Round a middle, so wide and so high.
        static IEnumerable<Node> Curls(int around, float wide, float high) => Enumerable.Range(0, around)
            .Select(i => MathF.SinCos(i * MathF.Tau / around))
            .Select(at => new Vector2(at.Cos * wide, at.Sin * high))
            .Append(default)
            .SelectMany(at => new[]
            {
                Oval(at.X, at.Y, 190, 180, Color.White, "#D9E3F0"),
                Stroke("M -40 10 C -50 -50 50 -50 36 8 C 24 40 -12 30 -6 2", 10, "#B9C8DC").At(at.X, at.Y),
            });
    }

    static Node WithMoustache(Node who) => who.OnFace(Pic("piece: moustache", 0, 0, 0), .2f, .42f);

    // What is on the board already, and what comes next.
    static Node Board(params IEnumerable<Node> drawing) => Group("board", 50, 90, 0, 0, [Blackboard("", 0, 0, 1120, 630), .. drawing]);

    static Node Chalk(string what) => Pic($"chalk {what}", 0, 10, 560);

    static Node Nose() => Pill("nose", 0, -45, 96, 96, Color.Red);

    // Fox draws: his hand goes up and down.
    static Node Drawing(float x = -560) => Friend("fox", x, Pose.Point)
        .Does(Pose.Wave, .5f)
        .Does(Pose.Point, .9f)
        .Does(Pose.Wave, 1.3f)
        .Does(Pose.Point, 1.7f)
        .Does(Pose.Wave, 2.6f)
        .Does(Pose.Point, 3);

    public Node V1() => Story(
        ([("mei", "Fox, can you draw my uncle?"), ("fox", "Of course! I can draw everybody.")],
            Page(Place.Classroom,
                Board(),
                Friend("mei", 690, Pose.Wave),
                Friend("fox", -1150, holds: "🖍️").Feels(Feeling.Proud).Walks(-560))),
        ([("mei", "He has a big head, and he has glasses."), ("fox", "That's easy!")],
            Page(Place.Classroom,
                Board(Chalk("head").Comes(.5f), Chalk("glasses").Comes(2.6f)),
                Friend("mei", 690, Pose.Eyes),
                Drawing())),
        ([("mei", "And he has a beard."), ("fox", "A very, very long beard!")],
            Page(Place.Classroom,
                Board(Chalk("head"), Chalk("glasses"), Chalk("beard").Comes(1)),
                Friend("mei", 690, Pose.Clap),
                Drawing())),
        ([("fox", "And now he gets a clown's nose!"), ("mei", "Fox! Look behind you!")],
            Page(Place.Classroom,
                Board(Chalk("head"), Chalk("glasses"), Chalk("beard"), Nose().Comes(1.4f)),
                Friend("mei", 690, Pose.Mouth).Feels(Feeling.Scared),
                Drawing(-480).Does(Pose.Laugh, 3.4f),
                Uncle.Stands(-1250).WithGlasses().Walks(-790, 1.6f))),
        ([(Uncle.Name, "Hello! Who is this man? He has glasses and a beard."), ("fox", "That's … that's my grandpa!")],
            Page(Place.Classroom,
                Board(Chalk("head"), Chalk("glasses"), Chalk("beard"), Nose()),
                Friend("mei", 690, Pose.Mouth),
                Uncle.Stands(-760, Pose.Think).WithGlasses(),
                Friend("fox", -400, Pose.Ears).Feels(Feeling.Scared).Trembles(3))),
        ([(Uncle.Name, "Ha, ha! No, it's me! But I don't have a red nose."), (Uncle.Name, "Wait … now I have one, too!")],
            Page(Place.Classroom,
                Board(Chalk("head"), Chalk("glasses"), Chalk("beard"), Nose()),
                Friend("mei", 690, Pose.Laugh),
                Friend("fox", -330, Pose.Clap).Feels(Feeling.Happy),
                Uncle.Stands(-730, Pose.Clap).Feels(Feeling.Laughs).OnFace(Pill("nose", 0, 0, 0, 0, Color.Red).Comes(5.6f), .15f, .17f).WithGlasses())))
        .Speaks(Uncle.Name, with: "dad");

    // People in a frame on the wall. They wave.
    static Node Photo(Place place, Node who) => Group("photo", 270, 60, 800, 740, new Shape
    {
        Color = "#E0A878",
        Bottom = "#B97B4B",
        Radius = 36,
        Shadow = 14,
    },
        Group("picture", 0, 0, 730, 670, new Mask { Radius = 20 }, Group("there", 0, 60, World.Width, World.Height, new Backdrop(place), who)));

    public Node V2() => Story(
        ([("mei", "Look at our photos! This is my aunt."), ("mei", "She has curly hair.")],
            Page(Place.LivingRoom, Friend("mei", -560, Pose.Point), Photo(Place.Garden, Friend("👩🏻‍🦱", 0, Pose.Cheer, .78f, -330)))),
        ([("mei", "This is my teacher. She has red hair.")],
            Page(Place.LivingRoom, Friend("mei", -560, Pose.Wave), Photo(Place.Classroom, Friend("👩🏻‍🦰", 0, holds: "📚", size: .78f, y: -330)))),
        ([("mei", "This is our doctor. She has blond hair.")],
            Page(Place.LivingRoom,
                Friend("mei", -560, Pose.Point),
                Photo(Place.Hospital, Friend("👱🏻‍♀️", 0, holds: "🩺", size: .78f, y: -330).Dressed("#F4F7FB")))),
        ([("mei", "This is Grandma's friend. She has white hair.")],
            Page(Place.LivingRoom, Friend("mei", -560, Pose.Wave), Photo(Place.Kitchen, Friend("👩🏻‍🦳", 0, holds: "🍰", size: .78f, y: -330)))),
        ([("mei", "This is Uncle. He has a beard."), ("mei", "Look! There is a strawberry in it.")],
            Page(Place.LivingRoom,
                Friend("mei", -560, Pose.Point),
                Photo(Place.Party, Uncle.Stands(0, Pose.Cheer, .78f).At(0, -330).OnFace(Pic("🍓", 0, 0, 0).Comes(3), .4f, .17f)))),
        ([("mei", "And who is this man? He has a moustache."), ("jun", "It's me! I'm your brother.")],
            Page(Place.LivingRoom,
                Friend("mei", -560, Pose.Think),
                Photo(Place.Street,
                    Friend("jun", 0, Pose.Wave, .95f, -330).OnFace(Pic("piece: moustache", 0, 0, 0).Moves(0, -330, 3.6f, .8f), .2f, .42f)))));

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Hills,
            Friend("👩🏻‍🦱", 130, Pose.Stand, .74f).Feels(Feeling.Happy),
            Pic("🌬️", -150, 20, 230).Wobbles(6, .3f).Wobbles(6, 1.2f)),
        Page(new Backdrop(Place.Park, Mood.Evening),
        [
            Friend("👩🏻‍🦰", 65, Pose.Cheer, .74f),
            .. Enumerable.Range(0, 6).Select(i => Pic("🍁", -190 + i * 100, 420, 100).Moves(-200 + i * 105, i % 2 == 0 ? 40 : -200, .1f + i * .15f, 1.1f)),
        ]),
        Page(Place.Farm,
            Friend("👱🏻‍♀️", -60, Pose.Point, .74f),
            Big("🌽", 240, -100, 390)),
        Page(new Backdrop(Place.Snow, Mood.Snow),
            Friend("👩🏻‍🦳", 50, Pose.PointUp, .74f).Wears(Clothes.Scarf),
            Pic("❄️", 270, 600, 150).Moves(270, 20, .1f, 1.6f)),
        Page(new Backdrop(Place.Snow, Mood.Snow),
            Uncle.Stands(65, Pose.Stand, .68f).Feels(Feeling.Happy).OnFace(Pic("🐭", 0, 0, 0).Comes(.8f), .52f, .34f)),
        Page(Place.Kitchen,
            Table(65, Ground, 500, 170),
            WithMoustache(Friend("👨🏻", 65, Pose.Eat, .74f, holds: "🍜")).Feels(Feeling.Yummy)));

    public Node V4()
    {
        const float size = 740, x = 130, y = 10;
        (string Name, Sprite Thing, string Line)[] pieces =
        [
            ("whiteboard", "clean whiteboard", "Let's draw a clown! First we need a clean whiteboard."),
            ("face", "piece: face", "He has a big round face."),
            ("eyes", "👀", "Give him two eyes."),
            ("nose", "piece: nose", "A clown has a red nose."),
            ("mouth", "piece: mouth", "And he has a very big mouth."),
            ("ears", "👂", "He can't hear us! Where are his ears?"),
            ("hair", "piece: hair", "He has curly red hair."),
            ("moustache", "piece: moustache", "And he has a black moustache."),
            ("shirt", "piece: shirt", "Now his clothes! He has a yellow shirt."),
            ("trousers", "piece: trousers", "He has blue trousers."),
            ("red shoe", "piece: red shoe", "One shoe is red."),
            ("green shoe", "piece: green shoe", "And the other shoe is green!"),
            ("bow tie", "piece: bow tie", "He has a purple bow tie."),
            ("hat", "piece: hat", "His hat is very small."),
            ("balloon", "piece: balloon", "And he has a balloon for you."),
            ("sponge", "🧽", "Oh no! Uncle is coming! Quick, wipe the board!"),
        ];
        const int clothes = 8, sponge = 15;
        var part = new C5_L11_V4 { intersectionNo = clothes, wrongSign = WrongSign(150) };
        part.problems = [.. pieces.Select((p, i) => Ask(p.Line, $"{i},{(i == sponge ? 9 : Math.Min(i, clothes))}"))];

        Node Sheet() => Group("sheet", 0, 0, size, size, new Shape { Color = Color.White, Bottom = "#F3F6FA", Radius = 28, Touchable = false });
        Node Spot(int number, params IEnumerable<Node> with) => Group($"place {number}", x, y, size, size,
        [
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = number },
            .. with,
        ]);
        Node Layer(string name) => Pic($"clown's {name}", 0, 0, size);
        Node Piece(string name) => Layer(name).Add(new Springy()).Node;

        // The face lies on a sheet of its own, and the first one can go.
        part.slotItemsList =
        [
            Spot(0, Later("right", AsOne(Sheet()))), Later(Spot(1, Sheet(), Later("right", Piece("face")))),
            .. pieces[2..clothes].Select((p, i) => Spot(i + 2, Later("right", Piece(p.Name)))), Spot(8), Spot(9),
        ];
        part.slotItemsListForSecondPanel = [.. pieces[clothes..sponge].Select(p => Later(Group(p.Name, x, y, size, size, Piece(p.Name))))];
        Node Tray(params int[] numbers) => part.Tray([.. numbers.Select(i => (i, pieces[i].Thing))]);
        part.firstPanel = Group("the face", 0, 0, 0, 0,
        [
            Pic("place for paper", x, y, size),
            .. part.slotItemsList[..clothes],
            Tray(3, 0, 6, 2, 7, 1, 4, 5),
        ]);

        var whole = Pic("clown on paper", x, y, size);
        whole.Get<Picture>()!.Enabled = false;
        part.objBody = Group("body", x, y, size, size, Sheet(), Layer("body"));
        part.objHead = Pic("clown's head", x, y, size);
        part.objPaper = Group("pins", x, y, 0, 0, Flat("screw", -340, 340, 28, 28, "#9AA7BD", 14), Flat("screw", 340, 340, 28, 28, "#9AA7BD", 14));
        part.objWipe = Later(Group("somebody comes", 0, 0, 0, 0, part.slotItemsList[9], Uncle.Stands(1250, size: .95f).WithGlasses().Walks(830)));
        part.secondPanel = Later(Group("the clothes", 0, 0, 0, 0,
        [
            whole,
            part.objBody,
            part.objHead,
            .. part.slotItemsListForSecondPanel,
            part.slotItemsList[8],
            part.objPaper,
            part.objWipe,
            Tray(11, 8, 14, 15, 10, 9, 13, 12),
        ]));
        part.animWipe = Later(Group("wiping", x, y, 0, 0,
            Pic("clown on paper", 0, 0, size).Leaves(.8f),
            Big("🫧", -180, 160, 260).Comes(.3f),
            Big("🫧", 190, -120, 280).Comes(.6f),
            Pic("🧽", -260, 230, 260)
                .Moves(260, 200, 0, .22f)
                .Moves(-260, 60, .22f, .22f)
                .Moves(260, 0, .44f, .22f)
                .Moves(-260, -140, .66f, .22f)
                .Moves(260, -220, .88f, .22f)
                .Sounds("fx:whoosh", 0)));
        return On(Place.Classroom,
            Scene(part,
                Blackboard("", 50, y, 1120, size + 60),
                part.firstPanel, part.secondPanel, part.animWipe,
                Friend("fox", 715, Pose.Point, .85f),
                part.wrongSign, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    public Node V5() => Dialogue(
        ("rabbit ✂️ at 520", "Good morning, Bear! New hair?", "bear at 110"),
        ("bear happy sit left", "Yes, please. I want curly hair."),
        ("rabbit happy comb at 400", "Close your eyes. One, two, three … Look!", "☁️ at 110 0 size 2.1, bear asleep"),
        ("bear happy left", "Oh! I have curly hair on my head …", "☁️ at 110 1000, white curls at 110 320 size .78, rabbit claps at 520"),
        ("bear surprised left", "… and on my back, and on my tummy!", "wool at 110 -110 size .75, rabbit claps"),
        ("rabbit proud points", "Yes. You are a beautiful sheep, Bear.", "bear surprised"),
        ("bear scared left", "Baa! I want my old hair!", "three lambs at -520 -130 size 2.1, rabbit laughs"))
        .Behind(Pic("🪞", -300, -60, 560));

    // The frame shows who that is.
    public Node V6()
    {
        var scene = TapAndSee(Words.Retold(
            ("That's my aunt. Birds love her hair!", "Who has curly hair?"),
            ("That's my teacher. Good morning!", "Who has red hair?"),
            ("That's our doctor. Say aah!", "Who has blond hair?"),
            ("That's Grandma's friend. Here comes cake!", "Who has white hair?"),
            ("That's Uncle. Don't draw him, Fox!", "Who has a beard?"),
            ("That's the baker. It smells of bread!", "Who has a moustache, but no beard?")),
            Then.GoesUp);
        string[] known = ["her aunt", "her teacher", "her doctor", "grandma's friend", "her uncle", "the baker"];
        var part = scene.Get<CardQuizPart>()!;
        foreach (var (card, look) in part.cards.Zip(known)) card._sprite = look;
        foreach (var photo in part.cardTransList) photo["face"]["Image"].Size = new(-30, -30);
        return scene;
    }

    public Node V7()
    {
        var said = Words.Retold(
            "Curly hair jumps back: boing!",
            "You can see red hair from far away.",
            "In the sun blond hair is gold.",
            "White hair knows lots of stories.",
            "A beard is a scarf for the face.",
            "A moustache tickles when you laugh.");
        Node[] come =
        [
            Friend("👩🏻‍🦱", -350, Pose.Jump, .55f),
            Friend("👩🏻‍🦰", -125, Pose.Wave, .55f),
            Friend("👱🏻‍♀️", 100, Pose.Dance, .55f),
            Friend("👩🏻‍🦳", 325, Pose.Read, .55f),
            Uncle.Stands(550, Pose.Clap, .5f),
            Friend("👨🏻", 765, Pose.Clap, .55f).Feels(Feeling.Laughs).OnFace(Pic("piece: moustache", 0, 0, 0), .2f, .42f),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // An afternoon in the park: whoever is found has a little surprise.
    public Node V8()
    {
        return Closing(new CardQuizPart().LooksFor(Place.Park,
            [
                HighGround.Grass(5),
                Oval(690, -40, 520, 150, "#8FDCFF", "#4FAFEA"),
                Pic("🌳", 260, 230, 430),
                Host(),
            ],
            [
                Playing("white hair", -385, 130, 210, 330, Friend("👩🏻‍🦳", -385, Pose.Read, .5f, -30),
                    Friend("👩🏻‍🦳", -385, Pose.Cheer, .5f, -30),
                    Pic("☁️", -385, 330, 170).Moves(-385, 250, .1f, .4f)),
                Playing("red hair", -20, 130, 210, 330, Friend("👩🏻‍🦰", -20, Pose.Wave, .5f, -30),
                    Friend("👩🏻‍🦰", -20, Pose.Cheer, .5f, -30),
                    Friend("fox", 140, Pose.Dance, .4f, -30)),
                Playing("no hair", 690, 130, 260, 330, Friend("👨🏻‍🦲", 690, Pose.Fish, .5f, -30),
                    Friend("👨🏻‍🦲", 690, Pose.Cheer, .5f, -30),
                    Pic("🦆", 690, 300, 110).Moves(690, 265, .1f, .3f)),
                Playing("curly hair", -190, -180, 230, 310, Friend("👩🏻‍🦱", -190, Pose.Jump, .5f, -335),
                    Friend("👩🏻‍🦱", -190, Pose.Laugh, .5f, -335),
                    Pic("🐦", -290, 200, 90).Moves(-215, -45, .1f, .5f),
                    Pic("🐦", -90, 200, 90).Moves(-155, -35, .3f, .5f)),
                Playing("beard", 110, -180, 230, 310, Uncle.Stands(110, Pose.TakeAPhoto, .45f).At(110, -335),
                    Uncle.Stands(110, Pose.Cheer, .45f).At(110, -335).OnFace(Pic("🐭", 0, 0, 0).Comes(.2f), .52f, .42f)),
                Playing("moustache", 430, -180, 230, 310, WithMoustache(Friend("👨🏻", 430, Pose.Hold, .5f, -335, "🍜")),
                    WithMoustache(Friend("👨🏻", 430, Pose.Eat, .5f, -335, "🍜")).Feels(Feeling.Yummy),
                    Pic("💦", 430, 10, 90).Comes(.4f)),
                Playing("blond hair", 760, -180, 260, 310, Friend("👱🏻‍♀️", 760, Pose.RideABike, .5f, -335),
                    Friend("👱🏻‍♀️", 700, Pose.Wave, .5f, -335),
                    Friend("pip", 860, Pose.Cheer, .45f, -335)),
            ],
            ("Her hair is red, like Fox's tail.", "red hair"),
            ("Two birds want to live in her black curls.", "curly hair"),
            ("He has a beard. Who lives in it?", "beard"),
            ("Her hair was black. Now it's white.", "white hair"),
            ("Hair under his nose, but none on his chin!", "moustache"),
            ("He doesn't need a comb.", "no hair"),
            ("Her hair is yellow, like Pip.", "blond hair"),
            ("Is that a cloud on her head? No!", "white hair"),
            ("Half of his face is hair.", "beard"),
            ("Carrots have the same colour as her hair.", "red hair")), Grows.Tree)
            .Ends("owl", "Everybody is different, and everybody is welcome!");
    }
}
