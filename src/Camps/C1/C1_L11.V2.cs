/*
 * Builds the pages on which habits are called good or bad, and gives them to a C1_L11_V2, which
 * runs the lesson. V2 pairs eighteen spoken lines with the pictures made by the methods below, and
 * wraps them in pages of two children: the habit, then its verdict or what came of it. One index
 * ties it all together: the line, the page, the entry in isGood and, from 9 on, the case in
 * WhatCameOfIt. The pictures are lists from back to front, with the landscape first, so the order
 * within them decides what covers what.
 */
namespace Kestova.Camps;

// Good and bad habits, and the animals that have them, too.
public sealed partial class C1_L11
{
    /// <summary>
    /// A habit put in or moved needs its answer at the same index in isGood, and the cases of
    /// WhatCameOfIt renumbered. The first nine are told and the other nine asked, so a move across
    /// that border also changes what the child has to do. All the pictures are built here at once,
    /// not when their turn comes.
    /// </summary>
    public Node V2()
    {
        // These two clips serve all eighteen habits: Judge plays one of them after a told habit,
        // and again after a right answer.
        var part = new C1_L11_V2 { clipGood = Spoken("Good!", "pip"), clipBad = Spoken("Bad!", "pip") };
        (string Line, Node[] Page)[] habits =
        [
            ("In the morning I wash my face.", WashedByElephant()),
            ("Then I brush my teeth.", TeethLikeACrocodile()),
            ("At night I eat a big cake.", CakeInBed()),
            ("I say good morning to Grandma.", FlowerForGrandma()),
            ("I drink my milk.", WithTheCow()),
            ("I put on clean clothes.", OnTheWashingLine()),
            ("I throw my toys!", ToysFly()),
            ("I eat with dirty hands!", LikeAPig()),
            ("At night I watch TV.", SquareEyes()),
            ("At night I sleep.", SleepsWithASheep()),
            ("I don't brush my teeth at night. I eat sweets!", BrushOrSweets()),
            ("I help Grandma.", TowerOfBaskets()),
            ("<by=zarir>At night I shout: Hello! Hello!", PandaCantSleep()),
            ("<by=zarir>I sleep in class.", AsleepAtSchool()),
            ("I go to bed in dirty shoes.", ShoesInBed()),
            ("I say thank you.", HugForAPresent()),
            ("In the morning I comb my hair.", NestInHisHair()),
            ("<by=jun>I say good night to Mum.", HugForMum()),
        ];
        // The part shows child 0 first and child 1 once the judgement falls, so these two must not
        // change places. Page 8 gets Verdict(false), which appears while the habit is still seen;
        // page 9 gets WhatCameOfIt(9), for which the habit is hidden. Habit 17 has no case of its
        // own and takes the last branch.
        part.itemsList = [.. habits.Select((h, i) => new Node("page")
        {
            With = { Group("habit", 0, 0, World.Width, World.Height, h.Page), Later(i < C1_L11_V2.Shown ? Verdict(C1_L11_V2.isGood[i]) : new Node("result") { With = { WhatCameOfIt(i) } }.Fill()) },
        }.Fill())];
        // Lines and pages come from the same array, so line i cannot slip away from page i.
        Tell(part, [.. habits.Select(h => h.Line)]);
        // GOOD must be number 0 and also the first child: ClickGoodBadBtn takes btnIdx == 0 to
        // mean good, and finds the button to mark with the same number. At a scale of .76 the
        // panel's 400 by 600 come to 304 by 456.
        part.goodBadPanel = Later(Group("good or bad", 690, 90, 400, 600,
            Answer("GOOD", Good, Color.Green, 160, part.ClickGoodBadBtn, 0),
            Answer("BAD", Bad, Color.Red, -160, part.ClickGoodBadBtn, 1)));
        (part.goodBadPanel.Position, part.goodBadPanel.Scale) = (new(790, 60), new(.76f, .76f));
        // The panel and the sign come after the pages so that they lie on top. The sign is given
        // to the part on the way, as ClickGoodBadBtn needs that same node for a wrong answer.
        return Scene(part, [.. part.itemsList, part.goodBadPanel, part.wrongSign = WrongSign(200)]);
    }

