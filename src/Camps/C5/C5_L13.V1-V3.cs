/*
 * Tells the story, the song and the photo wall of the lesson. The story gives each spoken line a
 * scene of its own, the song gives each line its row of calendar leaves, and the photo wall joins
 * two pictures of a month with a sentence about what has changed. Where a scene is set in its
 * month's own landscape, In finds it by the month's name. Bear dresses him for the night; where he
 * must look different, Friend is called directly. The six photo entries follow the order of Words,
 * and two more views without a sentence come after them.
 */
namespace Kestova.Camps;

// Good night, Bear! Wherever he lies down, the month has other plans.
public sealed partial class C5_L13
{
    /// <summary>
    /// Each inner list is one month with two lines. The letters of BEAR go from -90 to 540 in steps
    /// of 210 and come .4 apart, as if he were writing them. The October heap rises by 19 a leaf up
    /// to i = 11, where x is 130, just where Bear stands, and then sinks again; i % 3 makes it
    /// uneven. In November nine mushrooms lie around, four at -130 and five at -290, and the tenth
    /// is above Bear at his own x. The last scene can't use In, as his friends sleep indoors.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("bear", "Good night! I sleep from November to March.", In("July", 1.6f, 100, Bear(-60, Pose.Hold, 1.25f, -430, "pillow").Feels(Feeling.Tired), Pic("☀️", 620, 300, 380).Wobbles(10, .3f))),
            ("panda", "But it's July, Bear! In July we eat watermelon.",
                In("July", 1.4f, -100, OnAPost("July", -740, 200, 330), Bear(-350, Pose.Sleep, 1.35f, -330), Friend("panda", 560, Pose.Hold, 1.35f, -430, "🍉").Feels(Feeling.Laughs), Pic("🍉", 215, -290, 260)))],
        [("fox", "It's August. Come into the water!", In("August", 1.3f, 0, OnAPost("August", 90, 250, 330), Bear(-480, Pose.Sleep, 1.25f, -230), Sea, Friend("fox", 500, Pose.Swim, 1.3f, -350))),
            ("bear", "Splash! I'm not sleepy now.",
                In("August", 1.6f, 200, Sea, Friend("bear", -60, Pose.Swim, 1.6f, -360).Feels(Feeling.Laughs), Pic("nightcap", 700, -200, 330).Bobs(0, 30, .3f), Pic("💦", -700, 130, 330)))],
        [("rabbit", "School begins in September.", In("September", 1.4f, 0, Friend("rabbit", -660, Pose.Wave, 1.1f, -430).FacingRight(), Friend("pip", -240, Pose.Cheer, 1.1f, -400),
            Bear(230, Pose.Sit, 1.1f, -430).Feels(Feeling.Asleep), Friend("mouse", 640, Pose.Laugh, 1.15f, -380), Views.LongTable(-300, "#E8B98A"), Snores(430, 330), Months.Leaf("September", 800, 300, 260))),
            ("bear", "Look! I can write my name.", In("September", 1.8f, 0, Bear(-560, Pose.Write, 1.25f, -430).FacingRight().Feels(Feeling.Proud),
                AsOne("BEAR".Select((letter, i) => Text($"{letter}", 300, -90 + i * 210, 160, 260, 330, Color.White, weight: 800).Comes(.1f + i * .4f)))))],
        [("mouse", "It's October. The leaves are falling. One, two, three …", In("October", 1.4f, 100, Pic("autumn tree", 430, 100, 1000), Friend("mouse", -500, Pose.Count, 1.45f, -430).FacingRight(), Leaves(200, -380, 1200, 12))),
            ("bear", "Where am I? Find me!", In("October", 1.6f, -200, Friend("bear", 130, Pose.Stand, 1.3f, -620, wears: "nightcap").Feels(Feeling.Happy).Meant(),
                AsOne(Enumerable.Range(0, 22).Select(i => Pic(C5_L06.Leaf(i), -420 + i * 50, -330 + (11 - Math.Abs(i - 11)) * 19 - i % 3 * 70, 260))), Friend("mouse", -700, Pose.Eyes, 1.1f, -430)))],
        [("owl", "It's November, Bear. Do you want to sleep?",
            In("November", 1.4f, 0, OnAPost("November", 770, 170, 310), Friend("owl", -480, Pose.Hold, 1.35f, -430, "pillow").FacingRight(), Bear(330, Pose.Hold, 1.25f, -430, "🧺").Feels(Feeling.Happy))),
            ("bear", "Not now! I have nine mushrooms. Where is number ten?", In("November", 1.8f, 200, Friend("bear", -60, Pose.Shrug, 1.5f, -560).Feels(Feeling.Surprised),
                Pic("brown-mushroom", -60, 395, 230), AsOne(new[] { -800f, -600, 480, 680, -870, -690, -500, 580, 790 }.Select((x, i) => Pic("brown-mushroom", x, i < 4 ? -130 : -290, i < 4 ? 170 : 200)))))],
        [("bear", "December! Let's make a snowman! Panda? Fox?", In("December", 1.5f, 0, OnAPost("December", 790, 200, 310), Friend("bear", -430, Pose.Hold, 1.4f, -430, "🥕").FacingRight().Feels(Feeling.Happy).Wears(Clothes.Scarf),
            Oval(330, -200, 480, 480, "#FFFFFF", "#CFE0F4"), Oval(330, 110, 320, 320, "#FFFFFF", "#CFE0F4"))),
            ("bear", "Oh no. Now you're all asleep!", View(Place.Bedroom, Mood.Snow, 1.4f, 0, 50, Friend("bear", -660, Pose.Shrug, 1.2f, -430).FacingRight().Feels(Feeling.Surprised).Wears(Clothes.Scarf),
                Friend("panda", 300, Pose.SleepInBed, 1.35f, -430), Friend("fox", 100, Pose.Sleep, .75f, -40).Meant(), Friend("mouse", 600, Pose.Sleep, .9f, 0).Meant(), Snores(330, 420)))]);

    /// <summary>
    /// The names passed to Year are the months of the line in the order in which they are sung, 5,
    /// 3, 2 and 2 of them, which makes a whole year. Year has room for just one node besides the
    /// leaves, so AsOne first joins Bear with his ring, the falling leaves or the snowman.
    /// </summary>
    public Node V2() => Song("mei", "express",
        ("January, February, March, April, May!", Year(new(Place.Bedroom, Mood.Snow), Bear(-560, Pose.Stand, 1.25f).Feels(Feeling.Asleep), "January", "February", "March", "April", "May")),
        ("June, July and August, come with me and play!",
            Year(new(Place.Beach), AsOne(Friend("bear", -690, Pose.Jump, 1, -380).Wears(Clothes.Bathing).Feels(Feeling.Laughs), Pic("🛟", -690, -130, 330)), "June", "July", "August")),
        ("September and October, leaves fly far away!", Year(new(Place.Forest, Mood.Evening), AsOne(Bear(-600, Pose.Dance, 1.25f).Feels(Feeling.Laughs), Leaves(0, -400, 1800, 12)), "September", "October")),
        ("November and December, snowmen come to stay!", Year(new(Place.Snow, Mood.Snow), AsOne(Pic("⛄", -480, -130, 560), Bear(-790, Pose.Clap, 1).Feels(Feeling.Laughs)), "November", "December")));

    // Five months hang in two rows, and outside they hang on a line.
    static Node Year(Backdrop place, Node who, params string[] months)
    {
        // The upper row takes up to three months. With five of them, two are left for the lower
        // row.
        var upper = Math.Min(months.Length, 3);
        // Fewer leaves can be larger: three get 440 and two get 460, but more than three get 370.
        // That is also the distance between the two rows, 220 and -150, so this size and those
        // heights belong together.
        var size = months.Length > 3 ? 370 : 500 - 20 * months.Length;
        // i % 3 starts from 0 again in the lower row: of five months the fourth has i = 3, takes
        // the first of two places and hangs at -150. This works for up to six months; a seventh
        // would land on the place of the fourth. The cord is there for up to three, at .44 of the
        // size above the middle of the leaves, which is 253.6 for three. With more, a null stands
        // in the list instead. The 260 moves the leaves to the right, since Bear has the left
        // side.
        return View(place, 1.3f, 0, 50, [months.Length > 3 ? null : Scenic.Cord("#8A5A3C", 12, new(-1000, 60 + size * .44f), new(1000, 60 + size * .44f)), who, .. months.Select((month, i) => Months.Leaf(month,
            260 + SideBySide(i < upper ? upper : months.Length - upper, size + 30).ElementAt(i % 3), months.Length <= 3 ? 60 : i < upper ? 220 : -150, size))]);
    }

    // These are photos of what he misses in his bed.
    public Node V3() => PhotoWall("mouse", Place.Bedroom, Words,
        (In("July", 1.8f, 0, Friend("panda", -100, Pose.Eat, 1.65f, -620, "🍉").Feels(Feeling.Yummy), Pic("🍉", 580, -130, 640), Oval(-660, -310, 520, 140, "#FFFFFF", "#CBD7E8"),
            Oval(-660, -302, 400, 90, "#EEF3FA"), AsOne(new[] { -790f, -700, -610, -530 }.Select((x, i) => Oval(x, -312 + i % 2 * 22, 40, 54, "#3B2A24", "#1E1512").Turned(i * 40)))),
            "He's so full! Now he's a watermelon, too.", In("July", 1.6f, 0,
                Friend("panda", -60, Pose.Lie, 1.5f, -320).Dressed("#3DA35D", "#2B7A44").Feels(Feeling.Content), Pic("🍉", 640, -260, 330))),
        (In("August", 1.5f, 0, Pic("🌞", 330, 130, 760).Grows(1.1f, .3f, 1), Friend("panda", -430, Pose.Shrug, 1.4f, -430).Feels(Feeling.Tired), Pic("💦", -700, 250, 230)),
            "Now Panda is swimming, and even the sun is hot!", In("August", 1.5f, 0,
                Pic("🌞", 400, 130, 660), Pic("💦", 700, 330, 260).Comes(.4f),
                AsOne(Friend("panda", -400, Pose.Cheer, 1.2f, -390).Meant().Wears(Clothes.Bathing), Pic("🛟", -400, -260, 560)), Flat("water", 0, -470, 1980, 300, "#4FB2F2", 0))),
        (In("September", 1.5f, 100, Pic("🎒", 360, -80, 780), Friend("rabbit", -400, Pose.Cheer, 1.25f, -430).Feels(Feeling.Proud)),
            "Ready? No! Rabbit is asleep at school.", View(Place.Classroom, 1.5f, 100, 50,
                Friend("rabbit", -100, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Asleep), Pic("🎒", 480, -230, 430), Pic("💤", 230, 330, 230).Comes(.4f))),
        (In("October", 1.4f, 0, Pic("autumn tree", 60, 90, 1080), Leaves(60, -390, 1600, 16)),
            "Boo! Panda is under the leaves!", In("October", 1.4f, 0,
                Friend("panda", 0, Pose.Cheer, 1.25f, -640).Meant().Feels(Feeling.Laughs).Moves(0, -400, .3f, .5f), Leaves(0, -330, 1600, 24, 300))),
        (In("November", 1.6f, -100, Friend("fox", -480, Pose.Hold, 1.45f, -440, "🧺").FacingRight().Feels(Feeling.Happy), Pic("brown-mushroom", 260, -110, 680), Pic("brown-mushroom", 720, -250, 360)),
            "I've found one, too. It's my umbrella!", View(Place.Forest, Mood.Rain, 1.5f, -100, 50,
                Pic("brown-mushroom", 0, 0, 1000), Friend("mouse", 330, Pose.Cheer, 1, -430), Friend("fox", -720, Pose.Shoulders, 1.1f, -430).FacingRight().Feels(Feeling.Surprised))),
        (In("December", 1.4f, 0, Pic("⛄", 260, -30, 860), Friend("mei", -450, Pose.Cheer, 1.35f, -430).Wears(Clothes.Scarf)),
            "Hey, Rabbit! That's his nose!", In("December", 1.4f, 0,
                Pic("⛄", 330, -30, 860), Friend("rabbit", -430, Pose.Eat, 1.35f, -430, "🥕").Wears(Clothes.Scarf).Feels(Feeling.Yummy))),
        // Nobody asks for January and May.
        View(Place.Snow, Mood.Day, 1.4f, 0, 50, Friend("fox", -200, Pose.Skate, 1.3f, -430).Wears(Clothes.Scarf).Feels(Feeling.Laughs), Friend("mouse", 290, Pose.Skate, 1.1f, -430).Feels(Feeling.Laughs)),
        View(Place.Garden, Mood.Day, 1.4f, 0, 50, Friend("fox", -230, Pose.Water, 1.3f, -430).FacingRight().Feels(Feeling.Happy), AsOne(SideBySide(3, 200).Select(x => Pic("🌷", 330 + x, -250, 360)))));
}
