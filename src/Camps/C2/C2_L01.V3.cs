/*
 * Builds a talk of eight lines about Fox, who has no coat with him in the snow, and paints the
 * wide coat in which it ends. V3 keeps each line beside its speaker and its picture, so talk and
 * pages have the same order, and adds one more picture for the end. A small method builds each
 * picture. They share Dusk and Dark for the backdrop and InOneCoat for three friends in one coat,
 * and later stages of the lesson use these too. The coat is painted at module load and then asked
 * for by its name.
 */
namespace Kestova.Camps;

// In the mountains it gets dark, somebody lives in Fox's boot, and Bear has two coats.
public sealed partial class C2_L01
{
    const string Shared = "coat for three";

    /// <summary>
    /// A module initializer runs before other code of the module, so the picture is known by its
    /// name when InOneCoat asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheCoat() => Sprite.Paint(Shared, 1024, canvas =>
    {
        Drawn.Fill(canvas, "M 160 300 C 70 330 40 560 20 790 Q 512 880 1004 790 C 984 560 954 330 864 300 Q 512 230 160 300 Z", "#FBE2C0", "#E2BF96");
        Drawn.Fill(canvas, "M 170 296 L 500 262 L 390 470 Z M 854 296 L 524 262 L 634 470 Z", "#EBCBA2", "#DDB78C");
        Drawn.Line(canvas, "M 512 330 V 836", "#A87B50", 8);
        Drawn.Line(canvas, "M 150 620 h 150 M 724 620 h 150", "#A87B50", 16);
        // Three strokes only .1 long but 40 wide make the buttons. They lie at x 560, which is 48
        // to the right of the seam at 512.
        Drawn.Line(canvas, "M 560 540 v .1 M 560 660 v .1 M 560 780 v .1", "#8A5A3C", 40);
    });

    public Node V3()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("pip", "Look, snow! Put on your boots, Fox!", InTheDoor()),
            ("fox", "My foot won't go in!", BootWobbles()),
            ("mouse", "This is my bed! Good night!", SomebodySleepsInIt()),
            ("fox", "Sorry, Mouse! Sleep in my scarf.", BedOnTheBench()),
            ("pip", "And where is your coat?", SnowOnFox()),
            ("fox", "Oh no! It's at home!", AtHome()),
            ("bear", "I have two coats. Here you are!", BearComes()),
            ("fox", "Thank you! It's a very big coat!", SixFeet()),
        ];
        // Speakers and pages both come from the talk array, so entry n of talks belongs to page n.
        // EndFrame follows the last of them and has no line of its own.
        return Scene(new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] }, [.. talk.Select(said => said.Page), Later("EndFrame", TheCoatGoesHome())]);
    }

    /// <summary>
    /// The first three pages are at dusk and later ones at night, so it gets dark during the talk.
    /// V8 goes the same way.
    /// </summary>
    static Backdrop Dusk(Place place) => new(place, Mood.Evening | Mood.Snow);

    static Backdrop Dark(Place place) => new(place, Mood.Night | Mood.Snow);

    static Node InTheDoor() => View(Dusk(Place.Station), 1.5f, -160, 60,
        Friend("fox", 330, Pose.Stand, 1.2f, -300).Wears(Clothes.Scarf | Clothes.Shoes).Feels(Feeling.Surprised).Looks(-6, -6),
        Drift(330, -350, 1000),
        Friend("pip", -560, Pose.Point, 1.75f, -640).Wears(Clothes.Scarf).Looks(8),
        Pic(Boots, 720, -200, 430).Floating());

    static Node BootWobbles() => View(Dusk(Place.Station), 2, -500, 60,
        Friend("fox", -90, Pose.Toes, 1.15f, -180).Wears(Clothes.Scarf).Feels(Feeling.Effort).Trembles(.2f).Trembles(1.2f),
        Pic(Boots, 0, -170, 700).Floating().Wobbles(6, .2f).Wobbles(6, 1.2f),
        Drift(0, -470, 1700));

    // One looks down into it.
    static Node SomebodySleepsInIt() => View(Dusk(Place.Station), 2.4f, 300, -100,
        Friend("fox", 640, Pose.Head, 1.9f, -760).Wears(Clothes.Scarf).Feels(Feeling.Surprised).Looks(-8, -4),
        Friend("mouse", -450, Pose.Stand, 1.9f, -330, wears: "nightcap").Feels(Feeling.Tired),
        Pic(Boots, -250, -520, 1150));

    static Node BedOnTheBench() => View(Dark(Place.Station), 1.6f, 100, 100,
        Pic("scenery/bench", -60, -210, 900),
        Friend("mouse", -60, Pose.Sleep, 1.3f, -130),
        Stroke("M -170 10 C -120 -70 20 -60 70 10 C 100 60 130 70 130 130", 74, "#FF4A5E", "#D9233F").At(-90, -60),
        InBoots(Friend("fox", 620, Pose.Laugh, 1.35f, -400)).Feels(Feeling.Laughs).Looks(-8, -3));

    // It has snowed on him.
    static Node SnowOnFox() => View(Dark(Place.Snow), 1.4f, -200, 60,
        InBoots(Friend("fox", 330, Pose.Shoulders, 1.3f, -360)).Feels(Feeling.Surprised).Trembles(.3f).Trembles(1.8f).OnFace(Pic("snowdrift", 0, 0, 0), -.4f, .9f),
        Drift(330, -370, 1000),
        Friend("pip", -610, Pose.Ask, 1.6f, -560).Wears(Clothes.Scarf | Clothes.Coat).Feels(Feeling.Worried).Looks(8, 2));

    // The cat is warm.
    static Node AtHome() => View(Place.LivingRoom, Mood.Night, 1.5f, 300, 60,
        Friend("🐈", 60, Pose.Sit, 1.5f, -100).Feels(Feeling.Happy),
        Pic(TheCoat, 60, -40, 760).Floating()).Bare();

    // The other one is as light as the coat for three.
    static Node BearComes() => View(Dark(Place.Station), 1.3f, 0, 60,
        InBoots(Friend("fox", -520, Pose.Shoulders, .95f, -340)).Feels(Feeling.Happy).Looks(8, 6),
        Friend("bear", 400, Pose.Wave, 1.45f, -430).Wears(Clothes.Coat).Feels(Feeling.Happy).Looks(-8, -5),
        Pic(Dyed(TheCoat, "#FFE3B8"), 60, 0, 540).Floating().Wobbles(4, .4f));

    static Node SixFeet() => View(Dark(Place.Hills), 1.2f, 0, 0,
        InOneCoat().At(-150, -340).Sized(.92f),
        Friend("bear", 700, Pose.Clap, 1.3f, -420).Wears(Clothes.Coat).Feels(Feeling.Happy).Looks(-8));

    // Far away it walks to the moon.
    static Node TheCoatGoesHome() => View(Dark(Place.Hills), 1.5f, 0, -60,
        Pic("🌕", 260, 210, 460),
        InOneCoat().At(-300, -330).Sized(.7f).Moves(200, -300, 0, 3).Wobbles(4, .2f).Wobbles(4, 1.2f));

    // Their feet are seen below it, and their heads above.
    static Node InOneCoat()
    {
        // Makes the whole row in one size. Fox gets a tenth more than the others: .75 gives him
        // .825.
        Node All(float size, float up) => AsOne(
            InBoots(Friend("fox", 0, Pose.Stand, size * 1.1f, up)).Feels(Feeling.Laughs),
            Friend("pip", -250, Pose.Stand, size, up).Feels(Feeling.Laughs),
            Friend("mouse", 250, Pose.Stand, size, up).Feels(Feeling.Happy));
        // The friends are put in twice, small with their feet low and larger but 160 higher. The
        // coat comes last to cover the place where the two rows meet; placed earlier, it would lie
        // behind them.
        return AsOne(All(.75f, 0), All(1.15f, 160), Stretched(Shared, 0, 270, 900, 640));
    }
}
