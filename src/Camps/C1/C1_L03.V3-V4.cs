/*
 * Builds two scenes: V3, where Jun shows his face on five pages, and V4, where Fox questions Mei
 * through a magnifying glass. V4 keeps its six exchanges in one table and takes the spoken lines,
 * the index list and the pictures in the glass from it, so these stay in one order. CloseUp moves
 * a friend until a chosen point of the head is at zero, Lens cuts that to a circle, and Through
 * puts Fox behind it. The poses of Mei are handed to the part and also listed in the scene, as the
 * same nodes.
 */
namespace Kestova.Camps;

// Jun's face in the garden, and Mei's in a magnifying glass.
public sealed partial class C1_L03
{
    public Node V3()
    {
        var part = new C1_L03_V3 { voice = "jun", deltaHeight = 0, scaleValue = 1 };
        // Five lines for five pages, in the same order. The first page greets, and each of the
        // others brings the thing its line names.
        Tell(part,
            "Hello! I'm Jun. This is my face.",
            "These are my eyes. I can see a butterfly.",
            "These are my ears. I can hear a bee.",
            "This is my nose. Mmm, a flower!",
            "This is my mouth. Yummy, a strawberry!");
        // Only the first page is there from the start, and the others are wrapped in Later. The
        // group itself begins a whole world's width to the left.
        return On(Place.Garden, Scene(part, Group("pages", -World.Width, 0, World.Width, World.Height,
            OverTheFence(), Later(WithAButterfly()), Later(WithABee()), Later(WithAFlower()), Later(WithAStrawberry()))));
    }

    static Node OverTheFence() => View(Place.Garden, Mood.Day, 1.3f, 250, -40,
        Friend("jun", 30, Pose.Wave, 1.9f, -680),
        Pic("scenery/white fence", -480, -330, 1000).Floating(),
        Pic("scenery/white fence", 480, -330, 1000).Floating(),
        Friend("🐌", 600, Pose.Stand, .5f, -255),
        Near("wildflowers", -800, -330, 800));

    static Node WithAButterfly() => View(Place.Garden, Mood.Day, 1.8f, -300, 100,
        Friend("jun", 330, Pose.Stand, 3.1f, -1140).Looks(-8, 1),
        Pic("🦋", -800, 420, 520).Moves(-500, 70, .4f, 1.6f).Wobbles(8, 2.2f),
        Near("wildflowers", -600, -420, 900));

    static Node WithABee() => View(Place.Garden, Mood.Day, 1.6f, 420, -60,
        Friend("jun", 0, Pose.Ears, 2.2f, -780).Feels(Feeling.Surprised).Looks(8, -2),
        Pic("🐝", -640, 330, 300).Moves(560, 120, .3f, 1.6f).Wobbles(10, 2));

    /// <summary>
    /// OnHead sets the place of the yellow spot, so its own zeros don't matter. It is on his nose
    /// from the start, and the sunflower comes up from .3 to 1.3.
    /// </summary>
    static Node WithAFlower() => View(Place.Garden, Mood.Evening, 1.5f, -260, 60,
        OnHead(Friend("jun", 200, Pose.Stand, 2.5f, -860).Feels(Feeling.Content), -50, 66, Oval(0, 0, 84, 66, "#FFD23FD0")),
        Pic("🌻", -240, -210, 620).Floating().Moves(-205, -150, .3f, 1),
        Near("wildflowers", -760, -400, 800));

    static Node WithAStrawberry() => View(Place.Garden, Mood.Evening, 1.7f, 500, 40,
        Friend("jun", 120, Pose.Stand, 2.4f, -830).Feels(Feeling.Yummy),
        Pic("🍓", -560, -130, 520).Floating().Moves(-270, -150, .4f, 1),
        Near("bush", 860, -400, 800));

