using static Kestova.Camps.ClayLetters;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Fox has bought runs away, is read out on the beach, and shared in the evening. By night the letters come for it.
public sealed partial class C1_L20
{
    // The bag has a hole, and Fox runs after his things. Horse has a basket on his back, and they all jump into it.
    public Node V4() => new CardQuizPart().LooksFor(Place.Street,
        [
            Landscape(new(Place.Street), 1.4f, -200, 90),
            Friend("fox", -1200, Pose.Run, 1.15f, -430, "🛍️").Walks(-730).Feels(Feeling.Worried),
            Pool(-290, -300, 460, water),
            Pic("🌞", 120, 330, 260).Floating(),
            Pool(195, -335, 300, cream),
        ],
        [
            Runaway("fish", PictureOf("fish"), -290, -170, 300, 640, "fx:splash"),
            Runaway("grapes", PictureOf("grapes"), -30, -240, 250, 740),
            Runaway("ice cream", PictureOf("ice cream"), 195, -190, 330, 560),
            Runaway("juice", PictureOf("juice"), 425, -145, 210, 820, with: Pic("open-box", 425, -280, 270)),
            // What is in the basket is seen over its edge.
            Spot("horse", 735, -90, 400, 560, Pic(horse, 735, -90, 600), Pic(horse, 735, -90, 600).Bobs(0, 60, .1f, .2f),
                Pic("🧺", 735, 520, 360).Moves(735, 130, .1f, .5f).Sounds("fx:bounce", .5f)),
        ],
        ("H, h, help! Who can carry it all?", "horse"),
        ("Splash! My F can swim!", "fish"),
        ("Small balls! There goes my G!", "grapes"),
        ("Quick! The sun is on my I!", "ice cream"),
        ("And my J? It's in a box.", "juice"));

    // Somebody has already found it, or it hides in something.
    static Node Runaway(string name, Sprite picture, float x, float y, float size, float to, string sound = "fx:pop", Node? with = null) => Spot(name, x, y, size, size,
        AsOne(Pic(picture, x, y, size).Floating(), with),
        Pic(picture, x, y, size).Moves((x + to) / 2, 400, .1f, .45f).Moves(to, 260, .55f, .4f).Grows(180 / size, .1f, .8f).Sounds(sound, .1f).Floating(),
        with?.Copy());

    public Node V6()
    {
        Word[] read = [.. Words.Retold(
            "The fish jumps into the sea.",
            "The grapes are for Mouse.",
            "The horse runs on the beach.",
            "Ice cream for everybody!",
            "The juice is in the sun.")];
        var (fish, grapes, running, iceCream, juice) = (read[0], read[1], read[2], read[3], read[4]);
        return ReadTheCard(
            [
                (grapes, Friend("mouse", -390, Pose.Eat, 1.1f, -430, "🍇")),
                (juice, Group("juice", 650, -300, 300, 330, Pic("🧃", 0, 0, 330).Floating(), Pic("🕶️", -8, 10, 190))),
                (running, Friend(horse, 280, Pose.Run, .45f, -250).FacingRight().AtIt()),
                (fish, Group("fish", 820, 50, 230, 230, Pic("🐟", 0, 0, 230).Bobs(0, 90, .5f, .4f).Bobs(0, 90, 1.6f, .4f), Pic("💦", 10, -100, 170))),
                (iceCream, Group("ice cream", 110, -300, 520, 380, Friend("rabbit", -130, Pose.Eat, .8f, -140, "🍦"), Friend("bear", 130, Pose.Eat, .7f, -140, "🍦"))),
            ],
            Landscape(new(Place.Beach), 1.25f, 200, 70),
            Pic("⛱️", 520, -110, 340).Floating());
    }

    public Node V7() => Shadows(Words.Retold(
        "Fish can't walk. Back to the sea!",
        "Ten grapes, and one for Fox!",
        "Horse likes the water.",
        "My ice cream is very small now.",
        "Juice for all! It's evening.")).In(Mood.Evening).ToldOn(
            BackToTheSea(), OneForFox(), HorseSwims(), AllMelted(), JuiceForAll()).WithoutCards(Windbreak());

