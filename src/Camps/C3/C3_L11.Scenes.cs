namespace Kestova.Camps;

/// <summary>Fox paints Pip, and his tail is the brush.</summary>
public sealed class C3_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I can paint!", "🎨");

    public override Place[] Places => [Place.LivingRoom, Place.Classroom, Place.Garden, Place.LivingRoom, Place.Library, Place.Museum, Place.Meadow, Place.Classroom];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "rabbit", "bear", "fox", "pip"];

    /// <summary>Paint that has flown somewhere.</summary>
    static Node Splat(Color colour, float x, float y, float size) => Group("paint", x, y, size, size,
        Pill("drop", 0, 0, size * .7f, size * .7f, colour), Pill("drop", size * .38f, size * .2f, size * .3f, size * .3f, colour), Pill("drop", -size * .34f, -size * .28f, size * .34f, size * .34f, colour), Pill("drop", -size * .2f, size * .4f, size * .2f, size * .2f, colour));

    static Node Easel(float x, params IEnumerable<IPiece?> picture) => Group("easel", x, 0, 560, 700,
        Flat("leg", -190, -200, 26, 330, "#A9704A", 13), Flat("leg", 190, -200, 26, 330, "#A9704A", 13), Flat("shelf", 0, -120, 520, 34, "#C98E5C", 12),
        Panel("paper", 0, 110, 480, 430, Color.White, picture));

    // The tail of a fox who looks to the right, and its tip.
    static Node Painter(float x, Color? paint, Pose pose = Pose.Stand)
    {
        var fox = Friend("fox", x, pose, 1.1f);
        if (paint is { } colour) fox.Add(Pill("paint on the tail", -fox.Width * .54f, -fox.Height * .04f, 82, 82, colour));
        return fox;
    }

    static Node Portrait(float size) => Group("portrait", 0, 0, size, size, Pill("head", 0, 0, size * .8f, size * .8f, Color.Yellow), Pill("eye", -size * .14f, size * .08f, size * .08f, size * .12f, Color.Ink), Pill("eye", size * .2f, size * .12f, size * .08f, size * .12f, Color.Ink),
        Pill("beak", size * .02f, -size * .1f, size * .24f, size * .1f, Color.Orange));

    public Node V1()
    {
        var part = new C3_L11_V11();
        Tell(part,
            ("pip", "Fox, can you draw a picture of me?"),
            ("fox", "Yes, I can! I'm an artist! Here is the paper."),
            ("fox", "And here is the paint. But where is my brush?"),
            ("pip", "I can see a big brush, Fox. Look behind you!"),
            ("fox", "My tail! I can paint with my tail! Yellow, red and blue!"),
            ("pip", "Stop, Fox! There is paint on the wall!"),
            ("fox", "Oops! There is paint on you, too. And on me!"),
            ("pip", "Ha, ha! You can't see me on the paper. But now we are a picture!"));
        Node Pip(float x = 560, Pose pose = Pose.Stand) => Friend("pip", x, pose, 1.05f);
        return Scene(part,
            Page(Place.LivingRoom, Friend("fox", -420, Pose.Stand, 1.1f), Pip(420, Pose.Wave), Big("🖼️", 0, 250, 260).Comes(1.6f)),
            Page(Place.LivingRoom, Easel(-20).Moves(-20, 0, .2f, .1f), Painter(-560, null, Pose.Cheer).Does(Pose.Point, 2), Pip()),
            Page(Place.LivingRoom, [Easel(-20), Painter(-560, null, Pose.Think), Pip(), .. new[] { Color.Yellow, Color.Red, Color.Blue }.Select((c, i) => Pill("pot", -160 + i * 140, -285, 125, 105, c).Comes(.4f + i * .4f)), Big("❓", -330, 330, 170).Comes(2.6f)]),
            Page(Place.LivingRoom, Easel(-20), Painter(-560, null, Pose.Think).Does(Pose.Cheer, 3), Pip(560, Pose.Point), Big("✨", -740, -60, 190).Comes(2)),
            Page(Place.LivingRoom, Easel(-20, Splat(Color.Yellow, -60, 30, 190).Comes(1.4f), Splat(Color.Red, 110, -80, 150).Comes(2.6f), Splat(Color.Blue, 70, 110, 130).Comes(3.4f)), Painter(-430, Color.Yellow, Pose.Cheer).Turns(8, 1, .3f).Turns(-8, 1.8f, .3f).Turns(8, 2.6f, .3f).Turns(0, 3.4f, .3f), Pip()),
            Page(Place.LivingRoom, Splat(Color.Blue, -620, 330, 230).Comes(.3f).Sounds("fx:splash", .3f), Splat(Color.Red, -250, 390, 180).Comes(.8f).Sounds("fx:splash", .8f), Splat(Color.Yellow, 420, 340, 260).Comes(1.3f).Sounds("fx:splash", 1.3f), Easel(-20, Splat(Color.Yellow, -60, 30, 190), Splat(Color.Red, 110, -80, 150), Splat(Color.Blue, 70, 110, 130)), Painter(-430, Color.Blue, Pose.Cheer), Pip(560, Pose.Cheer)),
            Page(Place.LivingRoom, Splat(Color.Blue, -620, 330, 230), Splat(Color.Red, -250, 390, 180), Splat(Color.Yellow, 420, 340, 260), Painter(-330, Color.Red, Pose.Think), Pip(330), Splat(Color.Blue, 300, -60, 120).Comes(1.6f), Splat(Color.Red, 390, -190, 110).Comes(2), Splat(Color.Yellow, -360, -120, 130).Comes(3), Splat(Color.Blue, -270, 20, 90).Comes(3.3f)),
            Page(Place.LivingRoom, new Confetti(), Group("frame", 0, 30, 1260, 860, new Shape { Color = Color.Clear, Border = 44, BorderColor = Color.Yellow, Radius = 40, Touchable = false }, new Springy()),
                Painter(-230, Color.Red, Pose.Cheer), Pip(250, Pose.Cheer), Splat(Color.Blue, 220, -60, 120), Splat(Color.Red, 310, -190, 110), Splat(Color.Yellow, -260, -120, 130), Splat(Color.Blue, -170, 20, 90)));
    }

    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("brush", "🖌️", "This is my brush. I can paint with it.", "I want to paint. What do I need?"),
            ("pencil", "✏️", "This is my pencil. I can draw with it.", "I want to draw a cat. What do I need?"),
            ("scissors", "✂️", "Snip, snip! I can cut with these.", "Can you cut the paper? What do you need?"),
            ("paper", "📄", "This is paper. I can draw on it.", "It's white, and I can draw on it. What is it?"),
            ("picture", "🖼️", "And this is my new picture!", "It's beautiful! Tap my picture."),
        ];
        int[] asked = [2, 0, 3, 1, 4];
        const string artist = "👩🏻‍🎨", voice = "mum";
        var part = new C3_L11_V2 { introAutoCount = 2, introSectionCount = things.Length + 1, answerList = [.. asked.Select(i => things[i].Name)], rightAudio = "fx:right" };
        Tell(part, [(voice, "Hello! I'm an artist. I can make pictures."), (voice, "Come in, and look at my table!"), .. things.Select(t => (voice, t.Told)), .. asked.Select(i => (voice, things[i].Asked))]);
        part._parent = new Node("things")
        {
            With =
            {
                Friend(artist, -720, Pose.Wave), Table(200, -345, 1380, 250, "#FFB84A"),
                things.Select((t, i) => Group(t.Name, -340 + i * 270, 25, 240, 240, new Shape { Color = Color.Clear }, RightMark(240, 240), Pic(t.Picture, 0, 0, 230), WrongSign(150)).Calls(part.buttonCallBack)),
            },
        }.Fill();
        return On(Place.Classroom, Scene(part, part._parent)).Speaks(artist, with: voice);
    }

    public Node V3() => Dialogue(
        ("panda", "Mouse, can you draw a cat?", "🐱"), ("mouse", "No, I can't! I'm scared of cats!", "😱"),
        ("panda", "Can you draw cheese?", "🧀"), ("mouse", "Yes, I can! Look!", "🖍️"),
        ("panda", "It's beautiful! Can you cut it out?", "✂️"), ("mouse", "No, I can't. But I can eat it!", "😋"),
        ("panda", "Mouse! It's only paper!", "📄"));

    public Node V4()
    {
        var part = new C3_L11_V4 { isTutorial = true, _contentIndexList = [0, 0, 0, 0] };
        string[] told = ["Fox can draw a fish.", "Pip can cut the paper. Snip, snip!", "Bear can paint the house blue.", "Mouse can't hold the brush. It's too big!"];
        (part.contentList, part.clipList) = (told, Spoken(told));
        part._parent = new Node("scenes")
        {
            With =
            {
                Page(Place.Beach, Easel(200, Big("🐟", 0, 0, 300).Comes(1.2f)), Friend("fox", -420, Pose.Point, 1.1f)),
                Later(Page(Place.Classroom, Friend("pip", -380, size: 1.2f, holds: "✂️"), Figure("📄", 180, 60, 330).Moves(60, 60, 1.4f, .6f), Figure("📄", 300, 60, 330).Moves(460, 60, 1.4f, .6f).Turns(-20, 1.4f, .6f))),
                Later(Page(Place.Meadow, Friend("bear", -460, size: 1.1f, holds: "🖌️"), Figure("house #E0685A", 330, 20, 620).Leaves(1.5f), Figure("house #3F8BE0", 330, 20, 620).Appears(1.5f))),
                Later(Page(Place.Garden, Friend("mouse", -260, Pose.Cheer, 1.2f).Does(Pose.Think, 2), Figure("🖌️", 190, 30, 620).Turns(70, 2, 1))),
            },
        }.Fill();
        return YesOrNo(part, [part._parent],
            ("🐟", "Fox can draw a fish.", true, "Fox can draw a fish."),
            ("✂️", "Pip can cut the cake.", false, "Pip can cut the paper."),
            ("house #3F8BE0", "Bear's house is blue now.", true, "Bear's house is blue."),
            ("🖌️", "The brush is too small for Mouse.", false, "The brush is too big."),
            ("✏️", "You can cut with a pencil.", false, "You can draw with a pencil."),
            ("👩🏻‍🎨", "An artist can paint.", true, "An artist can paint."));
    }

    public Node V5()
    {
        (string Word, Sprite Picture, string Told, string Asked)[] words =
        [
            ("paper", "📄", "Paper. I draw on paper.", "What can you draw on?"),
            ("picture", "🖼️", "Picture. The picture is on the wall.", "What is on the wall?"),
            ("brush", "🖌️", "Brush. I paint with a brush.", "What can you paint with?"),
            ("artist", "👩🏻‍🎨", "Artist. She is an artist.", "Who can paint pictures?"),
            ("pencil", "✏️", "Pencil. I draw with a pencil.", "What can you draw with?"),
        ];
        int[] asked = [2, 0, 4, 3, 1];
        var (picture, found) = (new Picture { Touchable = false }, Text("", 120, 0, 0, 640, 150, weight: 800));
        var part = new C3_L11_V5
        {
            contentList = [.. words.Select(w => w.Told)], clipList = Spoken(words.Select(w => w.Told)),
            spriteList = [.. words.Select(w => w.Picture)], spriteIndexList = asked,
            items = [.. words.Select(w => new TapItem { _identifier = w.Word })],
            problems = [.. asked.Select(i => Ask(words[i].Asked, words[i].Word))],
            questionImg = picture, putText = found.Get<Label>(),
        };
        part.itemObjs = [.. words.Select((w, i) => ItemNode(w.Word, 310, 130, -650 + i * 325, -270))];
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 72;
        return On(Place.Library, Scene(part,
        [
            Group("top", 440, 340, 700, 120, Flat("what", 0, 0, 620, 120, Color.Blue).Says("What is it?"), Later(Flat("who", 0, 0, 620, 120, Color.Orange).Says("Who is it?"))),
            Panel("card", -230, 135, 480, 520, Color.White, new Node("seen") { With = { picture } }.Fill(50)),
            Panel("found", 440, 130, 680, 190, Color.White, found),
            Friend("rabbit", -700, Pose.Point, .8f, -190),
            .. part.itemObjs,
        ]));
    }

    // A museum in which everything is by one artist.
    public Node V6()
    {
        (string Name, Sprite Picture, Color Back)[] pictures = [("cat", "🐈", "#FFD9E6"), ("boat", "⛵", "#BFE6FF"), ("apple", "🍎", "#E4F7C8"), ("moon", "🌙", "#3F4A8B"), ("tree", "🌳", "#FFF1C2"), ("king", "🤴🏻", "#E6DAFF")];
        static (float X, float Y) At(int i) => (-680 + i % 3 * 440, i < 3 ? 265 : -85);
        return On(Place.Museum, new C3_L03_V8().Around(
            [.. pictures.Select((p, i) => Panel("frame", At(i).X, At(i).Y, 330, 300, "#E3AE55", Flat("paper", 0, 0, 284, 254, p.Back, 12))), Friend("bear", 800, Pose.Wave, .85f), Friend("mouse", 530, Pose.Cheer, .8f)],
            [.. pictures.Select((p, i) => (p.Name, p.Picture, At(i).X, At(i).Y, 235f))],
            ("Find the picture of a cat.", "cat"), ("It's night in this picture.", "moon"), ("I can see the sea in this picture.", "boat"), ("I'm hungry! Where is the picture of an apple?", "apple"),
            ("The artist can draw a tree. Find it!", "tree"), ("Who has a crown?", "king"))
            .Replies("Miaow! What a nice picture!", "Sail away, little boat!", "It's only a picture, Bear. You can't eat it!", "Good night, moon!", "The tree is green.", "Good morning, king!"));
    }

    public Node V7()
    {
        (string Name, Sprite Picture, string Colour, float X, float Y, float Size)[] things =
        [
            ("sun", "☀️", "yellow", -370, 270, 230), ("tree", "🌳", "green", 560, 110, 430), ("car", "🚗", "red", -60, -10, 270), ("butterfly", "🦋", "blue", 180, 270, 200), ("umbrella", "☂️", "purple", -370, -10, 250),
        ];
        string[] paints = ["red", "orange", "yellow", "green", "blue", "purple"];
        var part = new C3_L11_V7 { answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")], brushTrans = Brush(paints) };
        Tell(part, [.. things.Select(t => $"Paint the {t.Name} {t.Colour}.")]);
        return On(Place.Meadow, Scene(part,
        [
            Host(),
            Panel("paper", 170, 130, 1400, 600, Color.White, Flat("ground", 0, -225, 1340, 110, "#E4F7C8", 40)),
            .. things.Select(t => Group(t.Name, t.X, t.Y, t.Size, t.Size, new Picture(t.Picture) { IsBlank = true }, Later("right", Pic(t.Picture, 0, 0, t.Size)), WrongSign(t.Size * .6f)).Calls(part.ClickItem)),
            .. Pots(paints).Select(pot => pot.Calls(part.ClickColor)),
            part.brushTrans,
        ]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] things = [("brush", "🖌️"), ("paper", "📄"), ("scissors", "✂️"), ("picture", "🖼️"), ("pencil", "✏️"), ("artist", "👩🏻‍🎨")];
        var part = new C3_L03_V8();
        return WithCounter(On(Place.Classroom, part.Around([Shelf(2, 150, -345, 1260, 345), Host()], [.. things.Select((t, i) => (t.Name, t.Picture, -250f + i % 3 * 400, i < 3 ? 155f : -190, 245f))],
            ("I want to paint. What do I need?", "brush"), ("I want to draw. What do I need?", "pencil"), ("Snip, snip! I can cut with them.", "scissors"), ("It's white, and you can draw on it.", "paper"), ("Who can paint pictures?", "artist"),
            ("It's on the wall, and it's beautiful!", "picture"), ("Can you cut the paper? First find the paper.", "paper"), ("Where is my brush?", "brush"), ("She has a brush and a lot of paint. Who is it?", "artist"), ("Where is the picture of the mountain?", "picture"))), part);
    }
}