    /// <summary>
    /// Uses the pictures that are also on the buttons, so the child has met them nine times before
    /// having to choose. It hangs near the buttons' place without a clash: the panel is active only
    /// from page 9 on, and verdicts are only on pages 0 to 8.
    /// </summary>
    static Node Verdict(bool good) => Group("verdict", 690, 140, 360, 360, new PopUp(), Pic(good ? Good : Bad, 0, 0, 340));

    /// <summary>
    /// The part hides a button's first child when a page begins and shows it after the right tap,
    /// so the mark has to stay ahead of the picture and the text.
    /// </summary>
    static Node Answer(string name, Sprite picture, Color colour, float y, Action<int> clicked, int number) =>
        Group(name,
            0, y, 380, 290,
            new Shape { Color = colour.Lighter(.2f), Bottom = colour, Radius = 60, Lip = 16, Shadow = 10 },
            RightMark(380, 290),
            Pic(picture, 0, 45, 170),
            Text(name, 80, 0, -85, 360, weight: 800, color: Color.White)).Calls(clicked, number);

    // It happens as soon as the child has said whether that was good.
    static Node[] WhatCameOfIt(int habit) => habit switch
    {
        // Wide awake.
        9 => [Landscape(Place.Garden, 1.3f), Pic("🌞", 260, 250, 400), Friend("fox", -420, Pose.Cheer, 1.4f, -430).Feels(Feeling.Laughs).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Friend("🐑", 130, Pose.Jump, 1, -400)],
        // Ow!
        10 => [Landscape(Place.Hospital, 1.3f), Friend("fox", -350, Pose.Mouth, 1.6f, -560).Feels(Feeling.Cries).Trembles(),
            Pic("🦷", 160, 40, 400).Wobbles(10, .2f).Wobbles(10, 1), Pic("💥", 330, 230, 230).Comes(.3f)],
        11 => [Landscape(Place.Kitchen, 1.4f), Together("fox", Pose.Hug, "grandma", -330, 1.35f, -430), Pic("🍉", 230, -230, 420), Pic("❤️", -330, 390, 170).Comes(.3f)],
        // Now everybody is awake.
        12 => [Landscape(new(Place.Forest, Mood.Night), 1.2f), Friend("zarir", -700, Pose.Shrug, 1.05f, -400).Feels(Feeling.Shy), Friend("panda", -260, Pose.Explain, 1.15f, -420, wears: "nightcap").Feels(Feeling.Angry),
            Friend("bear", 120, Pose.Refuse, 1.1f, -400, wears: "nightcap").Feels(Feeling.Angry), Friend("owl", 400, Pose.Point, .8f, -400).Feels(Feeling.Angry)],
        // Everybody has gone home.
        13 => [Landscape(new(Place.Classroom, Mood.Night), 1.2f), Friend("zarir", -250, Pose.Head, 1.4f, -560).Feels(Feeling.Surprised),
            Plank(-200, -440, 1560, 340), Pic("🌙", 330, 300, 230), Friend("🐁", 200, Pose.Cheer, .8f, -270)],
        14 => [Landscape(Place.Bedroom, 1.4f), Friend("fox", -250, Pose.Eyes, 1.5f, -480).Wears(Clothes.Pyjamas).Feels(Feeling.Cries), Mud(-420, -90, 260), Mud(-130, -160, 230), Mud(-300, 230, 200), Mud(-80, 130, 150)],
        15 => [Landscape(Place.Party, 1.3f), Friend("fox", -480, Pose.Dance, 1.3f, -430).Feels(Feeling.Laughs),
            Friend("pip", 0, Pose.Dance, 1.2f, -430).Feels(Feeling.Laughs), Pic("🧸", 320, -210, 370).Wobbles(12, .2f).Wobbles(12, 1), Pic("🎉", 250, 280, 260).Comes(.2f)],
        // The nest is in the tree now.
        16 => [Landscape(Place.Garden, 1.3f), Pic("🌳", 160, 30, 800), Chick(160, 130, Pose.Cheer, .6f), Friend("fox", -480, Pose.Wave, 1.35f, -430).Feels(Feeling.Proud), Pic("✨", -250, 330, 200).Comes(.3f)],
        _ => [Landscape(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.2f), Friend("jun", -350, Pose.SleepInBed, 1.35f, -430), Friend("mum", 330, Pose.Hush, .95f, -400), Pic("❤️", 150, 320, 190).Comes(.4f)],
    };