    /// <summary>
    /// Each row of the table is one exchange: what is seen, who asks and what, a negative number,
    /// and who replies and how. The number is -1 beside a reply of yes, -2 beside a no, and -3
    /// beside "It's me!".
    /// </summary>
    public Node V4()
    {
        (Node Seen, string Asks, string Question, int Answer, string Says, string Reply)[] talk =
        [
            (Through("Mei's ear", Mood.Day, OnHead(Mei(3.2f, 86, 84), 106, 82, Pic("👂🏻", 0, 0, 280))), "fox", "Is this your ear?", -1, "mei happy", "Yes! This is my ear."),
            (Through("Mei with a carrot", Mood.Day, OnHead(Mei(2, 0, 95), -42, 68, Carrot())), "fox", "Is this your nose?", -2, "mei laughs", "No! That's a carrot!"),
            (Through("Mei's nose", Mood.Evening, OnHead(Mei(7, -42, 68), -42, 68, Pic(RedNose, 0, 0, 330))), "fox surprised", "Aha! And is this your nose?", -1, "mei happy", "Yes! This is my nose."),
            (Through("Mei with a banana", Mood.Evening, OnHead(Mei(2, 0, 95), -36, 40, Banana())), "fox", "Is this your mouth?", -2, "mei laughs", "No! That's a banana!"),
            (Through("Mei's mouth", Mood.Night, Mei(4.2f, -36, 46)), "fox happy", "So this is your mouth?", -1, "mei happy", "Yes! This is my mouth."),
            (Through("Mei's face", Mood.Night, Mei(1.9f, 0, 100)), "fox", "And who is this?", -3, "mei happy", "It's me! Hello, Fox!"),
        ];
        // Every pose shares this place and size, so Mei doesn't jump aside when one takes the
        // place of another. Only the lean, the height, the pose and the feeling differ.
        static Node Standing(float lean = 0, float up = 0, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) =>
            Friend("mei", 640, pose, 1.45f, -450 + up).Feels(feeling).Turned(lean);
        // The index list takes two entries from each row, the picture's index and then the answer:
        // 0, -1, 1, -2, 2, -1, 3, -2, 4, -1, 5, -3. Indexes are never negative, so the two kinds
        // can't be mixed up.
        var part = new C1_L03_V4
        {
            deltaHeight = 0,
            scaleValue = 1,
            selectedItemIdxList = [.. talk.SelectMany((t, i) => new[] { i, t.Answer })],
            normalObject = Standing(),
            // She nods, or shakes her head.
            yesObjects = [.. new[] { -26, 0, -26 }.Select(up => Later(Standing(up: up, feeling: Feeling.Happy)))],
            noObjects = [.. new[] { -7, 7, -7 }.Select(lean => Later(Standing(lean, feeling: Feeling.Laughs)))],
            // In the end she laughs, and so does her face in the glass.
            meObjects = [Later(Standing(pose: Pose.Shoulders)), Later(MeiInTheGlass())],
        };
        // Here, too, a row gives two entries, question and reply, so line and index entry have the
        // same place among the twelve.
        Tell(part, [.. talk.SelectMany(t => new[] { (t.Asks, t.Question), (t.Says, t.Reply) })]);
        // The children keep the order of the table, so child i is the picture that the index list
        // means by i.
        var seen = Group("seen", 0, 0, World.Width, World.Height, talk.Select(t => t.Seen));
        // All six pictures lie in the same place, so all but the first must be hidden at the
        // start.
        seen.Children.ShowOnly(0);
        // The twelve views are written by hand, one for each spoken line. A new row in the table
        // needs two more here. The poses come after the glass, to stand in front of it.
        return On(Place.LivingRoom, Scene(part,
        [
            new ViewsBySection { views = [new(0, 0, 1), new(225, 90, 1.45f), new(-300, 105, 1.6f), new(235, 100, 1.5f), new(5, 40, 1.1f), new(215, 85, 1.4f),
                new(0, 0, 1.05f), new(235, 100, 1.5f), new(-290, 110, 1.62f), new(225, 90, 1.45f), new(0, 0, 1), new(0, 0, 1)] },
            Group("glass", -World.Width, 0, World.Width, World.Height, seen),
            part.normalObject,
            .. part.yesObjects,
            .. part.noObjects,
            .. part.meObjects,
        ]));
    }

    const string RedNose = "cold red nose";

