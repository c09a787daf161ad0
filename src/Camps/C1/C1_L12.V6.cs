/*
 * Builds a yes-or-no scene with ten holiday pages, each of which changes once its question is
 * answered. V6 gives the part its lines, two answer buttons and the pages; the first page starts
 * visible and the others hidden. Every page comes from Holiday, which takes what is seen while the
 * question stands and what replaces it afterwards. Lines and pages are matched by position alone,
 * so a new question needs its page at the same index.
 */
namespace Kestova.Camps;

// The five are on holiday, and with every answer something happens to one of them.
public sealed partial class C1_L12
{
    public Node V6()
    {
        var part = new C1_L12_V6 { clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        // Ten lines for ten pages, in the same order: the second asks about the cat and belongs to
        // InABoat, the last about the eating horse and belongs to AtAPicnic.
        Tell(part,
            "Is the cow pink?", "Is the cat black?", "Is the dog brown?", "Is the horse grey?", "Is the pig pink?", "Is the cow brown?",
            "Is the cat white?", "Is the horse black?", "Is the dog white?", "Can you see a grey horse? It's eating!");
        // The number goes to ClickYesNoBtn and equals the button's index in itemsList: 0 is Yes, 1
        // is No. The function captures part, so part has to exist before it is called.
        Node Answer(string name, Sprite sign, Color colour, float x, int number) => Group(name, x, 270, 400, 190,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 70, Lip = 14, Shadow = 10 },
            Group("face", 0, 8, 380, 170,
                Pic(sign, -100, 0, 120),
                Text(name, 92, 60, 0, 220, 150, Color.White, weight: 800)), RightMark(400, 190)).Calls(part.ClickYesNoBtn, number);
        part.itemsList = [Answer("Yes", "👍", Color.Green, -700, 0), Answer("No", "👎", Color.Red, 700, 1)];
        part.pages =
        [
            UnderAParasol(), InABoat(), AmongFish(), InACar(), InTheMud(),
            InATent(), OnTheTable(), InACastle(), OnTheMoon(), AtAPicnic(),
        ];
        foreach (var page in part.pages.Skip(1)) page.Hide();
        // Drawing order matters here: the buttons lie over whichever page is shown, and the wrong
        // sign, assigned while the list is built, lies over everything.
        return Scene(part, [.. part.pages, .. part.itemsList, part.wrongSign = WrongSign(150)]);
    }

    /// <param name="asked">Gives way to what happens with the answer.</param>
    /// <param name="before">Stands nearer than both.</param>
    static Node Holiday(Backdrop place, IEnumerable<Node> behind, Node asked, Node answered, params IEnumerable<Node> before) => Page(place,
    [
        .. behind,
        asked,
        Later("answered", answered.With(new Instead { of = asked })),
        .. before,
    ]);

    // The wave takes her along.
    static Node UnderAParasol() => Holiday(new(Place.Beach),
        [],
        AsOne(Pic("⛱️", 170, 70, 760).Floating(), Pic("brown cow sits", -60, 10, 860)),
        AsOne(Pic("🌊", -40, -130, 1150), Pill("surfboard", 70, 20, 760, 70, "#FFC93C").Turned(-9), Pic("brown cow laughs", 60, 265, 620)).Moves(-60, 30, .1f, .8f),
        Friend("🦀", -690, Pose.Wave, 1, -430));

    // Whoever catches whom: the fish is the larger one.
    static Node InABoat() => Holiday(new(Place.Sea),
        [Stretched("scenery/sea", 0, -330, 1960, 560)],
        AsOne(Pic("scenery/rowing boat", 0, -170, 1050).Floating(), Pic("black cat sits", 0, 150, 820), Pic("scenery/rowing boat front", 0, -170, 1050).Floating()),
        AsOne(Pic("🐳", 60, -120, 1000), Pic("splash", -560, -200, 420).Floating(), Pic("splash", 620, -200, 420).Floating(), Pic("black cat laughs", -90, 260, 480)),
        Stretched("scenery/swell", -330, -390, 1400, 190),
        Stretched("scenery/swell", 560, -410, 1300, 190));

    /// <summary>
    /// The fish is behind the dog and the bubble in front of it, and both stay when the answer
    /// comes, since they belong to neither of the two states. The octopus is listed before the
    /// laughing dog, so the dog rides on top of it.
    /// </summary>
    static Node AmongFish() => Holiday(new(Place.UnderSea),
        [Friend("🐠", 620, Pose.Stand, .9f, -150)],
        Pic(Does("white dog", "jumps"), 0, 30, 800).Floating(),
        AsOne(Pic("🐙", 0, -170, 700), Pic(Does("white dog", "laughs"), 0, 250, 560)).Moves(-60, 40, .1f, .8f),
        Pic("🫧", -420, 20, 260));

