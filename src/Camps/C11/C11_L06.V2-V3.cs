/*
 * Builds the scenes for two drag-and-drop exercises, one about heat and cold and one about mixing
 * two things. V2 and V3 work alike: a table of tuples comes first, each row becomes a Lacking, and
 * LookFirst.ThenBring joins these with an opening view, the cards and the part that runs the play.
 * What happens on a drop is decided in C11_L06_V2 and C11_L06_V3, which look for cards and nodes
 * by name, so the strings written here must agree with theirs. V3 has one more step, as its part
 * needs the captions after the scene is built. The static helpers only draw and keep no state.
 */
namespace Kestova.Camps;

// Heat makes the snowman smaller, and cold makes him grow again.
public sealed partial class C11_L06
{
    /// <summary>
    /// The last value grows with the zoom, so a nearer view is also shifted more: zoom 1.2 gives
    /// 32, and 1.5 gives 50.
    /// </summary>
    static Node Land(Place place, float zoom, Mood mood = Mood.Day) => Landscape(new(place, mood), zoom, 0, 60 * zoom - 40);

    /// <summary>
    /// Answer must be exactly "heat" or "cold". The code below compares it only with "heat", so any
    /// other text would get the cold snowman and have "heat" as its wrong card. Two cards are
    /// enough for eight rows, because Item_C11_L06_V2 puts a card back before it marks the slot.
    /// </summary>
    public Node V2()
    {
        // The height follows the width, so one number makes the penguin's floe grow in proportion:
        // 560 by 168 before the cold, 900 by 270 after it.
        static Node Ice(float y, float width) => Oval(130, y, width, width * .3f, "#F4FBFF", "#BFE1F5");
        // Small things stand on a table, and the cards lie in front of it.
        static Node Table(Place place, float zoom) => AsOne(Land(place, zoom), Kit.Table(110, -420, 900, 260));
        // Two posts with a cord between them. The cord ends at the x of the posts, -260 and 430,
        // so all three must be moved together. Before and After each call this for nodes of their
        // own. V3 has a local function of the same name that makes a caption instead.
        static Node Line() => AsOne(Box(-260, -40, 36, 780, 12, "#B97B4B", "#8A5A3C"), Box(430, -40, 36, 780, 12, "#B97B4B", "#8A5A3C"), Cord("#8A5A3C", 12, new(-260, 330), new(430, 330)));
        (Node Place, string Who, string Line, string Answer, Node Before, Node After, (string Who, string Line) Reply)[] tasks =
        [
            (Land(Place.Snow, 1.2f), "panda", "Fox wants to skate, but the lake is liquid.", "cold",
                AsOne(Oval(170, -130, 1380, 470, "#7CD0F5", "#3D9BE0"), Friend("fox", 560, Pose.Hold, 1.35f, -330, "⛸️")),
                AsOne(Oval(170, -130, 1380, 470, "#F4FBFF", "#BFE1F5"), Friend("fox", 170, Pose.Skate, 1.35f, -260)), ("fox", "Look, no hands! And no water!")),
            (Table(Place.Kitchen, 1.3f), "grandma", "My dumplings need steam.", "heat",
                AsOne(Oval(100, -140, 640, 110, Color.White, "#C9D6E4"), Pic("🥟", -40, -60, 260), Pic("🥟", 240, -60, 260), Pic("🥟", 100, 70, 260), Friend("grandma", 640, Pose.Shoulders, 1.25f, Feet)),
                AsOne(Vapour(60, 250, .9f), Pic("boiling-pot", 60, 80, 580), Friend("grandma", 640, Pose.Clap, 1.25f, Feet)),
                ("grandma", "Mmm, lunch will be ready in ten minutes.")),
            (Table(Place.Garden, 1.3f), "panda", "The ice cube wants to be a drink.", "heat",
                AsOne(Pic("🧊", 100, 110, 560), Oval(40, 90, 36, 48, Color.Ink), Oval(170, 90, 36, 48, Color.Ink), Friend("pip", 660, Pose.Think, 1.15f, Feet)),
                AsOne(Pic("glass of water", 100, 90, 520), Friend("pip", 640, Pose.Cheer, 1.2f, Feet).Feels(Feeling.Yummy)), ("pip", "It's melted! Now I can drink it.")),
            (Table(Place.Park, 1.4f), "zarir", "My chocolate is soup! Make it solid.", "cold",
                AsOne(Cut("M -300 0 H 300 Q 260 250 0 260 Q -260 250 -300 0 Z", 20, "#FFFFFF", "#C9D9EA").At(100, 90), Oval(100, 90, 600, 140, "#9A6543", "#6B4428"), Friend("zarir", 650, Pose.Head, 1.2f, Feet).Feels(Feeling.Sad)),
                AsOne(Pic("🍫", 100, 110, 600), Friend("zarir", 650, Pose.Cheer, 1.2f, Feet)), ("zarir", "Crack! That's how it should sound.")),
            (Land(Place.Snow, 1.5f), "panda", "It's above zero, and the penguin's house is getting smaller!", "cold",
                AsOne(Ice(-60, 560), Pic("igloo", 100, 80, 360), Friend("🐧", 640, Pose.Stand, 1.25f, Feet)),
                AsOne(Ice(-50, 900), Pic("igloo", 100, 150, 700), Friend("🐧", 640, Pose.Cheer, 1.25f, Feet)),
                ("rabbit", "It even has room for a piano now.")),
            (Table(Place.Kitchen, 1.6f), "jun", "The butter is as hard as a stone.", "heat",
                AsOne(Pic("🧈", 100, 70, 620), Friend("jun", 650, Pose.Shoulders, 1.2f, Feet)),
                AsOne(Pic("🍞", 100, 110, 580), Oval(110, 160, 330, 170, "#FFE27A", "#FFC93C"), Text("Jun", 110, 110, 165, 300, color: "#B97A1E", weight: 800), Friend("jun", 650, Pose.Eat, 1.2f, Feet, "🍞")),
                ("jun", "It's soft! I can write my name in it.")),
            (Table(Place.Beach, 1.2f), "pip", "Freeze, little juice, freeze! I want you on a stick.", "cold",
                AsOne(Pic("🧃", 100, 110, 580), Friend("pip", 650, Pose.Hold, 1.2f, Feet, "stick")),
                AsOne(Box(100, 170, 280, 400, 120, "#B5E36B", "#6DB83E"), Box(100, -90, 50, 160, 14, "#E8C38C"), Friend("pip", 650, Pose.Mouth, 1.2f, Feet).Feels(Feeling.Yummy)),
                ("pip", "Brr! My tongue is green and cold.")),
            (Land(Place.Garden, 1.5f), "jun", "My socks are wet.", "heat",
                AsOne(Line(), Pic("🧦", 100, 150, 430), Friend("jun", 680, Pose.Toes, 1.2f, Feet).Wears(Clothes.Barefoot)),
                AsOne(Line(), Pic("☀️", -150, 380, 230), Vapour(100, 180, .8f), Pic("🧦", 100, 150, 430), Friend("jun", 680, Pose.Dance, 1.2f, Feet).Wears(Clothes.Barefoot)),
                ("jun", "Dry and warm! My toes are singing.")),
        ];
        // The names of these two cards are what Answers and Others refer to below, so a card can't
        // be renamed alone. A new row in tasks becomes a new question without any change here.
        return LookFirst.ThenBring(new C11_L06_V2(), Place.Kitchen,
            [("panda", "Heat or cold? Help everybody!",
                View(Place.Snow, Mood.Day, 1.3f, Snowman(0, Feet, 1.4f), Pic("🔥", -560, -130, 520), Pic(Breath, 560, -90, 560)))],
            [("heat", "🔥"), ("cold", Breath)],
            [
                .. tasks.Select(task =>
                {
                    // He has felt it, too.
                    Node himself = Snowman(-720, Feet, 1.05f), felt = task.Answer == "heat" ? AsOne(Puddle(-700, -390, 480), Snowman(-700, -390, 1.05f, .4f, -1)) : AsOne(Snowman(-720, Feet, 1.2f), Pic("💨", -400, 60, 300).Comes(.1f));
                    // The two Instead nodes refer to task.Before and himself as objects, so they
                    // must be the very nodes placed in "before" and in this Lacking, not new ones
                    // that look the same. The groups at -60, -60 cancel the goal's 60, 60, which
                    // lets the rows above give their positions as if no goal were around them. The
                    // snowman is made anew for each task and starts at 1.05 again, so neither
                    // melting nor growing adds up from task to task.
                    return new Lacking(task.Place, himself)
                    {
                        Asks = (task.Who, task.Line),
                        Answers = [new(task.Answer,
                            LookFirst.Goal("picture", 60, 60, 900, 700, Group("before", -60, -60, 0, 0, task.Before), Group("after", -60, -60, 0, 0, new Instead { of = task.Before }, new Instead { of = himself }, felt, task.After)),
                            task.Reply)],
                        Others = [task.Answer == "heat" ? "cold" : "heat"],
                    };
                }),
            ]);
    }