    // It sticks out, as a snowman's does.
    static Node Carrot() => AsOne(Cut("M 10 52 Q 40 0 10 -48 Q -110 -30 -215 40 Q -232 62 -205 68 Q -100 80 10 52 Z", 10, "#FFA34D", "#E8701F"),
        Stroke("M -50 -22 Q -36 -4 -44 12", 9, "#C9560F"), Stroke("M -110 64 Q -98 48 -106 34", 9, "#C9560F"), Stroke("M -152 16 Q -142 30 -148 42", 9, "#C9560F"));

    // It smiles as she does.
    static Node Banana() => AsOne(Cut("M -125 -50 Q 0 130 125 -50 Q 0 30 -125 -50 Z", 16, "#FFE14D", "#F2B61F"),
        Pill("end", -125, 52, 28, 28, "#7A4B22"), Pill("end", 125, 52, 28, 28, "#7A4B22"));

    // So near that this part of her head is in the middle.
    static Node Mei(float size, float x, float y) => CloseUp("mei", size, x, y);

    /// <summary>
    /// Here x and y mean the same as in OnHead. With (-42, 68) given to both, the red nose lands
    /// exactly in the middle of the glass.
    /// </summary>
    static Node CloseUp(string who, float size, float x, float y)
    {
        var friend = Friend(who, 0, size: size, y: 0);
        // The height already includes the size, so the friend has to be made first and moved
        // afterwards. The chin is 250 five hundredths above the friend's position. For (-36, 46)
        // and a height of 1000 the position is (72, -592), the chin comes to y -92, and the mouth,
        // 92 higher, to zero.
        friend.Position = new Vector2(-x, -250 - y) * friend.Height / 500;
        return friend;
    }

    /// <summary>
    /// The paws come after the lens, to lie over its handle. They are placed for this lens alone,
    /// whose handle has its middle near (-511, -105), so if the lens moves, they must move along.
    /// </summary>
    static Node Through(string name, Mood hour, Node seen) => Named(name, View(Place.LivingRoom, hour, 1.2f, 140, 40,
    [
        // He has eaten the banana.
        hour == Mood.Night ? OnHead(Friend("fox", -620, Pose.Hold, 1.3f, -450), 0, 190, Pic("banana-skin", 0, 0, 200)) : Friend("fox", -620, Pose.Hold, 1.3f, -450),
        Lens(-60, 110, 620, seen),
        // His paws are round its handle.
        .. new Vector2[] { new(-684, -172), new(-547, -142) }.Select(at => Box(at.X, at.Y, 84, 96, 36, "#F58A3C", "#D9691F"))]));

    static Node MeiInTheGlass() => View(Place.LivingRoom, Mood.Night, 1.5f, -200, 60,
        Friend("fox", -640, Pose.Hold, 1.3f, -450).Feels(Feeling.Surprised),
        Lens(-80, 130, 720, Mei(2.2f, 0, 100).Feels(Feeling.Laughs)),
        Friend("mei", 640, Pose.Cheer, 1.5f, -500).Feels(Feeling.Laughs));

    /// <summary>A magnifying glass whose handle points down to the left.</summary>
    static Node Lens(float x, float y, float size, Node seen)
    {
        const float angle = 25.5f;
        // SinCos wants radians and gives the sine first.
        var (sine, cosine) = MathF.SinCos(angle * MathF.PI / 180);
        // The handle is 420 long, so with its middle here it begins 20 inside the edge of the
        // glass, whatever the size, and no gap can show.
        var far = size / 2 + 190;
        // From back to front: the handle, whose end the glass hides, then the picture, the rim
        // over its edge, and a gleam. A mask radius of half the size makes the square a circle.
        return Group("lens", x, y, size, size,
            Box(-far * cosine, -far * sine, 420, 66, 33, "#9A6240", "#6B4028").Turned(angle),
            Group("seen", 0, 0, size, size, new Shape { Oval = true, Color = "#FFF1D6", Bottom = "#FFDDA8", Touchable = false }, new Mask { Radius = size / 2 }, seen).Meant(),
            Group("rim", 0, 0, size * 1.05f, size * 1.05f, new Shape { Oval = true, Color = Color.Clear, Border = 34, BorderColor = "#E0B03A", Touchable = false }),
            Oval(-size * .26f, size * .29f, size * .18f, size * .07f, "#FFFFFFA0").Turned(38));
    }
}