    /// <summary>
    /// The horse is put between the car and the car's front, so that it sits inside. In the second
    /// state, car and horse are both 170 higher than before (-170 becomes 0, 150 becomes 320),
    /// which keeps the horse in its seat; the inner group is then moved and tilted as one. The puff
    /// of smoke is outside that group and stays level.
    /// </summary>
    static Node InACar() => Holiday(new(Place.Street),
        [],
        AsOne(Pic("scenery/car", 0, -170, 1150), Pic("gray horse sits", 60, 150, 840), Pic("scenery/car front", 0, -170, 1150)),
        AsOne(AsOne(Pic("scenery/car", 0, 0, 1150).Floating(), Pic("gray horse laughs", 60, 320, 840), Pic("scenery/car front", 0, 0, 1150).Floating()).At(-60, -120).Turned(-14), Pic("💨", 700, -240, 340)));

    /// <summary>
    /// One pool lies behind the pig and a smaller one in front, so it seems to sit in the mud. The
    /// six splats come after the upside-down pig in the list and so land on it; their heights
    /// repeat as 60, -30, -120.
    /// </summary>
    static Node InTheMud() => Holiday(new(Place.Jungle),
        [Mud(0, -240, 1250, 260)],
        Pic("pig sits", 0, 10, 700),
        AsOne([Pic("pig laughs", 0, -40, 700).Turned(180), .. SideBySide(6, 190).Select((x, i) => Paint("#7E5238", x, 60 - i % 3 * 90, 150, 120))]),
        Mud(0, -310, 900, 120),
        Friend("🐾🐸", 690, Pose.Laugh, .9f, -390));

    /// <summary>
    /// Both pools of a page come from here, so the one in front has the same colours as the one
    /// behind and they look like a single puddle.
    /// </summary>
    static Node Mud(float x, float y, float width, float height) => Named("mud", Oval(x, y, width, height, "#9A6A45", "#6E4630"));

    // Its ropes stay behind, too.
    [ModuleInitializer]
    internal static void PaintTheTent() => Sprite.Paint("tent without its grass", 512, canvas => Drawn.Within(canvas, "M 256 90 L 448 406 H 64 Z", () => Drawn.Put(canvas, "scenery/orange tent", 0, 0, 512)));

    // A tent with four legs and a tail goes home.
    static Node InATent() => Holiday(new(Place.CampSite, Mood.Night) { Without = Furnishing.Tent },
        [],
        AsOne(Pic("brown cow stands", 60, 90, 850), Pic("scenery/orange tent", 130, -110, 860)),
        AsOne(Pic("brown cow stands", 0, 0, 850).Floating(), Pic("tent without its grass", 150, 70, 720)).Moves(-60, 30, .1f, .5f),
        Friend("🦉", -720, Pose.Laugh, .9f, -390));

    // Somebody was in the spaghetti.
    static Node OnTheTable() => Holiday(new(Place.Restaurant) { Without = Furnishing.All },
        [Pic("scenery/laid table", 0, -260, 1150)],
        AsOne(Pic("black cat lies", 110, 90, 740), Pic("🍝", -290, -110, 270)),
        AsOne(Pic("black cat gasps", 190, 90, 740), Friend("mouse", -230, Pose.Cheer, .75f, -130), Pic("🍝", -230, -90, 400)));

    // Now the mouse is king.
    static Node InACastle() => Holiday(new(Place.Castle),
        [],
        AsOne(Friend("gray horse", 0, Pose.Stand, 1.05f, -380, wears: "king's crown"), Friend("🐁", -640, Pose.Bow, 1.3f, -390)),
        AsOne(Friend("gray horse", 0, Pose.Stand, 1.05f, -380), Friend("mouse", 140, Pose.Sit, .95f, -70, wears: "king's crown").Meant()));

    /// <summary>
    /// Turned applies to the dog's picture alone, so the bone beside it keeps its own angle. With
    /// no last argument, nothing stands in front of the dog.
    /// </summary>
    static Node OnTheMoon() => Holiday(new(Place.Space),
        [],
        Pic(Does("white dog", "sits"), 0, 20, 940),
        AsOne(Pic(Does("white dog", "laughs"), 0, 60, 940).Turned(160), Pic("🦴", -420, -60, 220)));

    // Pip saves the rest of the cake.
    static Node AtAPicnic() => Holiday(new(Place.Meadow, Mood.Evening),
        [Oval(-260, -300, 900, 170, "#F2554F", "#C23447")],
        AsOne(Pic("gray horse eats", 170, 40, 900), Pic("🎂", -230, -220, 260), Friend("pip", -640, Pose.Cheer, 1, -390).Feels(Feeling.Surprised)),
        AsOne(Pic("gray horse jumps", 330, 50, 800).Floating(), Friend("pip", -420, Pose.Carry, 1.15f, -390, "🎂").Feels(Feeling.Scared)),
        Pic("scenery/wildflowers", 860, -390, 480));
}
