/*
 * Builds a lesson on painting and the things an artist uses, as node trees made by the methods V1
 * to V8. A view of this kind writes its words and pictures as data, hands them to a script part
 * such as C3_L11_V2 or C3_L11_V5, and returns a scene that holds both. The parts find lines,
 * pages, pictures and answers by position or by name, so lists that belong together must keep the
 * same order and spelling. Easel, Painter, Splat and Chalk draw what several pages or things
 * share. Paint registers drawn pictures by name when the module loads, and V3 and V4 use those
 * names.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox paints Pip, and his tail is the brush.</summary>
public sealed class C3_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I can paint!", "🎨");

    /// <summary>
    /// Eight entries, as many as there are V methods. A view also names its own place when it
    /// builds its scene, and the two can differ: the fifth entry is Library while V5 is set in
    /// Museum. Changing an entry here therefore leaves the backdrop inside such a view as it is.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Classroom,
        Place.Garden,
        Place.LivingRoom,
        Place.Library,
        Place.Museum,
        Place.Meadow,
        Place.Street,
    ];

    /// <summary>
    /// Eight names, matched by position like Places. V7 and V8 call Host() without naming a friend,
    /// whereas V1, V3, V5 and V6 write their friends' names out, so a change here does not reach
    /// those.
    /// </summary>
    public override string[] Hosts => ["fox", "mei", "panda", "owl", "rabbit", "bear", "fox", "pip"];

    /// <summary>Paint that has flown somewhere.</summary>
    static Node Splat(Color colour, float x, float y, float size) => Group("paint", x, y, size, size,
        Pill("drop", 0, 0, size * .7f, size * .7f, colour), Pill("drop", size * .38f, size * .2f, size * .3f, size * .3f, colour), Pill(
            "drop", -size * .34f, -size * .28f, size * .34f, size * .34f,
            colour), Pill("drop", -size * .2f, size * .4f, size * .2f, size * .2f, colour));

    /// <summary>
    /// The picture's pieces become children of the paper, so they count from its middle and go
    /// along when the easel moves. The paper's middle lies 110 above that of the group: for
    /// Easel(-20) it is at -20, 110 in the scene. Without pieces the paper stays white.
    /// </summary>
    static Node Easel(float x, params IEnumerable<IPiece?> picture) => Group("easel", x, 0, 560, 700,
        Flat("leg", -190, -200, 26, 330, "#A9704A", 13),
        Flat("leg", 190, -200, 26, 330, "#A9704A", 13),
        Flat("shelf", 0, -120, 520, 34, "#C98E5C", 12),
        Panel("paper", 0, 110, 480, 430, Color.White, picture));

    // The tail of a fox who looks to the right, and its tip.
    static Node Painter(float x, Color? paint, Pose pose = Pose.Stand)
    {
        var fox = Friend("fox", x, pose, 1.1f);
        // The spot is a child of the fox, so it turns with him in V1. Its place is a share of his
        // width: were he 400 wide, its centre would be at -216, just past his left edge at -200.
        // With null he keeps a clean tail.
        if (paint is { } colour) fox.Add(Pill("paint on the tail", -fox.Width * .54f, -fox.Height * .04f, 82, 82, colour));
        return fox;
    }

    static Node Portrait(float size) => Group("portrait", 0, 0, size, size, Pill("head", 0, 0, size * .8f, size * .8f, Color.Yellow), Pill(
        "eye", -size * .14f, size * .08f, size * .08f, size * .12f,
        Color.Ink), Pill("eye", size * .2f, size * .12f, size * .08f, size * .12f, Color.Ink),
        Pill("beak", size * .02f, -size * .1f, size * .24f, size * .1f, Color.Orange));

    public Node V1()
    {
        // C3_L11_V11 starts a timer with each line and calls Next one second after the clip's
        // length: a clip of 3 seconds turns the page after 4. A line without a clip counts as 0
        // long, so its page turns after 1 second.
        var part = new C3_L11_V11();
        // Eight lines for the eight pages below, in the same order. A line added or taken out here
        // needs the same done to its page, or the words and pictures drift apart.
        Tell(part,
            ("pip", "Fox, can you draw a picture of me?"),
            ("fox", "Yes, I can! I'm an artist! Here is the paper."),
            ("fox", "And here is the paint. But where is my brush?"),
            ("pip", "I can see a big brush, Fox. Look behind you!"),
            ("fox", "My tail! I can paint with my tail! Yellow, red and blue!"),
            ("pip", "Stop, Fox! There is paint on the wall!"),
            ("fox", "Oops! There is paint on you, too. And on me!"),
            ("pip", "Ha, ha! Look at us! Now we are a picture!"));
        // Makes a new Pip for each page that calls it. Where no place is given she stands at 560,
        // to the right of the easel.
        Node Pip(float x = 560, Pose pose = Pose.Stand) => Friend("pip", x, pose, 1.05f);
        // Nothing carries over from page to page, so paint already thrown is listed again, without
        // Comes, where it should still be seen. Spots on the friends are pieces of the page and
        // not of the friend, so they must be shifted by hand: on the last page Pip goes from 330
        // to 250 and her spots from 300 and 390 to 220 and 310, all by 80.
        return Scene(part,
            Page(Place.LivingRoom, Friend("fox", -420, Pose.Stand, 1.1f), Pip(420, Pose.Wave), Big("🖼️", 0, 250, 260).Comes(1.6f)),
            Page(Place.LivingRoom, Easel(-20).Moves(-20, 0, .2f, .1f), Painter(-560, null, Pose.Cheer).Does(Pose.Point, 2), Pip()),
            Page(Place.LivingRoom,
            [
                Easel(-20),
                Painter(-560, null, Pose.Think),
                Pip(),
                .. new[] { Color.Yellow, Color.Red, Color.Blue }.Select((c, i) => Pill("pot", -160 + i * 140, -285, 125, 105, c).Comes(.4f + i * .4f)),
                Big("❓", -330, 330, 170).Comes(2.6f),
            ]),
            Page(Place.LivingRoom,
                Easel(-20),
                Painter(-560, null, Pose.Think).Does(Pose.Cheer, 3),
                Pip(560, Pose.Point),
                Big("✨", -740, -60, 190).Comes(2)),
            Page(Place.LivingRoom,
                Easel(-20,
                    Splat(Color.Yellow, -60, 30, 190).Comes(1.4f),
                    Splat(Color.Red, 110, -80, 150).Comes(2.6f),
                    Splat(Color.Blue, 70, 110, 130).Comes(3.4f)),
                Painter(-430, Color.Yellow, Pose.Cheer).Turns(8, 1, .3f).Turns(-8, 1.8f, .3f).Turns(8, 2.6f, .3f).Turns(0, 3.4f, .3f),
                Pip()),
            Page(Place.LivingRoom,
                Splat(Color.Blue, -620, 330, 230).Comes(.3f).Sounds("fx:splash", .3f),
                Splat(Color.Red, -250, 390, 180).Comes(.8f).Sounds("fx:splash", .8f),
                Splat(Color.Yellow, 420, 340, 260).Comes(1.3f).Sounds("fx:splash", 1.3f),
                Easel(-20, Splat(Color.Yellow, -60, 30, 190), Splat(Color.Red, 110, -80, 150), Splat(Color.Blue, 70, 110, 130)),
                Painter(-430, Color.Blue, Pose.Cheer),
                Pip(560, Pose.Cheer)),
            Page(Place.LivingRoom,
                Splat(Color.Blue, -620, 330, 230),
                Splat(Color.Red, -250, 390, 180),
                Splat(Color.Yellow, 420, 340, 260),
                Painter(-330, Color.Red, Pose.Think),
                Pip(330),
                Splat(Color.Blue, 300, -60, 120).Comes(1.6f),
                Splat(Color.Red, 390, -190, 110).Comes(2),
                Splat(Color.Yellow, -360, -120, 130).Comes(3),
                Splat(Color.Blue, -270, 20, 90).Comes(3.3f)),
            Page(Place.LivingRoom, new Confetti(), Group("frame", 0, 30, 1260, 860,
                new Shape { Color = Color.Clear, Border = 44, BorderColor = Color.Yellow, Radius = 40, Touchable = false },
                new Springy()),
                Painter(-230, Color.Red, Pose.Cheer),
                Pip(250, Pose.Cheer),
                Splat(Color.Blue, 220, -60, 120),
                Splat(Color.Red, 310, -190, 110),
                Splat(Color.Yellow, -260, -120, 130),
                Splat(Color.Blue, -170, 20, 90)));
    }

    // What each thing is for is seen on the board behind it.
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked, Node Makes)[] things =
        [
            ("pencil", "✏️", "This is my pencil. I can draw a cat.", "I want to draw a cat. What do I need?",
                Group("drawn", 0, 0, 0, 0, Chalk("🐈", 0, 0, 250), Pic("✏️", 150, 60, 130).Moves(60, -60, .2f, .6f).Moves(150, 40, .8f, .6f))),
            ("brush", "🖌️", "This is my brush. I can paint with it.", "I want to paint. What do I need?",
                Group("painted", 0, 0, 0, 0,
                    Chalk("🐈", 0, 0, 250).Leaves(1),
                    Pic("🐈", 0, 0, 250).Appears(1),
                    Pic("🖌️", 150, 60, 130).Moves(60, -60, .2f, .6f).Moves(150, 40, .8f, .6f))),
            ("scissors", "✂️", "Snip, snip! I can cut with these.", "Can you cut the paper? What do you need?",
                Group("cut", 0, 0, 0, 0,
                    Pic("📄", 0, 0, 230).Leaves(1.2f),
                    Chalk("⭐", 0, 0, 250).Comes(1.2f),
                    Pic("✂️", -170, 0, 130).Moves(130, 0, .2f, 1))),
            ("paper", "📄", "This is paper. I can draw on it.", "It's white, and I can draw on it. What is it?",
                Group("paper", 0, 0, 0, 0,
                    Scenic.Box(0, 0, 330, 240, 14, "#FFFFFF", "#F1F3F8"),
                    Pic("☀️", -70, 30, 110).Comes(.5f),
                    Pic("🏠", 70, -30, 130).Comes(1.1f))),
            ("picture", "🖼️", "And this is my new picture!", "It's beautiful! Tap my picture.",
                Group("picture", 0, 0, 0, 0,
                    Scenic.Box(0, 0, 370, 270, 20, "#E3AE55"),
                    Scenic.Box(0, 0, 310, 210, 10, "#FFF1C2"),
                    Pic("🐈", 0, 0, 190))),
        ];
        // Positions in things, in the order of the questions: scissors, brush, paper, pencil,
        // picture. Both the answers and the question lines are drawn from this one list, which
        // keeps them in step.
        int[] asked = [2, 1, 3, 0, 4];
        const string artist = "👩🏻‍🎨", voice = "mum";
        // introSectionCount is the position of the last introductory line, not the number of them.
        // Two greetings and five things take positions 0 to 6, and things.Length + 1 is 6. At 0, 1
        // and 6 the part goes on by itself, and from 2 to 5 it shows the buttons and waits. One
        // more greeting would raise both introAutoCount and the + 1.
        var part = new C3_L11_V2
        {
            introAutoCount = 2,
            introSectionCount = things.Length + 1,
            answerList = [.. asked.Select(i => things[i].Name)],
            rightAudio = "fx:right",
        };
        // The order is fixed by the counts above: greetings at 0 and 1, the things at 2 to 6, the
        // questions from 7. The line at 7 asks for something to cut with, and the first answer is
        // scissors.
        Tell(part,
        [
            (voice, "Hello! I'm an artist. I can make pictures."),
            (voice, "Come in, and look at my table!"),
            .. things.Select(t => (voice, t.Told)),
            .. asked.Select(i => (voice, things[i].Asked)),
        ]);
        // Set after the part is made, because the things hand their taps to part.buttonCallBack.
        // What a thing makes sits inside that thing, so 385 - i * 270 undoes the thing's own
        // shift: for i = 0 it is -340 + 385, for i = 4 it is 740 - 695, and both give 45. All five
        // therefore appear at the same spot on the board, where ClickRight leaves them for 2.2
        // seconds.
        part._parent = new Node("things")
        {
            With =
            {
                Friend(artist, -720, Pose.Wave),
                Table(200, -345, 1380, 250, "#FFB84A"),
                things.Select((t, i) => Group(t.Name, -340 + i * 270, 5, 225, 225,
                    new Shape { Color = Color.Clear },
                    RightMark(225, 225).With(t.Makes.At(385 - i * 270, 275)),
                    Pic(t.Picture, 0, 0, 205),
                    WrongSign(150)).Calls(part.buttonCallBack)),
            },
        }.Fill();
        // The figure and the voice have different names, so the lines told as "mum" are tied here
        // to the artist who stands in the scene.
        return On(Place.Classroom, Scene(part, part._parent)).Speaks(artist, with: voice);
    }

    /// <summary>
    /// The same picture left blank, for things drawn but not yet painted. In V2 the brush swaps it
    /// after 1 second for the full picture at the same place and size, so the cat seems to take on
    /// colour. It ignores touch.
    /// </summary>
    static Node Chalk(Sprite picture, float x, float y, float size) => Group("chalk",
        x, y, size, size,
        new Picture(picture) { IsBlank = true, Touchable = false });

    /// <summary>
    /// Each entry is a speaker with stage directions, the spoken line, and what happens besides.
    /// What is drawn goes to -20 110, the middle of the paper on Easel(-20), so moving the easel
    /// means changing those directions too. The cheese shrinks from .85 to .5 as it is eaten, then
    /// turns into "paper with a mouse", a name that Paint registers.
    /// </summary>
    public Node V3() => Dialogue(
        ("panda happy ✏️ at -480", "Mouse, can you draw a cat?", "mouse at 480, 🐱 at -20 110 size .75"),
        ("mouse scared kneels at 720", "No, I can't! I'm scared of cats!", "panda surprised"),
        ("panda stands kneels at -400", "Can you draw cheese?", "🐱 goes, mouse happy stands at 560"),
        ("mouse proud ✏️ at 400", "Yes, I can! Look!", "🧀 at -20 110 size .85, panda surprised stands"),
        ("panda happy ✂️", "It's beautiful! Can you cut it out?", "mouse stands shy"),
        ("mouse stands hungry at 330", "No, I can't. But I can eat it!", "🧀 size .5, panda surprised stands"),
        ("panda laughs", "Mouse! It's only paper!", "🧀 becomes paper with a mouse at -20 110 size .95, mouse goes"))
        .Behind(Easel(-20));

    public Node V4()
    {
        // C3_L11_V4 itself uses only the length of _contentIndexList: four entries mean four
        // scenes. StartTutorial shows the scene at _contentIndex, tells its line and adds one, and
        // half a second later EndTutorial goes on to ShowQuestions. Once the count reaches 4 it
        // first hides the scenes and shows "Common".
        var part = new C3_L11_V4 { isTutorial = true, _contentIndexList = [0, 0, 0, 0] };
        string[] told =
        [
            "Fox can draw a fish.",
            "Pip can cut the paper. Snip, snip!",
            "Bear can paint the house blue.",
            "Mouse can't hold the brush. It's too big!",
        ];
        (part.contentList, part.clipList) = (told, Spoken(told));
        // The scenes stand in the order of told, since StartTutorial picks both by the same
        // position. Changes are made with doubles: two sheets 120 apart slide to 60 and 460, which
        // looks like one sheet cut in two, and a blue house takes the place of the red one at 1.5
        // seconds.
        part._parent = new Node("scenes")
        {
            With =
            {
                Page(Place.Beach, Easel(200, Big("🐟", 0, 0, 300).Comes(1.2f)), Friend("fox", -420, Pose.Point, 1.1f)),
                Later(Page(Place.Classroom,
                    Friend("pip", -380, size: 1.2f, holds: "✂️"),
                    Figure("📄", 180, 60, 330).Moves(60, 60, 1.4f, .6f),
                    Figure("📄", 300, 60, 330).Moves(460, 60, 1.4f, .6f).Turns(-20, 1.4f, .6f))),
                Later(Page(Place.Meadow,
                    Friend("bear", -460, size: 1.1f, holds: "🖌️"),
                    Figure("house #E0685A", 330, 20, 620).Leaves(1.5f),
                    Figure("house #3F8BE0", 330, 20, 620).Appears(1.5f))),
                Later(Page(Place.Garden, Friend("mouse", -260, Pose.Cheer, 1.2f).Does(Pose.Think, 2), Figure("🖌️", 190, 30, 620).Turns(70, 2, 1))),
            },
        }.Fill();
        // An entry gives a picture's name, the statement, whether it is true, and a sentence that
        // is true either way: "Pip can cut the cake." is false and is followed by "Pip can cut the
        // paper." The names must be spelled as in Paint, where these six pictures are registered.
        return YesOrNo(part, [part._parent],
            ("Fox and his fish", "Fox can draw a fish.", true, "Fox can draw a fish."),
            ("Pip and her paper", "Pip can cut the cake.", false, "Pip can cut the paper."),
            ("Bear and his house", "Bear's house is blue now.", true, "Bear's house is blue."),
            ("Mouse and the brush", "The brush is too small for Mouse.", false, "The brush is too big."),
            ("pencil line", "You can cut with a pencil.", false, "You can draw with a pencil."),
            ("artist at work", "An artist can paint.", true, "An artist can paint."));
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
        // Positions in words: brush, paper, pencil, artist, picture. The artist must stay fourth
        // both here and in words, because C3_L11_V5 picks the "Who is it?" heading at position 3,
        // by section while the words are told and by question number afterwards. Moved elsewhere,
        // she would be asked for with "What is it?".
        int[] asked = [2, 0, 4, 3, 1];
        // Made before the part because two owners share them: the part changes the sprite and the
        // text, and the scene below shows those same objects in the frame and the panel.
        var (picture, found) = (new Picture { Touchable = false }, Text("", 120, 0, 0, 640, 150, weight: 800));
        // contentList, clipList, spriteList and items follow words, while problems and
        // spriteIndexList follow asked. Question 0 thus shows spriteList[2], the brush, and after
        // a right tap CorrectAnswer tells contentList[2]. Lacks reports a spriteIndexList that is
        // shorter than problems.
        var part = new C3_L11_V5
        {
            contentList = [.. words.Select(w => w.Told)], clipList = Spoken(words.Select(w => w.Told)),
            spriteList = [.. words.Select(w => w.Picture)], spriteIndexList = asked,
            items = [.. words.Select(w => new TapItem { _identifier = w.Word })],
            problems = [.. asked.Select(i => Ask(words[i].Asked, words[i].Word))],
            questionImg = picture, putText = found.Get<Label>(),
        };
        // In the order of words, since OnStart pairs these nodes with items by position. The
        // centres run from -650 to 650 in steps of 325, which leaves 15 between cards 310 wide.
        part.itemObjs = [.. words.Select((w, i) => ItemNode(w.Word, 310, 130, -650 + i * 325, -270))];
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 72;
        // Wall, floor and frame come first so that the card and the friends lie over them.
        // ShowPicture chooses between the children of "top" by position, so "what" must stay first
        // and "who" second, and Lacks reports a missing "top". The word cards are the very nodes
        // the part holds.
        return On(Place.Museum, Scene(part,
        [
            Scenic.Box(0, 180, 1920, 760, 0, "#F3ECFB", "#E3D8F2"),
            Scenic.Box(0, -370, 1920, 360, 0, "#D9B48A", "#C08F62"),
            Scenic.Box(0, -192, 1920, 22, 0, Color.White),
            Group("top", 440, 340, 700, 120,
                Flat("what", 0, 0, 620, 120, Color.Blue).Says("What is it?"),
                Later(Flat("who", 0, 0, 620, 120, Color.Orange).Says("Who is it?"))),
            Scenic.Box(-230, 150, 620, 620, 34, "#F2C14E", "#D49A2A"),
            Scenic.Box(-230, 150, 540, 540, 16, "#B87F22"),
            Panel("card", -230, 150, 510, 510, "#FFF9EC", new Node("seen") { With = { picture } }.Fill(60)),
            Panel("found", 440, 130, 680, 190, Color.White, found),
            Friend("rabbit", -700, Pose.Point, .8f, -190),
            .. part.itemObjs,
        ]));
    }

    // A museum in which everything is by one artist, and so good that it comes out of its frame.
    public Node V6()
    {
        (string Name, Sprite Picture, Color Back, Func<Node, Node> Does)[] pictures =
        [
            ("cat", "🐈", "#FFD9E6", cat => cat.Moves(-640, -220, .1f, .5f).Moves(330, -220, .6f, 1)),
            ("boat", "⛵", "#BFE6FF", boat => boat.Moves(-1250, 330, .2f, 1.4f)),
            ("apple", "🍎", "#E4F7C8", apple => apple.Moves(650, 130, .1f, .5f)),
            ("moon", "🌙", "#3F4A8B", moon => moon.Moves(-470, 400, .1f, .8f).Grows(1.3f, .1f, .8f)),
            ("tree", "🌳", "#FFF1C2", tree => tree.Grows(1.9f, .1f, .9f)),
            ("king", "🤴🏻", "#E6DAFF", king => king.Bobs(0, 90, .1f).Bobs(0, 90, .8f)),
        ];
        // Three to a row: picture 4 is in column 1 of the lower row, at -240, -85. There is room
        // for six, as position 6 would give the same spot as position 3.
        static (float X, float Y) At(int i) => (-680 + i % 3 * 440, i < 3 ? 265 : -85);
        // The empty frames belong to the backdrop and the pictures are laid over them at the same
        // At(i), so a picture can leave while its frame stays. At 235 it fits on the paper of 284
        // by 254. Questions find their picture by name and may come in any order, but the replies
        // follow the order of pictures: the second question is about the moon, while the second
        // reply is the boat's.
        return new C3_L03_V8().LooksFor(Place.Museum,
            [
                .. pictures.Select((p, i) => Panel("frame", At(i).X, At(i).Y, 330, 300, "#E3AE55", Flat("paper", 0, 0, 284, 254, p.Back, 12))),
                Friend("bear", 800, Pose.Wave, .85f),
                Friend("mouse", 530, Pose.Cheer, .8f),
            ],
            [.. pictures.Select((p, i) => Playing(p.Name, p.Picture, At(i).X, At(i).Y, 235, p.Does))],
            ("Find the picture of a cat.", "cat"),
            ("It's night in this picture.", "moon"),
            ("I can see the sea in this picture.", "boat"),
            ("I'm hungry! Where is the picture of an apple?", "apple"),
            ("The artist can draw a tree. Find it!", "tree"), ("Who has a crown?", "king"))
            .Replies("Miaow! What a nice picture!", "Sail away, little boat!",
                "It's only a picture, Bear. You can't eat it!", "Good night, moon!", "The tree is green.", "Good morning, king!");
    }

    public Node V7()
    {
        (string Name, Sprite Picture, string Colour, float X, float Y, float Size)[] things =
        [
            ("sun", "☀️", "yellow", -370, 270, 230),
            ("tree", "🌳", "green", 560, 110, 430),
            ("car", "🚗", "red", -60, -10, 270),
            ("fish", "🐟", "blue", 215, -50, 190),
            ("umbrella", "☂️", "purple", -370, -10, 250),
        ];
        // A colour used in things must be here too, or there is no pot for it. Orange belongs to
        // none of the things and is only there to be a wrong choice.
        string[] paints = ["red", "orange", "yellow", "green", "blue", "purple"];
        // An answer is the colour, a comma and the name, such as "yellow,sun", in the order of
        // things. Both halves repeat words used elsewhere: the colour is one of paints and the
        // name is that of the thing's group.
        var part = new C3_L11_V7 { answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")], brushTrans = Brush(paints) };
        // Also in the order of things, so that the first line, "Paint the sun yellow.", goes with
        // the first answer.
        Tell(part, [.. things.Select(t => $"Paint the {t.Name} {t.Colour}.")]);
        // Each thing holds its blank picture and, hidden over it at the same place and size, the
        // coloured one named "right", so showing that one looks like painting it. C3_L11_V7 waits
        // a second, sets sectionNo to -1, asks through NextQuestion, and only then shows the
        // brush.
        return On(Place.Meadow, Scene(part,
        [
            Host(),
            Panel("paper", 170, 130, 1400, 600,
                Color.White,
                Flat("ground", 0, -225, 1340, 110, "#E4F7C8", 40),
                Scenic.Oval(50, -205, 330, 110, "#DDF1FF", "#BFE0F7")),
            Pic("☁️", 160, 300, 230),
            .. things.Select(t => Group(t.Name,
                t.X, t.Y, t.Size, t.Size,
                new Picture(t.Picture) { IsBlank = true },
                Later("right", Pic(t.Picture, 0, 0, t.Size)),
                WrongSign(t.Size * .6f)).Calls(part.ClickItem)),
            .. Pots(paints).Select(pot => pot.Calls(part.ClickColor)),
            part.brushTrans,
        ]));
    }

    // The artist's room. Each thing that is found does its work.
    public Node V8()
    {
        // Ten questions for six things, so paper, brush, artist and picture are each the answer
        // twice. Paper and brush end their moves where they began, at 280, -90 and 860, -95. Extra
        // pieces are timed to the moves: the pencil starts its stroke at .3 and needs .6, and the
        // drawn line comes at .9.
        var quiz = Closing(new C3_L03_V8().LooksFor(Place.LivingRoom, [Host(), Table(570, Ground, 820, 170)],
            [
                Playing("artist", 0, -110, 280, 470,
                    Friend("👩🏻‍🎨", 0, Pose.Stand, .85f),
                    Friend("👩🏻‍🎨", 0, Pose.Paint, .85f)),
                Playing("picture", "🖼️",
                    605, 235, 340,
                    picture => picture.Grows(1.2f, 0, .4f),
                    Pic("☀️", 605, 290, 130).Comes(.3f).Moves(360, 370, .4f, .8f)),
                Playing("paper", "📄",
                    280, -90, 210,
                    paper => paper.Moves(400, 130, 0, .5f).Moves(200, 80, .5f, .5f).Moves(280, -90, 1, .5f)),
                Playing("pencil", "✏️",
                    480, -95, 200,
                    pencil => pencil.Moves(680, 100, 0, .3f).Moves(500, 100, .3f, .6f),
                    Scenic.Stroke("M 640 -40 Q 600 -100 560 -40 T 460 -40", 18, Color.Ink).Comes(.9f)),
                Playing("scissors", "✂️",
                    670, -95, 200,
                    scissors => scissors.Wobbles(24, 0).Wobbles(24, .7f),
                    Pic("⭐", 750, 50, 120).Comes(.5f)),
                Playing("brush", "🖌️",
                    860, -95, 200,
                    brush => brush.Moves(720, 120, 0, .3f).Moves(880, 120, .3f, .4f).Moves(860, -95, 1, .4f),
                    Pic("🌈", 780, 130, 270).Comes(.6f)),
            ],
            ("It has soft hair, and it likes paint.", "brush"),
            ("It's long and thin. Write your name with it!", "pencil"),
            ("Snip, snip! Be careful with them.", "scissors"),
            ("It's thin and white. Don't drop paint on it!", "paper"),
            ("Who can make a picture of you?", "artist"),
            ("Hang it on the wall!", "picture"),
            ("I have a pencil. What can I draw on?", "paper"),
            ("Where is my brush? My hand is already blue!", "brush"),
            ("She paints all day, and she loves it.", "artist"),
            ("The sun and a green hill are in it.", "picture")).Bare(), Grows.House).Ends("pip", "Come in! Mind the wet paint!");
        // No Friend call above makes Pip, so he is looked up by name in the finished tree and
        // given the brush there. This has to come after Ends, which names him. If no such actor is
        // found, nothing changes.
        foreach (var painter in quiz.AllBelow<Actor>().Where(a => a.Who == "pip")) (painter.Pose, painter.Holds) = (Pose.Hold, "🖌️");
        return quiz;
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// by the time a view asks for them. The attribute requires a static method that takes nothing,
    /// returns nothing and can be reached from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Puts the pieces in a space of 600 by 600 counted from its middle, so -300 is the left or
        // lower edge. The friends' -290 sets them close to the bottom.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 600, 600, pieces));

        // Called directly because this drawing uses a space of 500, not the 600 of the helper. V3
        // shows it when the eaten cheese becomes paper.
        Sprite.Paint("paper with a mouse", 512,
            () => Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 420, 400, "#A8DDFB", "#8FD468"), Pic("🐭", 0, -10, 300)));
        // The easel's legs stand at 80 and 220, 70 to either side of the paper at 150. The fox is
        // at -140 and has to face right to point at his fish.
        Picture("Fox and his fish",
            Scenic.Box(150, 60, 270, 300, 20, "#C98E5C"),
            Scenic.Box(150, 60, 240, 270, 12, Color.White),
            Scenic.Box(80, -190, 20, 200, 8, "#A9704A"),
            Scenic.Box(220, -190, 20, 200, 8, "#A9704A"),
            Pic("🐟", 150, 60, 200),
            Friend("fox", -140, Pose.Point, .8f, -290).FacingRight());
        // Two sheets at equal distances lean opposite ways, so that they read as one sheet just
        // cut, like the pair in V4.
        Picture("Pip and her paper",
            Pic("📄", -210, 110, 200).Turned(14),
            Pic("📄", 210, 110, 200).Turned(-14),
            Friend("pip", 0, Pose.Hold, .95f, -290, "✂️"));
        // Uses the same house colour that V4 ends its scene with. The statement calls the house
        // blue, so the colour has to change in both places or in neither.
        Picture("Bear and his house", Pic("house #3F8BE0", 100, 40, 400), Friend("bear", -150, Pose.Hold, .66f, -290, "🖌️"));
        Picture("Mouse and the brush", Pic("🖌️", 40, 120, 380), Friend("mouse", 0, Pose.Cheer, .85f, -290).Feels(Feeling.Effort));
        // Two curves meet at -150, 130. The first bends towards 20 and the second towards 220, one
        // on each side of 130, which gives a single wavy line.
        Picture("pencil line", Scenic.Stroke("M -270 130 Q -210 20 -150 130 Q -100 220 -50 130", 26, Color.Ink), Pic("✏️", 110, 40, 370));
        Picture("artist at work", Friend("👩🏻‍🎨", 110, Pose.Paint, .72f, -270));
    }
}