    static Node BackToTheSea() => View(new(Place.Sea, Mood.Evening), 1.3f, 0, 60,
        Near("rowing boat", -380, -290, 960),
        Friend("fox", -430, Pose.Cheer, 1.15f, -330).Feels(Feeling.Happy).Looks(8, 0),
        Near("rowing boat front", -380, -290, 960),
        Pic("🐟", -60, 200, 400).Moves(260, 270, .1f, .8f).Turns(24, .1f, 2.4f).Moves(520, 30, .9f, 1.8f).Leaves(2.9f).Floating(),
        Pic("💦", 560, -170, 330).Comes(2.8f).Sounds("fx:splash", 2.8f),
        Near("swell", 0, -500, 2300));

    static Node OneForFox() => View(new(Place.Island, Mood.Evening), 1.7f, 300, 0,
        Friend("fox", -190, Pose.Mouth, 1.8f, -760).Feels(Feeling.Hungry).Looks(8, -8),
        Friend("pip", 560, Pose.Cheer, 1.2f, -440).Looks(-8, 0),
        Pic("🍇", 560, 270, 430).Wobbles(8, .5f).Wobbles(8, 1.3f).Floating(),
        Oval(420, 230, 84, 84, "#A77BE8", "#5E3AA8").Moves(210, 420, .4f, .4f).Moves(-80, 205, .8f, .5f));

    // He has a ring, and a guest.
    static Node HorseSwims() => View(new(Place.Beach, Mood.Evening), 1.6f, 0, 200,
        AsOne(
            Friend(horse, 0, Pose.Laugh, 1.2f, -520),
            Friend("pip", 10, Pose.Cheer, .42f, 250).Feels(Feeling.Laughs),
            Pic("🛟", 0, -240, 680).Floating()).Bobs(0, 40, .3f, .5f).Bobs(0, 40, 1.4f, .5f),
        Stretched("scenery/sea", 0, -430, 2100, 420),
        Near("swell", 0, -280, 2300));

    static Node AllMelted() => View(new(Place.Beach, Mood.Evening), 1.8f, -400, 100,
        Friend("fox", -230, Pose.Shrug, 1.7f, -640).Feels(Feeling.Sad).Looks(8, 8),
        Pool(420, -290, 760, cream),
        Pic("🍦", 400, -170, 230).Floating(),
        Friend("🐜", 660, Pose.Cheer, .7f, -330));

    static Node JuiceForAll() => View(new(Place.Beach, Mood.Night), 1.4f, 0, 40,
        Pic("soft light", 0, -150, 1500).Floating(),
        Friend(horse, 560, Pose.Hold, .95f, -360, "🧃"),
        Friend("fox", -560, Pose.Drink, 1.15f, -420, "🧃").FacingRight(),
        Friend("pip", -220, Pose.Drink, .95f, -380, "🧃"),
        Pic("campfire", 130, -270, 330).Floating());

    // Striped cloth between poles in the sand.
    static Node Windbreak() => Group("windbreak", 0, 225, 0, 0,
    [
        .. SideBySide(5, 335).Select((x, i) => Flat("cloth", x, 0, 337, 370, i % 2 == 0 ? "#FFF3D6" : "#FFD0A8", 0)),
        .. SideBySide(6, 335).Select(x => Flat("pole", x, -24, 26, 450, "#A8693C", 13)),
    ]);

