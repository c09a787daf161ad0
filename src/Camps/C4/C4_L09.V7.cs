/*
 * Builds V7, a quiz of six pages on which Fox describes a moment of the morning and the fitting
 * thing has to be found. Each page is a room with Spots, and a right Spot carries the little scene
 * that takes Fox's place when it is found. V7 lists the questions as plain tuples, turns them into
 * QuestionPages, lets AskOnPages build the scene, and last gives each card of the part its words
 * from whatItSays. C4_L09_V7 needs those words after a wrong choice, to tell them and then ask
 * again. The alarm clock picture is painted beforehand, when the module loads.
 */
namespace Kestova.Camps;

// What do you do now? From the bed to the school, a room and a joke for each.
public sealed partial class C4_L09
{
    /// <summary>With two bells, at seven o'clock.</summary>
    const string Alarm = "alarm clock at seven";

    /// <summary>
    /// The runtime calls this before other code of the module uses its types, so the name in Alarm
    /// is known when the first Pic asks for it. A module initializer has to be static, without
    /// parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheAlarm() => Sprite.Paint(Alarm, 512, canvas =>
    {
        Drawn.Put(canvas, "⏰", 0, 0, 512);
        // Painted second, so that the dial showing seven lies over the face of the clock already
        // there. Its middle is at 256 across, half of the 512 canvas, but at 282 the other way, 26
        // off the centre.
        Drawn.PutAround(canvas, "clock 7:00", 256, 282, 330);
    });

    /// <summary>
    /// V7 looks up each card here with First, which throws when a name is missing. So each name
    /// used for a Spot, a Photo, an Other or in Others needs a row, also the wrong places such as
    /// "beach".
    /// </summary>
    static readonly (string Name, string Line)[] whatItSays =
    [
        ("get up", "Get up!"), ("get dressed", "Get dressed!"), ("make the bed", "Make your bed!"),
        ("put on my shoes", "Put on your shoes!"), ("pack my bag", "Pack your bag!"), ("go to school", "Go to school!"),
        ("bedroom", "This is a bedroom."), ("bathroom", "This is a bathroom."), ("beach", "This is a beach."),
    ];

    public Node V7()
    {
        // A photo is a picture of a place on a white frame, put together with AsOne so that it
        // acts as one thing. The Spot around it is 520 by 320, so neighbours, 570 apart across and
        // 370 apart in height, don't overlap.
        static Node Photo(string name, Sprite place, float x, float y) => Spot(name, x, y, 520, 320, AsOne(Box(x, y, 476, 330, 24, Color.White), Pic(place, x, y, 500).Floating())).Stays();

        // Fox asks, and Pip comes and does it when it is found.
        static Node Fox(Pose pose, float size = 1.4f) => Friend("fox", -640, pose, size, -440).FacingRight();
        // Made before the list because each Fox is needed twice: in the View, where he asks, and
        // in Instead.of, which names the one to be replaced. Both must be the same node. A second
        // call of Fox in Instead would name somebody who isn't on the page.
        Node asleep = Fox(Pose.Shrug), tired = Fox(Pose.Ask, 1.5f), looks = Fox(Pose.Think), cold = Fox(Pose.Explain, 1.5f), points = Fox(Pose.Ask), ready = Fox(Pose.Beckon);
        (string Line, string Answer, Node Where, Node[] Spots, string Others)[] asked =
        [
            ("Ring, ring! It's seven o'clock. What do you do?", "get up", View(Place.Bedroom, 1.3f, 100, 40, asleep),
            [
                Spot("get up", 360, -60, 560, 620,
                    Pic(Alarm, 360, -60, 640).Wobbles(8, .1f).Wobbles(8, .7f),
                    new Instead { of = asleep },
                    Bed(-440, -640, 1.25f, InPyjamas(Friend("pip", 0, Pose.WakeUp, 1.35f))),
                    Pic("pillow", -440, 200, 420).Moves(360, 120, .05f, .35f).Turns(200, .05f, .35f),
                    Pic(Alarm, 360, -60, 640).Bobs(0, 40, .4f), Pic("💫", 400, 330, 260).Comes(.7f)),
                Other("put on my shoes", "👟", 830, -290, 230),
            ], "make the bed, get dressed"),
            ("You are still in your pyjamas! What do you do now?", "get dressed", View(Place.Bedroom, 1.7f, 260, 120, tired),
            [
                Spot("get dressed", 260, 60, 560, 640,
                    Pic(redShirt, 260, 60, 640).Floating(),
                    new Instead { of = tired },
                    InRed(Friend("pip", -520, Pose.Dance, 1.6f, -480), Clothes.Barefoot),
                    Cord("#FFF3D6", 10, new(-1000, 390), new(260, 330), new(1000, 400)),
                    Pic("pyjamas", -520, 60, 420).Floating().Moves(260, -230, .05f, .5f)),
                Other("get up", Alarm, 780, -230, 300),
            ], "make the bed, pack my bag"),
            ("Your blanket is on the floor. What do you do?", "make the bed", View(Place.Room, 1.4f, -200, 60, looks).Bare(),
            [
                Spot("make the bed", 300, -130, 800, 640,
                    Bed(300, -640, 1.2f, hangs: -28),
                    new Instead { of = looks },
                    Bed(300, -640, 1.2f), InRed(Friend("pip", 300, Pose.SitOnTheGround, 1.15f, -330), Clothes.Barefoot).Feels(Feeling.Laughs).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Pic("🧸", -560, -200, 400)),
                Other("put on my shoes", "👟", -170, -290, 230),
            ], "pack my bag, get up"),
            ("Your feet are cold, and you want to go out!", "put on my shoes", View(Place.Room, Mood.Snow, 1.4f, 0, 60, cold).Bare(),
            [
                Spot("put on my shoes", 330, -150, 800, 460,
                    Pic("👟", 330, -150, 700),
                    new Instead { of = cold },
                    // They are for somebody larger.
                    InRed(Friend("pip", 230, Pose.Cheer, 1.15f, -170), Clothes.Barefoot).Feels(Feeling.Laughs), Pic("👟", 330, -180, 760).Wobbles(5, .2f).Wobbles(5, .9f), Pic("💛", 560, 300, 190).Comes(.4f)),
                Other("pack my bag", "🎒", -130, -250, 280),
            ], "get dressed, get up"),
            ("Your book is still on the shelf! What do you do?", "pack my bag", View(Place.LivingRoom, 1.4f, -200, 60, points),
            [
                Spot("pack my bag", 330, -70, 560, 660,
                    Pic("🎒", 330, -90, 680),
                    new Instead { of = points },
                    InRed(Friend("pip", -560, Pose.Mouth, 1.45f, -440), Clothes.Shoes).FacingRight().Feels(Feeling.Surprised), Plank(-250, 210, 420, 36),
                    Friend("🐈", 330, Pose.Cheer, 1, 90).Floating().Comes(.5f), Pic("📕", -250, 320, 230).Moves(330, 420, .05f, .3f).Moves(330, 60, .35f, .2f).Leaves(.55f), Pic("🎒", 330, -90, 680)),
                Other("get dressed", redShirt, 830, -230, 280),
            ], "put on my shoes, make the bed"),
            ("Your books are in your bag! Where do you go now?", "go to school", View(Place.Room, 1.3f, 200, 40, ready).Bare(),
            [
                Photo("beach", "place Beach", 20, 230), Photo("go to school", "place SchoolYard", 590, 230), Photo("bathroom", "place Bathroom", 20, -140), Photo("bedroom", "place Bedroom", 590, -140),
            ], ""),
        ];

        // What belongs to each.
        static Node Thing(string name) => Other(name, name switch { "get up" => Alarm, "get dressed" => redShirt, "make the bed" => "pillow", "put on my shoes" => "👟", _ => "🎒" }, 0);
        var part = new C4_L09_V7();
        // The page gets its Spots first, and Or adds the Things named in Others. On the first five
        // pages that makes two Spots and two Things, so four names to choose from.
        // RemoveEmptyEntries keeps an entry without names from giving one empty name, which Thing
        // would draw as a bag, since its last case takes whatever is left.
        QuestionPage[] pages = [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Where.With(a.Spots)).Or([.. a.Others.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(Thing)]))];
        // Belongs to the last page only: after "go to school" is found, this view of the
        // schoolyard follows.
        pages[^1].Then(View(Place.SchoolYard, 1.3f, 0, 40, Friend("fox", 480, Pose.Wave, 1.3f, -440), Friend("🐈", 60, Pose.Run, 1, -440), Carrier(Pic("🎒", -130, 250, 260), -560, 1.4f, -440)));
        var scene = By(part, () => AskOnPages(Place.Bedroom, "pip", pages));
        // Has to come after By, since the part is given no cards before it. C4_L09_V7 shows the
        // sign, waits 1, tells these words, counts the mistake and asks again, and it stops on the
        // way if the round has changed. A card without _wrongaudio gets the sign and counts as a
        // mistake, but the question isn't repeated.
        foreach (var card in part.cards)
        {
            var line = whatItSays.First(s => s.Name == card._identifier).Line;
            (card._wrongdescription, card._wrongaudio) = (line, Spoken(line));
        }
        return scene;
    }
}
