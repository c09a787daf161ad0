/*
 * Sets up the eight scenes of a lesson about school things. V1 is a story told page by page, V3 a
 * dialogue, and V5 to V7 hand one shared word list to ready-made builders. V2 and V4 fill scripts
 * of their own: they make the script, then the scene's nodes, and link both through the names of
 * the things. V8 asks about what happened in V1, so the two have to change together.
 */
namespace Kestova.Camps;

/// <summary>It is the first day of school, and Pip's things are all over the house.</summary>
public sealed class C4_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My school things", "🎒");

    public override Place[] Places => [Place.Bedroom, Place.Room, Place.SchoolYard, Place.Classroom, Place.Library, Place.Classroom, Place.Bedroom, Place.SchoolYard];

    public override string[] Hosts => ["pip", "fox", "rabbit", "owl", "mouse", "owl", "fox", "pip"];

    /// <summary>
    /// V5, V6 and V7 draw on this list, so a change here reaches three scenes. Each entry has a
    /// name, a picture, a sentence and a question. V2, V4 and V8 have lists of their own, which
    /// must be changed separately.
    /// </summary>
    static readonly Word[] words =
    [
        new("notebook", "📓", "I write in my notebook.", "What do I write in?"),
        new("pencil case", "pencil case", "My pencils are in my pencil case.", "Where are my pencils?"),
        new("glue", "glue", "The glue is sticky!", "What is in the bottle?"),
        new("paintbrush", "🖌️", "I paint with my paintbrush.", "What do I paint with?"),
        new("sticker", "sticker", "This sticker is for you!", "What can I put on my T-shirt?"),
    ];

    /// <summary>
    /// Each entry joins the lines that are spoken with the page they are spoken over. The hiding
    /// places matter later: the fridge, Panda's bed and Mouse's broom come back as riddles in V8.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Today is my first day of school! But look: my schoolbag is empty!"), ("fox", "Don't worry, Pip! I can find your things.")],
            Page(Place.Bedroom, Friend("pip", -430, Pose.Wave).Does(Pose.Think, 3), Big("🎒", 0, -190, 300).Turns(180, 3.4f, .6f), Friend("fox", 1150).Walks(450, 3))),
        ([("fox", "Your pencil case is in the fridge!"), ("pip", "My pencils like it cold.")],
            Page(Place.Kitchen, OpenFridge(0, "🥛", "pencil case", "🧀"), Friend("fox", -560, Pose.Point), Friend("pip", 1100).Walks(560, 2))),
        ([("fox", "Here is the glue. It's in the bath!"), ("fox", "Help! My hands are sticky!")],
            Page(Place.Bathroom, Big("🛁", 180, -140, 560), Friend("fox", -700).Walks(-250, .3f).Gets("glue", 1.8f), Big("💧", 90, 90, 110).Comes(3))),
        ([("pip", "Panda! You are sleeping on my notebook!"), ("panda", "It's a good bed.")],
            Page(Place.LivingRoom, Flat("pages", 120, -268, 590, 44, Color.White, 10), Flat("cover", 120, -240, 620, 20, "#5B3F86", 10), Flat("cover", 120, -296, 620, 20, "#5B3F86", 10), Friend("panda", 120, Pose.Sleep, y: -205), Big("💤", 400, 250, 170).Leaves(3.5f), Friend("pip", -900).Walks(-480, .3f).Does(Pose.Point, 1.5f))),
        ([("mouse", "I'm sweeping the floor with your paintbrush."), ("pip", "That's a paintbrush, Mouse, not a broom!")],
            Page(Place.Kitchen, Friend("mouse", -600, size: 1.3f, holds: "🖌️").Moves(200, Ground, .3f, 2.6f), Friend("pip", 620, Pose.Think).Does(Pose.Cheer, 4), Big("✨", -420, -290, 130).Comes(1.4f), Big("✨", -120, -290, 130).Comes(2.2f))),
        ([("pip", "Notebook, pencil case, glue, paintbrush! But where is my sticker?"), ("fox", "I can't see it. Can you see it?")],
            Page(Place.SchoolYard, Friend("pip", -420, holds: "🎒"), Friend("fox", 380, Pose.Think), Big("sticker", 380, -100, 130).Comes(3), Friend("rabbit", 1150).Walks(760, 3.4f).Does(Pose.Point, 4.6f))));

    static Node OpenFridge(float x, params IReadOnlyList<Sprite> things)
    {
        var fridge = Fridge(x, Ground, things);
        // The door is found by its name among the children of the fridge and turned about its
        // upright axis, so that one sees the things inside.
        fridge["door"].Rotation = new(0, 108, 0);
        return fridge;
    }

    // What lies on the desk is told there, and found there.
    public Node V2()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, string Told, string Asked)[] things =
        [
            ("notebook", "📓", -330, -60, 270, "This is my notebook. I write in it.", "I want to write a story. Tap the notebook!"),
            ("pencil case", "pencil case", 0, -55, 280, "This is my pencil case. It's blue.", "Where are all my pencils?"),
            ("glue", "glue", 290, -55, 260, "This is my glue. Oh, it's sticky!", "My paper is in two pieces! I need the glue."),
            ("paintbrush", "🖌️", -190, 270, 240, "This is my paintbrush.", "I want to paint the sun. What do I need?"),
            ("ruler", "📏", 130, 270, 240, "And this is my ruler. It's long.", "How long is my tail? Tap the ruler!"),
        ];
        // The questions follow answerList, not the order of telling: the ruler is told last and
        // asked for first. introSectionCount is 4 for five things, the index of the last one told.
        var part = new C4_L01_V2
        {
            clickguide = "Now it's your turn. Listen and tap!",
            clickAudio = Spoken("Now it's your turn. Listen and tap!", "fox"),
            introSectionCount = things.Length - 1,
            answerList = ["ruler", "notebook", "glue", "pencil case", "paintbrush"],
            rightAudio = "fx:right",
        };
        // Five told lines come first, in the order of the table, then five questions in the order
        // of answerList, so the sixth line is the ruler's. First throws if a name in answerList is
        // missing in the table.
        Tell(part, [.. things.Select(t => t.Told), .. part.answerList.Select(name => things.First(t => t.Name == name).Asked)]);
        Node[] nodes = [.. things.Select(t => Tappable(t.Name, t.Picture, t.X, t.Y, t.Size, part.buttonCallBack, RightMark(t.Size, t.Size), WrongSign(t.Size * .6f)))];
        // The notebook is told first, so its mark is lit from the beginning.
        nodes[0]["right"].Show();
        return On(Place.Room, Scene(part, [.. nodes, Flat("shelf", -30, 138, 640, 26, "#B97B4B", 12), Table(0, Ground, 1060, 165), Host(), Flat("stool", 760, -205, 210, 36, "#E8685A", 18), Flat("leg", 690, -280, 28, 130, "#A9704A", 10), Flat("leg", 830, -280, 28, 130, "#A9704A", 10), Friend("pip", 760, Pose.Sit, .95f)]));
    }

    public Node V3() => Dialogue(
        ("rabbit", "Hello, Bear! Is this your pencil case?", "pencil case"), ("bear", "Yes, it is. Do you want to look inside?", "👀"),
        ("rabbit", "Bear! There are no pencils in it!", "❓"), ("bear", "No, but there are ten biscuits!", "🍪"),
        ("rabbit", "You can't write with a biscuit!", "📓"), ("bear", "But I can eat it. Do you want one?", "🍪"),
        ("rabbit", "Yes, please! And this pencil is for you.", "✏️"), ("bear", "Thank you! Now we both have a biscuit and a pencil.", "💛"));

    public Node V4()
    {
        (string Name, Sprite Picture)[] things = [("notebook", "📓"), ("glue", "glue"), ("ruler", "📏"), ("pencil case", "pencil case"), ("paintbrush", "🖌️"), ("sticker", "sticker"), ("scissors", "✂️"), ("schoolbag", "🎒")];
        var part = new C4_L01_V4();
        // The first three answers are split at the comma below without trimming, so a space after
        // it would give a name that no card has.
        var scene = FindSeveral(part, things,
            ("Look! I touch the glue and the ruler.", "glue,ruler"), ("Now I touch the notebook and the sticker.", "notebook,sticker"), ("And now the paintbrush and the schoolbag.", "paintbrush,schoolbag"),
            ("Your turn! Touch the pencil case and the glue.", "pencil case,glue"), ("Touch the scissors and the ruler.", "scissors,ruler"), ("I want to paint in my notebook. Touch two things!", "paintbrush,notebook"),
            ("Touch the schoolbag and the pencil case.", "schoolbag,pencil case"), ("You need two things to make a paper star: scissors and glue!", "scissors,glue"), ("Touch the sticker and the notebook.", "sticker,notebook"));
        // Works only after FindSeveral has filled cardTransList, whose order is that of things. An
        // unknown name gives index -1, and the lookup throws.
        Node Card(string name) => part.cardTransList[Array.FindIndex(things, t => t.Name == name)];
        // The first three questions become the told ones, since the script tells as many as data
        // holds. For "glue,ruler", firstObj is the card at index 1 and secondObj the one at index
        // 2.
        part.data = [.. part.problems.Take(3).Select(p => p._answer.Split(',')).Select(pair => new C4_L01_V4_Data { firstObj = Card(pair[0]), secondObj = Card(pair[1]) })];
        return scene;
    }

    public Node V5() => NameThem(words);

    public Node V6() => TapAndSee(words, Then.FliesHome);

    public Node V7() => Shadows(words);

    /// <summary>
    /// Six cards serve ten questions. The first six ask for each card once; the last four come back
    /// to the pencil case, the notebook, the paintbrush and the glue, so finding a card must not
    /// use it up.
    /// </summary>
    public Node V8() => ClosingCards([("notebook", "📓"), ("pencil case", "pencil case"), ("glue", "glue"), ("paintbrush", "🖌️"), ("sticker", "sticker"), ("schoolbag", "🎒")],
        ("What do we write in?", "notebook"), ("It's white, and it's in a bottle. What is it?", "glue"), ("Where do the pencils sleep?", "pencil case"), ("It's a star. You can put it on your T-shirt! What is it?", "sticker"), ("What can you paint with?", "paintbrush"),
        ("What do you carry to school on your back?", "schoolbag"), ("It was in the fridge! Where is Pip's pencil case?", "pencil case"), ("Panda sleeps on it. It has a lot of paper. What is it?", "notebook"),
        ("Mouse, that's not a broom! What is it?", "paintbrush"), ("The paper is in two pieces. What do you need?", "glue"));
}
