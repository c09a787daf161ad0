/*
 * Builds the story scenes and the tasting game of a lesson about the food in a fridge. Each V
 * method makes a part object, hands it the spoken lines through Tell, builds a tree of nodes and
 * returns what Scene makes of them. In the stories, lines and pages match only by order, so their
 * number and sequence must agree. The game goes by number instead: foods, names and its spoken
 * lines must list the ten foods in one order. AtNight and OutOfTheFridge give the kitchen pages
 * their common frame.
 */
namespace Kestova.Camps;

/// <summary>What's in the fridge? Cheese, tomatoes, cucumbers, chicken, cake, rice and noodles.</summary>
public sealed partial class C1_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's in the fridge?", "🧀");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Kitchen,
        Place.Beach,
        Place.Kitchen,
        Place.Kitchen,
        Place.Garden,
        Place.LivingRoom,
        Place.Park,
    ];

    public override string[] Hosts => ["pip", "grandma"];

    /// <summary>
    /// Words and the story pages both take their pictures from these strings, so a change here
    /// reaches the vocabulary and the scenes together.
    /// </summary>
    const string Cheese = "🧀", Tomato = "🍅", Cucumber = "🥒", Chicken = "🍗", Cake = "🍰", Rice = "🍚", Noodles = "🍜";

    public override Word[] Words =>
    [
        new("cheese", Cheese),
        new("tomato", Tomato),
        new("cucumber", Cucumber),
        new("chicken", Chicken),
        new("cake", Cake),
        new("rice", Rice),
        new("noodles", Noodles),
    ];

    public override Phrase[] Phrases => ["I like noodles.", "The tomato is red.", "Put the cheese on the table."];

    /// <summary>
    /// The index is the food's number: it runs parallel to names, to the lines in V2 and to the
    /// number that itemClick gets. The first seven are looked up by their entry in Words; the last
    /// three have no word there and are given directly. V1 fills the fridge with foods[..9], which
    /// stops at the milk and leaves out the apple.
    /// </summary>
    static readonly Sprite[] foods =
    [
        PictureOf("cheese"), PictureOf("tomato"), PictureOf("cucumber"), PictureOf("chicken"), PictureOf("cake"),
        PictureOf("rice"), PictureOf("noodles"), "🥚", Milk, "🍎",
    ];

    static readonly string[] names = ["cheese", "tomato", "cucumber", "chicken", "cake", "rice", "noodles", "egg", "milk", "apple"];

    // It is dark in the kitchen.
    static Node AtNight(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, Mood.Night, with);

    public Node V1()
    {
        var part = new C1_L10_V1();
        Tell(part,
            ("pip", "What's that noise? Who is there?"),
            ("pip surprised", "It's Fox! What are you doing?"),
            ("fox hungry", "I'm hungry! What's in the fridge?"),
            ("fox", "I like cheese! And a red tomato!"),
            ("fox", "Rice, noodles and chicken! Yum, yum!"),
            ("fox", "And cake! I like cake!"),
            ("pip", "Only one cucumber left! Oh, Fox!"));
        // The pages build on one another: Fox's Round value climbs through .2, .5, .7 and 1 over
        // the last four, and the last shows only the cucumber its line speaks of. On the first,
        // the fridge swings between -2 and 2 and needs the final turn to 0 to stand straight
        // again.
        var scene = Scene(part, new Backdrop(Place.Kitchen, Mood.Night),
            AtNight(
                Glow(-60, -40, 990).Moves(520, 20, 1.2f, 1.8f),
                // He hides behind it, but not all of him.
                Friend("fox", 520, Pose.Stand, 1.4f, -440).FacingRight().Trembles(1.6f).Trembles(2.6f),
                Fridge(560, -440).Sized(1.25f).Turns(-2, 1.6f, .15f).Turns(2, 1.8f, .2f).Turns(-2, 2.1f, .2f).Turns(2, 2.4f, .2f).Turns(0, 2.7f, .2f),
                Friend("pip", -680, Pose.Stand, 1.7f, -520, "🔦").Walks(-450, 1).Feels(Feeling.Worried)),
            AtNight(
                Glow(150, -40, 1440),
                Fridge(640, -440, foods[..9]).Sized(1.25f).Opened(),
                Friend("fox", 110, Pose.Eat, 1.5f, -520, Cheese).Does(Pose.Stand, 1).Feels(Feeling.Surprised, 1),
                Friend("pip", -730, Pose.Stand, 1.5f, -520, "🔦")),
            OutOfTheFridge(Mood.Night,
                [
                    Friend("pip", -400, Pose.Stand, .8f, -220, "🔦").Feels(Feeling.Surprised),
                    Friend("fox", 90, Pose.Think, 1.8f, -680).Feels(Feeling.Hungry),
                ],
                Pic(Tomato, 500, -220, 300),
                Pic(Cucumber, 790, -200, 330),
                Pic(Cheese, -680, -190, 360)),
            AtNight(
                Glow(100, 60, 1600),
                Friend("pip", -680, Pose.Stand, 1.1f, -430, "🔦").Feels(Feeling.Surprised),
                Friend("fox", 160, Pose.Hold, 1.6f, -560, Tomato, Cheese).Round(.2f).Feels(Feeling.Yummy)),
            OutOfTheFridge(Mood.Night,
                [
                    Friend("pip", 560, Pose.Head, 1.1f, -260).Feels(Feeling.Surprised),
                    Friend("fox", -130, Pose.Cheer, 1.9f, -760).Round(.5f).Feels(Feeling.Yummy),
                ],
                Pic(Rice, -640, -200, 370),
                Pic(Noodles, 290, -200, 350),
                Pic(Chicken, 760, -210, 340)),
            AtNight(
                Glow(0, 0, 1440),
                Friend("pip", 640, holds: "🔦").Feels(Feeling.Surprised),
                WithCream(Friend("fox", -200, Pose.Eat, 1.9f, -720, Cake).AtIt().Round(.7f), 1)),
            OutOfTheFridge(Mood.Night,
                [
                    // He can't get up any more.
                    Friend("fox", -330, Pose.SitOnTheGround, 1.5f, -360).AtIt().Round(1).Feels(Feeling.Content),
                    Friend("pip", 330, Pose.Head, 1.6f, -480).Feels(Feeling.Surprised),
                ],
                Pic(Cucumber, 0, -190, 420)));
        // The first child starts hidden, 1950 units to the left; V4 starts its own to the right.
        // It is reached by index in the finished scene, so a node put before it would be moved and
        // hidden in its place.
        scene[0].LocalPosition = new(-1950, 0);
        scene[0].Hide();
        return scene;
    }

    // As the cheese sees them: who is before it, and what lies on the shelf.
    static Node OutOfTheFridge(Mood hour, Node[] before, params IEnumerable<Node> inside) => Page(Place.Kitchen, hour,
    [
        Glow(0, 60, 1600),
        .. before,
        Cut("M -1000 -600 H -740 L -660 600 H -1000 Z M 1000 -600 H 740 L 660 600 H 1000 Z", 0, "#F3FAFF", "#B9D2EA"),
        Box(0, -440, 1960, 220, 0, "#E4F1FC", "#A9C8E4"),
        .. inside,
    ]);

    // What the torch shines at.

    static Node WithCream(Node fox, float at)
    {
        var cream = Group("cream", 0, 0, 0, 0, new Shape { Oval = true, Color = "#FFFBF0", Touchable = false });
        fox.OnFace(cream, .11f, .17f);
        // A positive value holds the cream back until that time, as V1 does with 1. At 0 or below
        // nothing is added, and the cream is there from the start.
        if (at > 0) cream.Comes(at);
        return fox;
    }

    public Node V2()
    {
        // The target repeats the centre of the inside group below, (170, 65), and the closed door
        // has the same x. Whoever moves the fridge has to change all three.
        var part = new C1_L10_V2 { animationTargetPos = new(170, 65), dishes = foods };
        // The words in the order in which they are named, each with its place in the fridge.
        int[] places = [1, 3, 4, 5, 7, 8, 6, 2, 9, 0];
        // Who tastes with him likes it, too.
        Tell(part,
            ("mouse", "I like cheese."),
            ("🐌", "I like tomatoes."),
            ("rabbit", "I like cucumbers."),
            ("fox", "I like chicken."),
            ("bear", "I like cake."),
            ("panda", "I like rice."),
            ("zarir", "I like noodles."),
            ("grandpa", "I like eggs."),
            ("🐱", "I like milk."),
            ("🐛", "I like apples."));
        Node[] shelf = new Node[10];
        // Two rows of five: place % 5 is the column, 250 units apart from -500 to 500, and places
        // below 5 are in the upper row. Noodles are word 6 and places[6] is 6, so they stand at
        // -250, -135. places must hold 0 to 9 once each: a repeated place would overwrite one food
        // and leave a null in shelf.
        for (var word = 0; word < 10; word++)
        {
            var (place, number) = (places[word], word);
            var food = Group(names[word],
                -500 + place % 5 * 250, place < 5 ? 195 : -135, 240, 240, new Shape { Color = Color.Clear },
                RightMark(240, 240),
                Pic(foods[word], 0, 0, 215)).Calls(part.itemClick, number);
            // The foods start out not pressable, and this method does not change that again. The !
            // takes for granted that the node has a Button by now; without one this line would
            // throw.
            food.Get<Button>()!.Interactable = false;
            shelf[place] = food;
        }
        // The boards are set to the size of the pictures: one of 215 centred at 195 ends at 87.5,
        // on the upper board at 84, and one centred at -135 ends at -242.5, on the lower board at
        // -246.
        var inside = Group("inside", 170, 65, 1360, 800,
        [
            new Shape { Color = "#F3FAFF", Bottom = "#DCEBF8", Radius = 60, Border = 22, BorderColor = "#C3D8EE", Shadow = 14 },
            .. shelf,
            AnswersInPictures.Behind(
                Flat("light", 0, 358, 300, 24, "#FFF3B0", 12),
                Flat("upper shelf", 0, 84, 1310, 20, "#A9C8E4", 8),
                Flat("lower shelf", 0, -246, 1310, 20, "#A9C8E4", 8),
                Flat("left drawer", -325, -318, 620, 96, "#CFE6F7", 26),
                Flat("right drawer", 325, -318, 620, 96, "#CFE6F7", 26)),
        ]);
        // eater and tastes are assigned while the arguments are worked out, so part holds them
        // before Scene runs, and they are the same nodes that stand in the tree.
        return Scene(part, new Backdrop(Place.Kitchen),
            Group("closed", 170, 1100, 1360, 800,
                new Shape { Color = "#F4F9FF", Bottom = "#CFE1F2", Radius = 60, Shadow = 14 },
                Pill("handle", -580, 60, 36, 380, "#8FA9C7"),
                Big("🧲", 100, 200, 130),
                Big("🖼️", 300, 80, 260)),
            Later(inside),
            // He tastes whatever is named.
            part.eater = Friend("fox", -765, size: 1.35f, y: -500).Feels(Feeling.Hungry),
            part.tastes = Group("tastes", 0, 0, World.Width, World.Height, Tastes().Select(Later)));
    }

    public Node V4()
    {
        var part = new C1_L10_V4();
        Tell(part,
            ("grandma surprised", "Good morning, Fox! What's on my floor?"),
            ("fox shy", "Good morning, Grandma! I like your cheese!"),
            ("grandma", "Put the milk back, please."),
            ("grandma", "And put the tomatoes in the fridge!"),
            ("fox worried", "And the cake? I love cake!"),
            ("grandma laughs", "No, Fox! The cake is for all of us!"));
        // Six pages for six lines. On the fourth the times interlock: the flying tomato's moves
        // follow one another from .8 to 2.1, its full turn ends at 2.1 as well, and it leaves at
        // 2.2, just when Pip gets his. If only one of these changes, two tomatoes or none are seen
        // for a while.
        var scene = Scene(part, new Backdrop(Place.Kitchen),
            // What he has left lies around him.
            View(Place.Kitchen, 1.5f, 300, 120,
                Friend("grandma", -330, Pose.Shrug, 1.35f, -330).Feels(Feeling.Surprised).Looks(6, 8),
                Friend("fox", 330, Pose.SitOnTheGround, 1.5f, -360).Round(.8f).Feels(Feeling.Asleep),
                Oval(-300, -340, 900, 100, "#FFFFFF", "#E3ECF6"),
                Pic("glass of milk", -690, -230, 260).Turned(80),
                Pic("🥣", -40, -280, 240).Turned(-20),
                Pic("🍎", -370, -330, 130),
                Pic("banana-skin", -540, -300, 220),
                Pic(Chicken, 850, -330, 190).Turned(30),
                Pic("🦴", 660, -350, 170), Pic(Cheese, -870, -300, 200),
                Big("💤", 720, 200, 220).Comes(.5f)),
            View(Place.Kitchen, 1.7f, -300,
                Friend("grandma", -560, Pose.Stand, 1.1f, -330).Feels(Feeling.Surprised).Looks(8, -6),
                Friend("fox", 240, Pose.WakeUp, 1.7f, -720, wears: Cheese).Does(Pose.Wave, 1.2f)),
            OutOfTheFridge(Mood.Day,
                [
                    Friend("grandma", -440, Pose.Point, 1.2f, -480),
                    Friend("fox", 250, Pose.Hold, 1.8f, -680, "glass of milk").Feels(Feeling.Shy),
                ],
                Pic(Cucumber, 770, -190, 380),
                Pic("🥚", -760, -220, 260)),
            View(Place.Kitchen, 1.3f, 0, 60,
                Friend("fox", 300, Pose.Hold, 1.5f, -480, Tomato).Feels(Feeling.Worried),
                Pic(Tomato, 260, 0, 170),
                Pic(Tomato, 330, 130, 170).Moves(100, 190, .8f, .3f).Moves(-60, 0, 1.1f, .3f).Moves(-400, -200, 1.4f, .7f).Turns(360, .8f, 1.3f).Leaves(2.2f),
                Friend("pip", -480, Pose.Kneel, 1.4f, -420).Gets(Tomato, 2.2f).Does(Pose.Hold, 2.2f).Feels(Feeling.Proud, 2.3f)),
            View(Place.Kitchen, 1.8f, 300, 100,
                Friend("fox", 0, Pose.Hug, 2, -880).Feels(Feeling.Worried).Looks(-6, -4),
                Pic(Cake, 60, -300, 480)),
            View(Place.Kitchen, Mood.Day, 1,
            [
                // They were behind the table all the time.
                .. new[] { "bear", "mei", "mouse", "pip" }.Select((who, i) => Friend(who, -390 + i * 260, Pose.Cheer, .95f, -560).Moves(-390 + i * 260, who == "mouse" ? -200 : -280, .2f + i * .2f, .3f).Floating()),
                Box(0, -400, 1180, 330, 30, "#FF9FB0", "#E97A92"),
                .. SideBySide(6, 180).Select((x, i) => Pic(Cake, x, -190, 200).Comes(.5f + i * .15f)),
                Friend("grandma", -760, Pose.Clap, 1.1f, -400).FacingRight(),
                Friend("fox", 770, Pose.Count, 1.1f, -400).Feels(Feeling.Hungry),
            ]));
        scene[0].LocalPosition = new(1950, 0);
        scene[0].Hide();
        return scene;
    }
}
