/*
 * Builds a quiz of ten yes-or-no questions, each with a holiday page of its own. V6 makes the two
 * buttons and stacks the pages, with all but the first hidden. Each page comes from Holiday, which
 * puts the picture for the question and the one for the answer between what lies behind and what
 * stands before. The second holds an Instead for the first, so only the part that changes has to
 * be drawn twice.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The five are on holiday, and with every answer something happens to one of them.
public sealed partial class C1_L12
{
    public Node V6()
    {
        var part = new C1_L12_V6 { clipYes = Spoken("Yes!"), clipNo = Spoken("No!") };
        Tell(part,
            "Is the cow pink?", "Is the cat black?", "Is the dog brown?", "Is the horse grey?", "Is the pig pink?", "Is the cow brown?",
            "Is the cat white?", "Is the horse black?", "Is the dog white?", "Can you see a grey horse? It's eating!");
        // It can't be static because it ties the button to this part. The number handed on is 0
        // for Yes and 1 for No, the same as the button's index in itemsList.
        Node Answer(string name, Sprite sign, Color colour, float x, int number) => Group(name, x, 270, 400, 190,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 70, Lip = 14, Shadow = 10 },
            Group("face", 0, 8, 380, 170,
                Pic(sign, -100, 0, 120),
                Text(name, 92, 60, 0, 220, 150, Color.White, weight: 800)), RightMark(400, 190)).Calls(part.ClickYesNoBtn, number);
        part.itemsList = [Answer("Yes", "👍", Color.Green, -700, 0), Answer("No", "👎", Color.Red, 700, 1)];
        // Page n shows the animal that line n asks about, so both lists have to change together.
        // The eighth line asks whether the horse is black, and the eighth page is the castle with
        // the horse in it.
        part.pages =
        [
            UnderAParasol(), InABoat(), AmongFish(), InACar(), InTheMud(),
            InATent(), OnTheTable(), InACastle(), OnTheMoon(), AtAPicnic(),
        ];
        // The pages all lie on the same spot, so just one may be visible at the start.
        foreach (var page in part.pages.Skip(1)) page.Hide();
        // The buttons follow the pages, or a page would cover them.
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

    /// <summary>
    /// The cow keeps its position and size in both pictures, so only its face changes and the ice
    /// cream lands upside down on its head.
    /// </summary>
    static Node UnderAParasol() => Holiday(new(Place.Beach),
        [Pic("⛱️", 170, 70, 760).Floating()],
        AsOne(Pic("brown cow sits", -60, 10, 860), Pic("🍦", -390, -190, 230).Turned(-20).Floating()),
        AsOne(Pic("brown cow laughs", -60, 10, 860), Pic("🍦", -60, 290, 230).Turned(180).Floating()),
        Friend("🦀", -690, Pose.Wave, 1, -430));

    /// <summary>
    /// The boat is split so that the cat sits inside it. Back and front need the same position and
    /// size, or the two halves no longer fit.
    /// </summary>
    static Node InABoat() => Holiday(new(Place.Sea),
        [Stretched("scenery/sea", 0, -330, 1960, 560), Pic("scenery/rowing boat", 0, -170, 1050).Floating()],
        Pic("black cat sits", 0, 150, 820).Floating(),
        AsOne(Pic("black cat gasps", 0, 150, 820).Floating(), Pic("🐟", 0, 420, 260).Floating()),
        Pic("scenery/rowing boat front", 0, -170, 1050).Floating(),
        Stretched("scenery/swell", -330, -390, 1400, 190),
        Stretched("scenery/swell", 560, -410, 1300, 190));

    static Node AmongFish() => Holiday(new(Place.UnderSea),
        [Friend("🐠", 620, Pose.Stand, .9f, -150)],
        Pic("white dog jumps", 0, 30, 800).Floating(),
        AsOne(Pic("white dog laughs", 0, 30, 800).Floating(), Pic("🐙", 10, 290, 300).Floating()),
        Pic("🫧", -420, 20, 260).Floating());

    /// <summary>
    /// Here the car can't be shared as the boat is, because it drives on with the answer. Car,
    /// horse and car front all move by -110 together.
    /// </summary>
    static Node InACar() => Holiday(new(Place.Street),
        [],
        AsOne(Pic("scenery/car", 0, -170, 1150), Pic("gray horse sits", 60, 150, 840).Floating(), Pic("scenery/car front", 0, -170, 1150)),
        AsOne(Pic("scenery/car", -110, -170, 1150), Pic("gray horse laughs", -50, 150, 840).Floating(), Pic("scenery/car front", -110, -170, 1150), Pic("💨", 640, -240, 300).Floating()));

    /// <summary>
    /// The wide mud lies behind the pig and the narrow one before it, so the pig sits in it. The
    /// four splashes fly at heights 40, -50, -140 and 40.
    /// </summary>
    static Node InTheMud() => Holiday(new(Place.Jungle),
        [Mud(0, -240, 1250, 260)],
        Pic("pig sits", 0, 10, 700).Floating(),
        AsOne([Pic("pig jumps", 0, 90, 760).Floating(), .. SideBySide(4, 230).Select((x, i) => Mud(x, 40 - i % 3 * 90, 80, 80))]),
        Mud(0, -310, 900, 120),
        Friend("🐾🐸", 690, Pose.Laugh, .9f, -390));

    static Node Mud(float x, float y, float width, float height) => Named("mud", Oval(x, y, width, height, "#9A6A45", "#6E4630"));

    /// <summary>
    /// The place's own tent is left out, since the orange one has to move: first it stands in front
    /// of the cow, then it sits small on its head.
    /// </summary>
    static Node InATent() => Holiday(new(Place.CampSite, Mood.Night) { Without = Furnishing.Tent },
        [],
        AsOne(Pic("brown cow stands", 60, 90, 850), Pic("scenery/orange tent", 130, -110, 860)),
        AsOne(Pic("brown cow laughs", 0, -20, 820), Pic("scenery/orange tent", 0, 300, 480).Floating()),
        Friend("🦉", -720, Pose.Laugh, .9f, -390));

    /// <summary>
    /// Without its furnishing the restaurant leaves room for the laid table, which lies behind the
    /// cat so that the cat is on top of it.
    /// </summary>
    static Node OnTheTable() => Holiday(new(Place.Restaurant) { Without = Furnishing.All },
        [Pic("scenery/laid table", 0, -260, 1150)],
        AsOne(Pic("black cat lies", 110, 90, 740).Floating(), Pic("🍝", -290, -110, 270).Floating()),
        AsOne(Pic("black cat laughs", 60, 90, 740).Floating(), Pic("🍝", 60, 330, 270).Turned(180).Floating()));

    /// <summary>
    /// Both horses have the same scale, height and crown, so nothing but the pose changes.
    /// </summary>
    static Node InACastle() => Holiday(new(Place.Castle),
        [],
        Friend("gray horse", 0, Pose.Stand, 1.05f, -380, wears: "king's crown"),
        Friend("gray horse", 0, Pose.Laugh, 1.05f, -380, wears: "king's crown"),
        Friend("🐁", -640, Pose.Bow, 1.3f, -390));

    static Node OnTheMoon() => Holiday(new(Place.Space),
        [],
        Pic("white dog sits", 0, 20, 940),
        AsOne(Pic("white dog laughs", 0, 60, 940).Turned(160).Floating(), Pic("🦴", -420, -60, 220).Floating()));

    /// <summary>
    /// The cake is only in the first picture, so it is gone with the answer. Pip is in both,
    /// because the face changes too.
    /// </summary>
    static Node AtAPicnic() => Holiday(new(Place.Meadow, Mood.Evening),
        [Oval(-260, -300, 900, 170, "#F2554F", "#C23447")],
        AsOne(Pic("gray horse eats", 170, 40, 900), Pic("🎂", -230, -220, 260).Floating(), Friend("pip", -640, Pose.Cheer, 1, -390).Feels(Feeling.Surprised)),
        AsOne(Pic("gray horse laughs", 170, 40, 900), Friend("pip", -640, Pose.Laugh, 1, -390)),
        Pic("scenery/wildflowers", 860, -390, 480).Floating());
}