    /// <summary>
    /// The foam shares the fox's x and comes after him, so he stands in it; move both together.
    /// </summary>
    static Node[] WashedByElephant() =>
    [
        Landscape(new(Place.Bathroom) { Without = Furnishing.All }, 1.3f),
        Friend("fox", -560, Pose.Cheer, 1.3f, -470).Feels(Feeling.Laughs),
        Pic("heap of foam", -560, -60, 420),
        Pic("elephant sprays", 130, -60, 800).Floating(),
        Pic("💦", -290, 300, 230),
    ];

    static Node[] TeethLikeACrocodile() =>
    [
        Landscape(Place.River, 1.3f),
        Friend("fox", -520, Pose.BrushTeeth, 1.5f, -560).AtIt(),
        Friend("🐊", 150, Pose.Cheer, 1.4f, -330),
        Pic("🪥", 130, -70, 400).Mirrored().Wobbles(10, .2f).Wobbles(10, .8f).Wobbles(10, 1.4f),
    ];

    /// <summary>
    /// The room's own bed is left out because one is built here around the fox: the box behind him,
    /// the duvet over him, the crumbs on top. The duvet is 80 wider than the box and has the same
    /// middle, so it hangs over by 40 on either side.
    /// </summary>
    static Node[] CakeInBed() =>
    [
        Landscape(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.2f),
        Box(-200, -100, 1250, 560, 70, "#B97B4B", "#7F4C2C"),
        Friend("fox", -500, Pose.Stand, 1.4f, -480, wears: "nightcap").Feels(Feeling.Yummy).Looks(8),
        Pic("🎂", 60, 60, 700),
        Duvet(-200, -420, 1330, 430, Color.Blue),
        Pic("crumbs", -330, -260, 220),
    ];

    /// <summary>
    /// The two look at each other, she down to the left, he up to the right; if they change sides,
    /// the signs must change too.
    /// </summary>
    static Node[] FlowerForGrandma() =>
    [
        Landscape(new(Place.Garden) { Without = Furnishing.All }, 1.5f, -200, -40),
        Friend("grandma", 150, Pose.Clap, 1.7f, -700).Looks(-8, -3),
        Friend("fox", -520, Pose.Hold, 1.1f, -440, "💐").FacingRight().Feels(Feeling.Happy).Looks(8, 5),
        Pic("scenery/roses", -800, -460, 600),
    ];

    static Node[] WithTheCow() =>
    [
        Landscape(Place.Farm, 1.3f),
        Friend("🐄", 160, Pose.Cheer, 1.5f, -400).Looks(-8),
        Friend("fox", -480, Pose.Drink, 1.5f, -560, "glass of milk").WithMoustache().AtIt(),
    ];

    /// <summary>
    /// The cord's middle point is at the fox's x, -180, and 90 lower than its ends, so the line
    /// sags where he hangs. If he moves, that point goes with him.
    /// </summary>
    static Node[] OnTheWashingLine() =>
    [
        Landscape(Place.Meadow, 1.2f, 0, -100),
        Cord("#FFF6E0", 12, new(-1000, 330), new(-180, 240), new(1000, 330)),
        Pic("👖", -640, 110, 380),
        Friend("fox", -180, Pose.Cheer, 1.1f, -280).Dressed("#57C568").Feels(Feeling.Proud).Wobbles(6, .2f, .5f).Wobbles(6, 1.4f, .5f),
        Pic("🧦", 290, 120, 300),
        Pic("✨", 60, 60, 170),
    ];