    /// <summary>
    /// Each measure is multiplied by size, so the iron keeps its shape. Inside the paths y runs
    /// downwards, but in At it runs upwards: the body reaches -200 * size in its path, and the
    /// handle is therefore set at y + 200 * size to stand on top. With y -200 and size .8 the
    /// handle's feet are at -40.
    /// </summary>
    static Node Iron(float x, float y, float size) => AsOne(
        Cut($"M {Point(-300 * size, 0)} Q {Point(-200 * size, -190 * size)} {Point(60 * size, -200 * size)} L {Point(260 * size, -200 * size)} L {Point(280 * size, 0)} Z", 16 * size, "#5FB3F2", "#2F7FCC").At(x, y),
        Box(x - 10 * size, y - 16 * size, 600 * size, 40 * size, 16 * size, "#DCE6F2", "#9FB1C9"),
        Stroke($"M {Point(-30 * size, 0)} Q {Point(-20 * size, -130 * size)} {Point(90 * size, -130 * size)} L {Point(240 * size, -130 * size)} L {Point(240 * size, 0)}", 44 * size, "#3D5488").At(x, y + 200 * size));

    /// <summary>
    /// One and Other are the two cards that make Result, and Others names a wrong card, which must
    /// be a card of some pair. The order of the rows matters: a later one may use what an earlier
    /// one made, as ice does in the second.
    /// </summary>
    public Node V3()
    {
        (string Line, (string Name, Sprite Picture) One, (string Name, Sprite Picture) Other, string Others, string Caption, string Reply, Node Result)[] pairs =
        [
            ("Mouse needs a very cold chair.", ("water", "💧"), ("freezer", "❄️"), "fire", "water + cold = ice", "Water freezes and turns solid. Sit down, Mouse!",
                View(Place.Snow, Mood.Day, 1.5f, Pic("🧊", 160, -220, 420), Friend("mouse", 160, Pose.Sit, 1, -90).Feels(Feeling.Proud), Snowman(-480, Feet, 1.3f))),
            ("Now she wants to have a bath.", ("ice", "🧊"), ("sun", "☀️"), "freezer", "ice + heat = water", "The ice is melting. Splash!",
                View(Place.Bathroom, Mood.Day, 1.6f, Friend("mouse", 130, Pose.Cheer, 1.4f, -130).Floating(), Pic("🛁", 130, -130, 900), Group("drop", -560, 30, 0, 0, Drop(1.5f)), Pic("💦", 620, 130, 300).Mirrored())),
            ("Grandma wants to iron a shirt.", ("water", "💧"), ("fire", "🔥"), "freezer", "water + heat = steam", "If you boil water, it turns into steam.",
                View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandma", -480, Pose.Clap, 1.35f, Feet), Plank(250, -240, 1100, 60, "#F7C9D6"), Box(60, -340, 40, 200, 10, "#9FB1C9"), Box(560, -340, 40, 200, 10, "#9FB1C9"),
                    Pic("t-shirt-plain", 560, -30, 420).Floating(), Iron(130, -200, .8f), Group("cloud", 130, 120, 0, 0, Cloud(.95f)).Bobs(0, 30, .3f))),
            ("I want to draw on the window.", ("steam", "smoke"), ("cold window", "🪟"), "sun", "steam + cold = drops", "The steam is turning into drops. What a nice cat!",
                View(Place.Kitchen, Mood.Evening, 1.8f, Pic("🪟", 160, 60, 900).Floating(), Pic("🐱", 60, 90, 330), Group("drop", 390, 0, 0, 0, Drop(1)), Friend("pip", -440, Pose.Point, 1.3f, Feet).FacingRight())),
            ("And something sweet for everybody!", ("cream", "🥛"), ("ice", "🧊"), "fire", "cream + cold = ice cream!", "Ice cream! That was the best experiment.",
                View(Place.Beach, Mood.Day, 1.3f, Friend("pip", -640, Pose.Eat, 1.1f, Feet, "🍦"), Friend("mouse", -270, Pose.Eat, 1.1f, Feet, "🍦"), Snowman(150, Feet, 1.25f), Pic("🍦", 380, -90, 260), Friend("fox", 680, Pose.Eat, 1.15f, Feet, "🍦"))),
        ];
        // The part is kept in a variable because its captions can be set only after the scene
        // exists. The cards are gathered from all pairs, and DistinctBy keeps the first of each
        // name: ten entries become eight, as water and ice occur twice. If a name came with two
        // pictures, the first would win.
        var part = new C11_L06_V3();
        (string, Sprite?)[] cards = [.. pairs.SelectMany(p => new[] { p.One, p.Other }).DistinctBy(c => c.Name).Select(c => (c.Name, (Sprite?)c.Picture))];
        // The array of friends is indexed by the pair's number, so a sixth pair needs a sixth
        // name, or building the scene throws. The name "result" is the one correctPlay looks up to
        // show what was made; with another name nothing would appear, and no error would tell.
        var scene = LookFirst.ThenBring(part, Place.Laboratory,
            [("pip", "Two things meet. What do they make?",
                View(Place.Laboratory, Mood.Day, 1.3f, Friend("pip", -60, Pose.Think, 1.45f, Feet), Pic("foaming-glass", 500, -110, 560), Friend("mouse", -600, Pose.Cheer, 1.2f, Feet)))],
            cards,
            [
                // Who needs it waits for it.
                .. pairs.Select((p, i) => new Lacking(Landscape(Place.Laboratory, 1.05f), Kit.Table(190, -420, 1180, 260), Friend(new[] { "mouse", "mouse", "grandma", "pip", "fox" }[i], -660, i % 2 == 0 ? Pose.Shrug : Pose.Ask, i == 2 ? 1.15f : 1.3f, Feet), Text("+", 170, 190, 60, 160, color: "#5B6CB8", weight: 800), Later("result", p.Result))
                {
                    // Each question must have exactly two answers, because the part counts in
                    // twos. In the second pair the answers are 2 and 3, and 3 / 2 * 2 is 2, so
                    // both cards are still looked at for the second drop. An odd number means that
                    // the pair is complete, which is why the reply belongs to the second answer.
                    // The glasses at -100 and 480 have the plus sign midway, at 190.
                    Asks = ("pip", p.Line),
                    Answers =
                    [
                        new(p.One.Name, Jar(p.One.Name, p.One.Picture, -100)),
                        new(p.Other.Name, Jar(p.Other.Name, p.Other.Picture, 480), ("pip", p.Reply)),
                    ],
                    Others = [p.Others],
                }),
            ]);
        // The row of question marks takes index 0, so the caption of pair n, counted from 0, is at
        // n + 1. That is what ShowText gets: answer 3 gives 3 / 2 + 1 = 2, "ice + heat = water".
        // The group belongs to the scene and not to one question, so the same captions serve all
        // five. Only the first is visible at the start.
        part.captions = scene.Add(Group("captions", 200, 440, 0, 0,
            pairs.Select(p => p.Caption).Prepend("? + ? = ?").Select((text, i) => i == 0 ? Line(text) : Later(Line(text)))));
        return scene;

