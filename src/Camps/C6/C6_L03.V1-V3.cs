/*
 * Builds a story about a week of jobs, a wall of photos and a conversation in pictures, and paints
 * a few pictures that are used by name. The runtime calls Paint by itself, so those names are
 * there before a scene asks for them. V1 pairs each spoken line with a small method that returns
 * its view, and these methods share the helpers Pip, Hat and InACap. V3 writes its views in place
 * instead: an opening picture, then a speaker, a line and a view for each turn, where a word after
 * the speaker's name, such as "happy", picks the face.
 */
using static Kestova.Camps.Jobs;

namespace Kestova.Camps;

// A week of jobs, and a box full of hats.
public sealed partial class C6_L03
{
    /// <summary>
    /// The name under which Paint stores the drawn wheel. The rolling wheels in DownTheHill and the
    /// mechanic's riddle in V5 ask for it through this constant, so it can be changed here alone.
    /// </summary>
    const string Tyre = "car's wheel";

    /// <summary>
    /// Nobody calls this in the code: the attribute makes the runtime run it once, before other
    /// code of the module. For that it must stay static, without parameters or a result, and not
    /// private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pancake comes second, so it lies on the pan, and it sits 66 to the left and 70 above
        // the middle.
        Sprite.Paint(Pan, 512, () => Group("", 0, 0, 512, 512, Pic("frying-pan", 0, 0, 512), Pic("pancake", -66, 70, 260)));
        // Figure and cap become one picture with a name, for places that take a name and have no
        // way to dress a friend.
        Sprite.Paint("mum in a police cap", () => [Friend("mum", 0, Pose.Stand, .86f, -290, wears: "police cap")]);
        // Drawn from the back to the front: tyre, rim, spokes, hub. Each bar runs through the
        // middle and shows as two spokes, so five bars at 0, 36, 72, 108 and 144 degrees give ten,
        // evenly spread. At 350 long they stay inside the rim of 380, and the hub comes last to
        // cover the crossing.
        Sprite.Paint(Tyre, () =>
            [Oval(0, 0, 560, 560, "#3A3F55", "#22263A"), Oval(0, 0, 380, 380, "#E3E9F4", "#A9B4CA"), .. Enumerable.Range(0, 5).Select(i => Box(0, 0, 44, 350, 20, "#7D889F").Turned(i * 36)), Oval(0, 0, 130, 130, "#F5F8FF", "#B9C4D8")]);
    }

    /// <summary>
    /// Friend takes what is held before what is worn, and here it is the other way round, with the
    /// hat right after the pose. The last two arguments are therefore swapped on the way through.
    /// </summary>
    static Node Pip(float x, Pose pose, string? hat = null, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds, hat);

    /// <summary>
    /// Each bracket holds the lines that belong together, one or two of them, and each line brings
    /// its own picture. The days run from Monday to Sunday and the pictures build on each other, so
    /// a line can't be moved alone: the snail's answer needs the police officer before it, and the
    /// wet cake needs the fire.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("owl", "It's Monday, Pip. What is your job today?", InTheBox())],
        [("pip", "I'm a builder! My tower is as tall as Bear.", AsBigAsBear())],
        [("jun", "What's her job today?", FarAway()), ("panda", "It's Tuesday. She is a waiter. Hooray!", WithTenPlates())],
        [("panda", "Where are my noodles?", OnHisHead())],
        [("pip", "Stop! I'm a police officer. You're going too fast!", OnTheRoad())],
        [("snail", "Me? Too fast? Thank you!", TheFastest())],
        [("bear", "Is she a mechanic today?", OnBricks()), ("fox", "Yes. And where are your wheels?", DownTheHill())],
        [("pip", "Fire! Fire! I'm a firefighter!", LightInTheDoor())],
        [("grandpa", "That's my birthday cake. I'm eighty!", AWetCake())],
        [("fox", "It's Sunday. What's her job today?", BehindTheSofa())],
        [("pip", "Nothing! Today I'm just Pip.", JustPip())],
        [("grandpa", "That's the best job for you!", TheBestJob())]);

    /// <summary>
    /// A hat flies from inside the box, at 230, -60, to x, y. Showing, moving and turning start at
    /// the same moment, so a hat with .2 lands at .9. The start fits the box in InTheBox only, and
    /// has to move with it.
    /// </summary>
    static Node Hat(string hat, float x, float y, float size, float at) => Pic(hat, 230, -60, size).Appears(at).Moves(x, y, at, .7f).Turns(40, at, .7f);

    /// <summary>
    /// Pip comes before the box, so its front hides part of her, and the hats come after it, so
    /// they fly in front. They start at .2, .6 and 1, and the last one lands at 1.7 seconds.
    /// </summary>
    static Node InTheBox() => View(Place.Room, 1.3f, 200, 40,
        Friend("owl", -560, Pose.Read, 1.4f, -440),
        Friend("pip", 330, Pose.Dive, 1.35f, -330),
        Pic("open-box", 300, -200, 720).Floating(),
        Hat("fire-helmet", 760, 240, 220, .2f), Hat("cooks-hat", -90, 330, 210, .6f), Hat("peaked-cap", 640, 420, 190, 1));

    /// <summary>
    /// The books step up by 142, from -280 to 288, and shift by 15 to the left and right in turn.
    /// The whole group sways, so the books stay together. Each turn starts after the one before has
    /// ended (.8 before .9, 1.5 before 1.6), and the last one brings the tower back upright.
    /// </summary>
    static Node AsBigAsBear() => View(Place.Room, 1.4f, -200, 40,
        Friend("bear", -560, Pose.Stand, 1.25f, -440).Feels(Feeling.Worried).Looks(8),
        Group("tower", -70, -60, 420, 760, new[] { "📕", "📗", "📘", "📙", "📕" }.Select((book, i) => Pic(book, i % 2 * 30 - 15, i * 142 - 280, 290))).Turns(4, .3f, .5f).Turns(-4, .9f, .6f).Turns(0, 1.6f, .4f),
        Pip(500, Pose.Carry, "hard hat", 1.5f, holds: "📗"));

    /// <summary>
    /// Pip is small and high up, Jun is large and low, and that makes the distance. The next line
    /// answers Jun's question with Pip seen from near.
    /// </summary>
    static Node FarAway() => View(Place.Restaurant, 1.3f, 260, 40,
        Pip(760, Pose.Run, size: .6f, y: -330, holds: "🍜").Moves(560, -340, .1f, 1.5f),
        Friend("jun", -330, Pose.Think, 1.7f, -600));

    /// <summary>
    /// Ten plates, each 27 above the last and 64 high, so each covers part of the one below. The
    /// sine lets them lean by up to 26 to either side. The top one is at about 385, 338, and the
    /// noodles at 380, 420 stand on it. Another count of plates needs a new place for the bowl.
    /// </summary>
    static Node WithTenPlates() => View(Place.Restaurant, 1.6f, -200, 0,
    [
        Friend("panda", -540, Pose.Cheer, 1.4f, -560),
        Pip(360, Pose.PointUp, size: 1.05f, y: -430),
        .. Enumerable.Range(0, 10).Select(i => Oval(360 + MathF.Sin(i * .9f) * 26, 95 + i * 27, 300, 64, Color.White, "#C6D2E6")),
        Pic("🍜", 380, 420, 210).Wobbles(9, .2f, .3f).Wobbles(9, 1.1f, .3f),
    ]);

    /// <summary>
    /// The answer to Panda's question is in the picture: the bowl comes after him, upside down, and
    /// so sits on his head.
    /// </summary>
    static Node OnHisHead() => View(Place.Restaurant, 2, 200, -100,
        Friend("panda", -60, Pose.Explain, 2, -820).Feels(Feeling.Surprised).Looks(0, -8),
        Pic("🍜", -70, 385, 330).Turned(180).Wobbles(6, .4f),
        Pip(680, Pose.Laugh, size: 1, y: -430));

    // Her eyes are seen below it.
    static Node InACap(Node pip) => pip.OnFace(Pic("police cap", 0, 0, 0), -.52f, .86f);

    /// <summary>
    /// The snail starts at 1200, beyond the right edge, and takes 3.5 seconds for 600 units. That
    /// slowness is what makes the words "too fast" funny, so it shouldn't be sped up.
    /// </summary>
    static Node OnTheRoad() => View(Place.Street, 1.5f, 200, 40,
        InACap(Pip(-330, Pose.Refuse, size: 1.75f, y: -640)),
        Friend("snail", 1200, size: 1.2f, y: -420).Moves(600, -420, .1f, 3.5f));

    /// <summary>
    /// The snail came from the right in the picture before, so the puff of wind at 780 is behind
    /// her. It comes at .2, and the medal follows at .5.
    /// </summary>
    static Node TheFastest() => View(Place.Street, 1.8f, -300, 0,
        Friend("snail", 60, size: 2.5f, y: -430).Feels(Feeling.Proud),
        Pic("🏅", 250, -150, 250).Comes(.5f),
        Pic("💨", 780, -120, 330).Comes(.2f),
        InACap(Pip(-720, Pose.Shrug, size: .95f, y: -420)));

    /// <summary>
    /// The two bricks stand 210 to the left and right of the car's middle at 60, where its wheels
    /// would be. They have to move along with the car.
    /// </summary>
    static Node OnBricks() => View(Place.Hills, 1.3f, 200, 40,
        Pic("🚗", 60, -10, 760).Floating(),
        AsOne(new[] { -150f, 270 }.Select(x => Pic("🧱", x, -330, 230))),
        Friend("bear", -640, Pose.Head, 1.25f, -440).Feels(Feeling.Worried),
        Pip(690, Pose.Hold, size: 1.15f, holds: "🔧"));

    /// <summary>
    /// Four wheels set off .15 seconds apart. The later ones are larger, from 170 to 305, and end
    /// farther to the right and lower down, from 70, -130 to 760, -280, as if they came nearer.
    /// They turn twice round and go on for .2 seconds after they have stopped moving.
    /// </summary>
    static Node DownTheHill() => View(Place.Hills, 1.5f, -260, 60,
    [
        Friend("fox", -480, Pose.Laugh, 1.5f, -440),
        .. Enumerable.Range(0, 4).Select(i => Pic(Tyre, -200 - i * 40, 0, 170 + i * 45).Moves(70 + i * 230, -130 - i * 50, i * .15f, 1.4f).Turns(-720, i * .15f, 1.6f)),
    ]);

    /// <summary>
    /// The rows have 8, 7, 8 and 7 candles, so 30 are drawn, and odd rows stand in the gaps of the
    /// even ones. Each row is 40 lower than the last and in front of it. The cake comes after them
    /// and hides their feet, and Pip comes last, so she runs in front of it all.
    /// </summary>
    static Node LightInTheDoor() => View(Place.Kitchen, 1.4f, 200, 40,
        Near("open door", 540, -40, 900),
        Pic("smoke", 470, 170, 420).Moves(300, 330, .1f, 2),
        // Eighty candles give a lot of light.
        Glow(505, -60, 1100), Glow(505, 60, 700),
        AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(8 - row % 2, 38) select Pic("🕯️", 505 + x, 60 - row * 40, 130).Shining()),
        Pic("🎂", 505, -230, 400),
        Pip(-800, Pose.Run, "fire hat", 1.5f, -470, "🪣").FacingRight().Moves(-200, -470, .1f, 1.4f));

    /// <summary>
    /// The candles use the same rows and steps as in LightInTheDoor, so that it is seen to be the
    /// same cake. A change to one needs the same change in the other. Here they are plain sticks
    /// without a flame, and again the cake is drawn over their feet. Pip still has the hat and the
    /// bucket.
    /// </summary>
    static Node AWetCake() => View(Place.Kitchen, 1.5f, -100, 40,
        Friend("grandpa", -420, Pose.Stand, 1.45f, -560).Feels(Feeling.Surprised),
        Pip(640, Pose.Hold, "fire hat", 1.2f, holds: "🪣").Feels(Feeling.Shy),
        Table(150, -430, 560, 230, "#FF9F7A"),
        // All eighty are out.
        AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(8 - row % 2, 38) select Box(150 + x, 235 - row * 40, 17, 96, 8, "#FFF8E8", "#E3CFAE")),
        Pic("🎂", 150, -50, 400).Floating(),
        Pic("💦", -420, 400, 260), Pic("💧", 20, 250, 130).Moves(20, 60, .2f, .6f), Pic("💧", 300, 280, 110).Moves(300, 60, .6f, .6f));

    // They expect the worst.
    static Node BehindTheSofa() => View(Place.Room, 1.4f, 0, 120,
        AsOne(new[] { ("bear", -560f), ("fox", -190), ("owl", 200), ("panda", 570) }.Select(who => Friend(who.Item1, who.Item2, Pose.PointUp, 1.15f, -330, "☂️").Feels(Feeling.Scared))),
        Flat("back", 0, -390, 1560, 330, "#5B8DEF", 90), Flat("cushion", -380, -400, 720, 280, "#7BA6F7", 80), Flat("cushion", 380, -400, 720, 280, "#7BA6F7", 80),
        Flat("arm", -800, -400, 200, 330, "#3F6FD1", 80),
        Flat("arm", 800, -400, 200, 330, "#3F6FD1", 80));

    /// <summary>
    /// Pip has no hat and holds nothing here, as the line says. Bare belongs to the finished view
    /// and not to the snail: the bracket before it closes View.
    /// </summary>
    static Node JustPip() => View(Place.Bedroom, 1.5f, -200, 40,
        Friend("pip", 60, Pose.SleepInBed, 1.75f, -440).Feels(Feeling.Happy),
        Friend("snail", -780, size: .7f, y: -430)).Bare(Furnishing.Bed);

    /// <summary>
    /// Each hat is drawn over its own peg, just below the plank, and they wobble one after the
    /// other at .2, .4, .6 and .8. Nothing hangs between -450 and 450, which leaves room for the
    /// two who hug.
    /// </summary>
    static Node TheBestJob() => View(Place.Bedroom, 1.7f, 200, 0,
        Plank(0, 330, 1900, 40),
        AsOne(new[] { ("fire-helmet", -720f), ("builders-helmet", -450), ("cooks-hat", 450), ("peaked-cap", 720) }.Select((hat, i) =>
            AsOne(Oval(hat.Item2, 300, 44, 44, "#8A5A3C"), Pic(hat.Item1, hat.Item2, 215, 220).Wobbles(7, .2f + i * .2f)))),
        Together("grandpa", Pose.Hug, "pip", 0, 1.55f, -560));

    /// <summary>
    /// Six photos, each with a first view, a sentence and a second view, and then two views without
    /// a sentence. The sentence describes the second view, so the two change together. Where one
    /// thing rides on another, as the soup on the snail, both are joined by AsOne and moved once,
    /// or the bowl would need the same path and timing by hand. The ducklings keep their line: they
    /// start 190 apart and end 180 apart, the first at -160 and the fifth at -880.
    /// </summary>
    public Node V2() => PhotoWall("panda", Place.LivingRoom, Words,
        (View(Place.Street, 1.4f, 0, 20,
            Friend("mum", -520, Pose.Wave, 1f, -440, wears: "police cap"), Friend("dad", 20, Pose.Wave, 1f, -440, wears: "hard hat"), Friend("pip", 520, Pose.Cheer, 1.1f, -430, wears: "🎩")),
            "Oh, the wind! Who has which job now?", View(Place.Street, 1.4f, 0, 20,
                Friend("mum", -520, Pose.Head, 1, -440, wears: "🎩").Feels(Feeling.Surprised), Friend("dad", 20, Pose.Shrug, 1.05f, -440, wears: "police cap"),
                Friend("pip", 520, Pose.Cheer, 1.1f, -430, wears: "hard hat"), Pic("💨", -300, 330, 260).Moves(600, 330, .2f, 1.5f))),
        (View(Place.Street, 1.4f, 200, 20,
            Pic("🪜", 330, -70, 860).Floating(), Pic("🐈", 330, 200, 260).Moves(300, -40, .4f, .8f),
            Friend(Firefighter, -250, Pose.Hold, 1.12f, -460, "🧯"), Pic("💦", 40, -40, 300).Comes(.4f)),
            "Stop, cat! The fire is out, and the firefighter is wet!", View(Place.Street, Mood.Evening, 1.4f, 200, 20,
                Friend(Firefighter, -360, Pose.Shoulders, 1.15f, -440).Feels(Feeling.Surprised), Friend("🐈", 460, Pose.Hold, 1.4f, -430, "🧯"), Pic("💦", -60, 130, 400).Comes(.3f), Pic("💦", -600, 260, 300).Comes(.7f))),
        (View(Place.Street, 1.4f, -200, 20,
            Friend(Officer, 60, Pose.Refuse, 1.08f, -450),
            AsOne(Enumerable.Range(0, 5).Select(i => Pic("🐥", -1100 - i * 190, -290, 210).Moves(-160 - i * 180, -290, .1f, 1.4f)))),
            "Wait, elephant! The snail is on the road.", View(Place.Street, 1.4f, -200, 20,
                Friend(Officer, -560, Pose.Refuse, 1.15f, -440).FacingRight(), Friend("🐘", 480, Pose.Stand, 1.5f, -430), Friend("snail", -160, Pose.Stand, .8f, -440).FacingRight().Moves(100, -440, .2f, 2))),
        (View(Place.Hills, 1.4f, 0, 20,
            Flat("post", -330, -40, 60, 820, "#FFC83D", 16), Flat("post", 570, -40, 60, 820, "#FFC83D", 16), Flat("lift", 120, 20, 940, 44, "#8D97AB", 16),
            Pic("🚗", 120, 230, 760).Bobs(0, 20, .5f).Bobs(0, 14, 1.1f), Friend(Mechanic, 60, Pose.PointUp, .72f, -440), Pic("🔧", 330, -330, 230), Pic("💧", 110, -20, 80).Moves(110, -100, .3f, .6f)),
            "It's running again. Stop! It's driving off without him!", View(Place.Hills, 1.4f, 0, 20,
                Pic("🚗", -60, -90, 800).Moves(-400, -90, .3f, 1.6f), Pic("💨", 330, -250, 260).Mirrored().Comes(.4f), Friend(Mechanic, 700, Pose.Run, 1.25f, -450).Feels(Feeling.Surprised).Moves(480, -450, .3f, 1.6f))),
        (View(Place.Hills, 1.4f, 200, 20,
            Friend(Builder, -400, Pose.Carry, 1.12f, -460, Brick), Wall(340, -440, 4, 3, 215, at: 0)),
            "The wall is finished. But where's the door?", View(Place.Hills, Mood.Evening, 1.4f, 200, 20,
                Friend(Builder, 0, Pose.Head, 1.1f, -320).Feels(Feeling.Surprised), Wall(0, -560, 8, 2, 250))),
        (View(Place.Restaurant, 1.4f, 100, 20,
            Friend(Waiter, -60, Pose.Carry, 1.25f, -450, "🍽️"), Pic("soup", -100, -60, 380),
            Friend("snail", -900, size: .9f, y: -430).FacingRight().Moves(560, -430, .1f, 2)),
            "The snail is bringing the soup. Oh, it's cold!", View(Place.Restaurant, 1.5f, 100, 20,
                AsOne(Friend("snail", 0, Pose.Stand, 1.6f, -430).FacingRight().Feels(Feeling.Proud), Pic("soup", -100, 70, 330)).Moves(160, 0, .2f, 2), Friend(Waiter, -640, Pose.Clap, 1.2f, -440).FacingRight())),
        // They have work to do, too.
        View(Place.Farm, 1.4f, 200, 20, Friend("👨🏻‍🌾", -300, Pose.Hold, 1.12f, -460, "🪣"), Friend("🐄", 340, Pose.Stand, 1.2f, -430)),
        View(Place.Hospital, 1.4f, 200, 20, Friend("👨🏻‍⚕️", -300, Pose.Hold, 1.12f, -460, "🩺"), Friend("bear", 340, Pose.Sneeze, 1.1f, -440)));

    // A robot looks for work, and finds it.
    public Node V3() => TalkInPictures(
        View(Place.Street, 1.4f, 0, 40,
            Pic("🚗", 330, -150, 700).Floating(),
            Friend("robot", -360, Pose.Hold, 1.35f, -440, "oil-can").Feels(Feeling.Happy),
            Friend(Mechanic, 760, Pose.Clap, 1, -430)),
        ("robot", "Beep! I want a job. Can I be a waiter?", View(Place.Restaurant, 1.4f, 260, 40,
            Friend("robot", -250, Pose.Wave, 1.65f, -500),
            Friend(Waiter, 560, Pose.Stand, 1.1f, -430).Feels(Feeling.Surprised))),
        (Waiter + " happy", "Yes, please! Grandma wants a cup of tea.", View(Place.Restaurant, 1.7f, -260, 0,
            Friend("grandma", 660, Pose.Wave, .85f, -330),
            Friend(Waiter, -240, Pose.Explain, 1.7f, -620).Feels(Feeling.Happy))),
        ("robot", "Beep! Here is your hot oil.", View(Place.Restaurant, 1.5f, 0, 0,
            Friend("grandma", 540, Pose.Stand, 1.3f, -560).Looks(-8),
            Friend("robot", -330, Pose.Hold, 1.6f, -560, "oil-can").FacingRight(),
            Pic("💨", 90, 230, 190).Moves(90, 360, .2f, 1.6f))),
        ("grandma surprised", "Oil? I'm not a tractor!", View(Place.Restaurant, 2, 200, -60,
            Friend("grandma", 60, Pose.Refuse, 2.1f, -860).Feels(Feeling.Surprised),
            Thinks("🚜", -620, 300, 520))),
        (Waiter + " worried", "Hmm. What can you do, Robot?", View(Place.Restaurant, 1.4f, -300, 40,
            Friend("robot", 420, Pose.Stand, 1.3f, -440).Feels(Feeling.Sad),
            Friend(Waiter, -420, Pose.Think, 1.5f, -500).Feels(Feeling.Worried))),
        ("robot proud", "My arm is a hammer, and my nose is a lamp.", View(Place.Restaurant, Mood.Night, 1.9f, 0, -60,
            Friend("robot", 0, Pose.Hold, 2, -760, "🔨").Feels(Feeling.Proud),
            Oval(0, 120, 110, 110, "#FFF6C0", "#FFD23F").Grows(1.5f, .2f, .4f))),
        (Mechanic + " happy", "Wonderful! You're my new mechanic!", View(Place.Street, 1.6f, 200, 0,
            Pic("🚗", 560, -100, 660).Floating(),
            Friend(Mechanic, -420, Pose.Cheer, 1.5f, -540).Feels(Feeling.Happy),
            Friend("robot", 110, Pose.Hold, 1.3f, -440, "🔧").Feels(Feeling.Happy))),
        ("robot yummy", "Yummy! I love my new job.", View(Place.Street, Mood.Evening, 1.9f, -200, -40,
            Friend("robot", -60, Pose.Drink, 2, -760, "oil-can").Feels(Feeling.Yummy),
            Pic("🎵", 500, 330, 220).Comes(.4f))));
}