    /// <summary>
    /// The toys leave .4 apart but fly for .6, so the next is off before the last has landed.
    /// </summary>
    static Node[] ToysFly() =>
    [
        Landscape(Place.LivingRoom, 1.2f),
        Friend("fox", -560, Pose.Throw, 1.1f, -330).FacingRight().AtIt().Feels(Feeling.Angry),
        Thrown("🤖", 330, 250, 360, .3f),
        Thrown("🚂", -80, 190, 300, .7f),
        Thrown("🧸", 130, -130, 560, 1.1f),
    ];

    /// <summary>
    /// Starts small beside the fox's hand, and place, size and turn all run over the same .6 from
    /// the given moment. Sized and Grows belong together: .2 times 5 is 1, so the toy ends at the
    /// size asked for.
    /// </summary>
    static Node Thrown(Sprite toy, float x, float y, float size, float at) =>
        Pic(toy, -430, 60, size).Sized(.2f).Floating().Appears(at).Moves(x, y, at, .6f).Grows(5, at, .6f).Turns(-340, at, .6f);

    static Node Mud(float x, float y, float size) => Pic("splash of mud on a washing day", x, y, size);

    /// <summary>
    /// Mud has to come after the one it sticks to, or it would be hidden behind.
    /// </summary>
    static Node[] LikeAPig() =>
    [
        Landscape(new(Place.Farm, Mood.Rain), 1.3f, 200),
        Friend("fox", -480, Pose.Hold, 1.6f, -560, "🍞").Dressed(hands: "#5A3A22").Feels(Feeling.Hungry),
        Mud(-480, -190, 150),
        Mud(-600, -120, 110),
        Mud(-350, -120, 110),
        Friend("🐖", 160, Pose.Cheer, 1.3f, -350),
        Mud(100, -30, 150),
        Mud(290, -110, 120),
    ];

    // Seen from inside the TV.
    static Node[] SquareEyes()
    {
        var fox = Friend("fox", -100, Pose.Stand, 1.8f, -760);
        foreach (var side in new[] { -1, 1 })
        {
            // Made without a size, since OnFace fits it to the fox's face.
            var eye = Group("eye", 0, 0, 0, 0, new Shape { Color = Color.White, Border = 7, BorderColor = Color.Ink, Radius = 8, Touchable = false });
            fox.OnFace(eye, .03f, .2f);
            // Both eyes are first put on the same spot, then moved apart by .62 of their width.
            // With a width of 100 that is 62 to either side, which leaves a gap of 24.
            eye.Position += new Vector2(side * eye.Width * .62f, 0);
            // The pupil is measured from the eye, so it can only be made after OnFace has given
            // the eye its width.
            eye.Add(Flat("pupil", 0, 0, eye.Width * .4f, eye.Width * .4f, Color.Ink, 4));
        }
        // The frame comes last because the whole room is seen through it.
        return
        [
            Landscape(new(Place.LivingRoom, Mood.Night), 1.3f),
            Pic("soft light", -100, -100, 1400),
            fox,
            Stretched(C1_L08.OutOfTheTV, 0, 0, 1960, 1120),
        ];
    }

    static Node[] SleepsWithASheep() =>
    [
        Landscape(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.2f),
        C1_L09.Sleeper("fox", -200, Color.Blue).Sized(1.25f),
        Friend("🐑", -400, Pose.Sleep, .8f, 0),
        Pic("💤", 250, 290, 190),
    ];

    /// <summary>
    /// The stool's top edge is at -260 + 125 = -135. The brush and the sweets reach down to between
    /// -145 and -155, just over that edge, so they seem to stand on it; move them with the stool.
    /// </summary>
    static Node[] BrushOrSweets() =>
    [
        Landscape(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f, -100),
        Friend("fox", -430, Pose.Eat, 1.4f, -480, "🍬").Wears(Clothes.Pyjamas),
        Panel("stool", 160, -260, 560, 250, "#B57A42").Wooden(),
        Pic("🪥", 20, -30, 240),
        Pic("🍬", 190, -60, 190), Pic("🍭", 340, -20, 250),
    ];