        // Two glasses wait for what is to meet.
        static Node Jar(string name, Sprite thing, float x) => LookFirst.Goal(name, x, 60, 440, 470,
            AsOne(Pot(), Text("?", 180, 0, -80, 200, 180, color: Color.White, weight: 800)),
            // It looks out of the pot.
            AsOne(Pic(thing, 0, 130, 330).Moves(0, 110, .1f, .3f), Pot(), Pic("💨", 230, 190, 190).Comes(.2f)));

        // The dark oval is the opening and must come first, so that the front wall covers its
        // lower edge. The pale stroke follows the rim: both curves begin at height 60 and dip to
        // 20 in the middle, so a change to one needs the same in the other. Jar draws the pot
        // after the picture, which hides the picture's lower end.
        static Node Pot() => AsOne(
            Oval(0, 60, 400, 90, "#3B5A86", "#2B4468"),
            Cut("M -200 -60 Q -190 200 -110 220 L 110 220 Q 190 200 200 -60 Q 0 20 -200 -60 Z", 20, "#6FB6F0", "#2F74BE"),
            Stroke("M -200 0 Q 0 80 200 0", 16, "#BFE0FB").At(0, 60));

        // All captions have the same place and size, one upon the other, and rely on ShowOnly to
        // leave a single one visible. The text is 680 wide on a board of 700, so a longer caption
        // has little room to spare.
        static Node Line(string text) => Group("caption", 0, 0, 700, 96,
            new Shape { Color = "#2F7D5C", Radius = 40, Border = 8, BorderColor = "#C08552", Touchable = false },
            Text(text, 54, 0, 0, 680, 90, Color.White, weight: 800));
    }
}