    // All is bought, and the letters hang in the sky. Each of them comes down to its thing, and with each answer there is one more pennant.
    public Node V8()
    {
        var part = new CardQuizPart();
        Vector2[] festoon = [.. SideBySide(10, 128).Select(x => new Vector2(x - 70, 395 + x * x / 5000))];
        return WithCounter(part.LooksFor(Place.Market,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(q => Landscape(new(Place.Market, q < 5 ? Mood.Evening : Mood.Night), 1.25f, 0, 60))),
                Cord("#FFF3D6", 7, [new(-960, 560), .. festoon.Select(at => at + new Vector2(0, 34)), new(960, 560)]),
                .. festoon.Select((at, i) => Group($"pennant {i}", at.X, at.Y + 34, 0, 0, Cut("M -50 0 H 50 L 0 110 Z", 10, Strong[i % 5])).With(answer: i + 1)),
                Table(130, Ground, 720, 200),
            ],
            [
                Spot("fish", -540, -220, 330, 330,
                    AsOne(Pic("🐟", -540, -150, 270).Floating(), Pic("🛁", -540, -260, 420)),
                    Pic("🐟", -540, -150, 270).Bobs(0, 270, .1f, .35f).Sounds("fx:splash", .7f).Floating(),
                    Pic("💦", -540, -60, 230).Comes(.1f).Leaves(1.1f),
                    Pic("🛁", -540, -260, 420)),
                Spot("grapes", -130, -35, 210, 230, Pic("🍇", -130, -35, 240).Floating(),
                    Friend("mouse", -130, Pose.Cheer, .62f, -150).Feels(Feeling.Yummy).Moves(-130, -40, .1f, .3f).Moves(-130, -150, 1.5f, .3f).Leaves(1.8f),
                    Pic("🍇", -130, -35, 240).Wobbles(12, .4f).Floating()),
                Spot("ice cream", 130, -25, 210, 260, Pic("🍦", 130, -25, 260).Floating(),
                    Pool(130, -140, 230, cream).Comes(.8f), Pic("🍦", 130, -25, 260).Grows(.7f, .4f, .5f).Moves(130, -65, .4f, .5f).Floating()),
                Spot("juice", 385, -40, 210, 230, Pic("🧃", 385, -40, 230).Floating(), Pic("🧃", 385, -40, 230).Wobbles(16, .1f).Wobbles(16, .8f).Floating()),
                Spot("horse", 760, -130, 380, 480, Pic(horse, 760, -130, 500), Pic(horse, 760, -130, 500).Bobs(0, 90, .1f, .25f).Bobs(0, 90, .7f, .25f)),
                ComesDown("J", -760, 130, 385, -240),
                ComesDown("H", -440, 210, 760, 190),
                ComesDown("F", -120, 190, -540, 60),
                ComesDown("I", 210, 200, 130, -240),
                ComesDown("G", 520, 190, -130, -240),
            ],
            ("It's wet, and it swims.", "fish"),
            ("They are purple. Yum!", "grapes"),
            ("Who can Fox ride?", "horse"),
            ("It's cold. Eat it quickly!", "ice cream"),
            ("Drink it! It isn't milk.", "juice"),
            ("f, f, fish! Find the letter.", "F"),
            ("What letter is it? It's a G.", "G"),
            ("h, h, horse! Where is my letter?", "H"),
            ("I like this letter. It's an I!", "I"),
            ("The last one is for juice.", "J")), part, SailsAway()).Ends("fox", "The wind is good. Goodbye!");
    }

    // Hangs on a balloon, lets go, and lands where it belongs.
    static Node ComesDown(string letter, float x, float y, float toX, float toY)
    {
        Node Hanging() => Pic("🎈", x, y + 175, 150).Floating();
        return Spot(letter, x, y + 20, 220, 320,
            AsOne(Hanging(), Pic($"clay letter/{letter}/hangs", x, y, 290).Floating()),
            Hanging().Moves(x + 60, 800, .1f, 1.2f),
            Pic($"clay letter/{letter}/cheers/glad", x, y, 290).Moves(toX, toY, .2f, .8f).Sounds("fx:bounce", .9f).Floating());
    }

    static Node SailsAway() => View(new(Place.Sea, Mood.Night), 1.2f, 0, 40,
        new Confetti(),
        Pic("🌕", 560, 330, 230).Floating(),
        Stretched("scenery/sea", 0, -420, 1960, 300),
        Grown(Grows.Ship, "fox", -60, -430, 2),
        Clay("F/cheers/glad", -560, -330, 400),
        Clay("G/cheers/glad", 480, -330, 400),
        Clay("H/cheers/glad", -820, -250, 330),
        Clay("I/cheers/glad", 230, -290, 330),
        Clay("J/cheers/glad", 800, -250, 330),
        Near("swell", 0, -500, 2300));
}