    static Node[] TowerOfBaskets() =>
    [
        Landscape(Place.Market, 1.3f),
        Friend("grandma", 210, Pose.Think, 1.2f, -400).Looks(-8, 6),
        Friend("fox", -430, Pose.Carry, 1.2f, -440, "🧺").AtIt().Feels(Feeling.Happy),
        Pic("🍉", -800, -260, 330),
    ];

    /// <summary>
    /// The duvet has the panda's x and comes after it, so the panda lies under it.
    /// </summary>
    static Node[] PandaCantSleep() =>
    [
        Landscape(new(Place.Forest, Mood.Night), 1.2f),
        Friend("zarir", -640, Pose.Shout, 1.2f, -400).FacingRight().AtIt(),
        Friend("panda", 70, Pose.Ears, 1.45f, -540, wears: "nightcap").AtIt().Feels(Feeling.Tired),
        Duvet(70, -440, 840, 380, Color.Purple),
    ];

    /// <summary>
    /// The desk hides the lower part of both friends, and the pillow lies on it under Zarir's head.
    /// Case 13 of WhatCameOfIt repeats the desk with the same numbers, so that it stays put when
    /// the class is gone; change both.
    /// </summary>
    static Node[] AsleepAtSchool() =>
    [
        Landscape(Place.Classroom, 1.2f),
        Friend("owl", 300, Pose.Explain, 1.3f, -420),
        Friend("zarir", -440, Pose.Stand, 1.5f, -740).Feels(Feeling.Asleep),
        Plank(-200, -440, 1560, 340),
        Pic("pillow", -440, -410, 430).Floating(),
        Pic("💤", -170, 190, 190),
    ];

    /// <summary>
    /// The shoes come after the sleeper and the mud after the shoes, so the dirt is seen on them
    /// and on the bed.
    /// </summary>
    static Node[] ShoesInBed() =>
    [
        Landscape(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.2f),
        C1_L09.Sleeper("fox", -160, Color.Orange).Sized(1.25f),
        Pic("👟", -690, 0, 250).Turned(-70).Floating(), Pic("👟", -600, 30, 250).Turned(-70).Floating(),
        Mud(-690, 0, 90), Mud(-590, 20, 90), Mud(-400, -60, 160), Mud(-220, -130, 130),
    ];

    /// <summary>
    /// The bear's lower end, at -80, is below the top of the present, at -10, and the present is in
    /// front, so the bear seems to look out of it.
    /// </summary>
    static Node[] HugForAPresent() =>
    [
        Landscape(Place.Party, 1.3f),
        Together("fox", Pose.Hug, "pip", -250, 1.5f, -480),
        Pic("🧸", 290, 50, 260),
        Pic("🎁", 290, -200, 380).Floating(),
    ];

    /// <summary>
    /// The chick stands between the hair and the nest in the list, so it sits in the nest and not
    /// before it. All three share x -230.
    /// </summary>
    static Node[] NestInHisHair() =>
    [
        Landscape(new(Place.Bathroom) { Without = Furnishing.All }, 1.5f, 100),
        Friend("fox", -230, Pose.Comb, 1.4f, -620).Feels(Feeling.Surprised).Looks(0, 8),
        Chick(-230, 250, Pose.Cheer, .5f),
        Pic("🪹", -230, 225, 270).Floating(),
    ];

    /// <summary>
    /// Nobody lies down yet, so the room keeps its bed; in the answer Jun sleeps in one of his own
    /// and the room's is left out.
    /// </summary>
    static Node[] HugForMum() =>
    [
        Landscape(new(Place.Bedroom, Mood.Night), 1.5f, 300),
        Together("jun", Pose.Hug, "mum", -230, 1.6f, -560),
        Pic("🧸", -780, -210, 380),
    ];
}
