/*
 * Tells of a party where the animals wear each other's parts, and then shows them again as photos.
 * V1 is the story, told line by line with a view for each, and V2 is a wall of photos with a
 * caption and a second view for most of them. The helpers keep a disguise the same wherever it
 * appears: Winged and Lion dress an animal, AtTheParty adds the decoration, and Fan spreads
 * feathers. A part that somebody wears is missing from its owner, so both sides have to change
 * together.
 */
namespace Kestova.Camps;

// Who are they? Nobody at this party knows it himself.
public sealed partial class C5_L17
{
    /// <summary>
    /// The wings come first, so the elephant covers their roots, and he is the picture without a
    /// trunk, since Lion has it. All is measured from the size: Winged(250, 130, 720) puts wings
    /// 432 wide at 394, 346.
    /// </summary>
    static Node Winged(float x, float y, float size) => AsOne(Pic("🪽", x + size * .2f, y + size * .3f, size * .6f).Wobbles(18, .1f).Wobbles(18, 1), Pic(AnimalParts.Without("🐘"), x, y, size));

    /// <summary>
    /// He wears the trunk unless told otherwise. V1 passes false once, in the scene where the
    /// elephant is whole again; with the trunk still on him there would be two.
    /// </summary>
    static Node Lion(float x, float size, Pose pose = Pose.Stand, Feeling feels = Feeling.Surprised, bool hasTrunk = true)
    {
        var lion = Friend("🦁", x, pose, size, -430).Feels(feels);
        // The zeros are no real place or size. OnFace has to set both from the lion's face, so the
        // trunk follows him when his pose or size changes.
        return hasTrunk ? lion.OnFace(Pic(AnimalParts.Trunk, 0, 0, 0), .58f, .95f) : lion;
    }

    // Lamps, balloons and presents.
    static Node AtTheParty(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Party, Mood.Evening, zoom, x, 50,
    [
        .. with,
        Pic("🎈", -830, 250, 460).Bobs(0, 30, .4f),
        Pic("🎁", 840, -400, 330),
    ]);

    /// <summary>
    /// Six pages of two lines, each with speaker, text and view. Until Pip shouts, the owners are
    /// drawn without their parts; after it the elephant is whole, but the camel isn't, because Duck
    /// sleeps on the humps. When the elephant lands at x 250, the cakes fly away from him: even
    /// ones go 190 to the left, odd ones 190 to the right, so the one at -60 ends at -250, 300 and
    /// the one at 560 at 750, 260. Keep left and right alternating in that array. Speaks lends the
    /// animals the voices of the family.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "What a party! But look! Nothing is in its place!", View(Place.Party, Mood.Evening, 1.05f, 0, 50,
            Pic("feathers of 🦚", -430, -110, 460).Floating(), Pic("🦀", -430, -230, 360), Lion(10, 1.05f, Pose.Shrug), Stands(AnimalParts.Without("🐫"), 410, 520), Winged(480, 270, 360).Bobs(0, 40, .3f), AsACamel(790, 340),
            Friend("pip", -780, Pose.Mouth, 1.1f, -450).FacingRight().Feels(Feeling.Surprised))),
            ("fox", "Who is that?", AtTheParty(1.8f, 200, Friend("fox", -430, Pose.Think, 1.6f, -520).FacingRight().Feels(Feeling.Surprised), AsACamel(430, 760)))],
        [("🦁", "My nose is so long today! What's this?", AtTheParty(1.6f, -100, Lion(0, 1.5f, Pose.Shrug), Pic("🍰", 165, -120, 190).Bobs(0, 30, .4f), Friend("mouse", -620, Pose.Laugh, 1, -430))),
            ("pip", "Lion, you have a trunk!", AtTheParty(1.4f, 100, Friend("pip", -560, Pose.PointUp, 1.3f, -430).Feels(Feeling.Laughs), Lion(330, 1.4f)))],
        [("🐘", "And I have wings! Look, I can fly!", AtTheParty(1.4f, 0, Pic("🎂", -540, -190, 480), Winged(250, 130, 720).Moves(0, 60, .2f, 1.5f))),
            ("fox", "Careful, Elephant!", View(Place.Party, Mood.Evening, 1.6f, 200, 50, Winged(250, -60, 760), Pic("🎂", 250, -310, 330),
                AsOne(new[] { -60f, 560, 60, 460 }.Select((x, i) => Pic("🍰", x, -200, 190).Moves(x + (i % 2 == 0 ? -190 : 190), 300 - i * 40, .1f, .6f))), Friend("fox", -660, Pose.Eyes, 1.3f, -430)))],
        // Somebody steals away behind him.
        [("🐫", "Where are my two humps?", AtTheParty(1.3f, -200, Friend("rabbit", 250, Pose.Dance, .75f, -260), Friend("panda", -650, Pose.Dance, .75f, -260), Stands(AnimalParts.Without("🐫"), -190, 780).Turns(4, .2f, .4f).Turns(-4, .8f, .5f), AsACamel(-560, 430).Mirrored().Moves(60, 0, .3f, 2))),
            ("🦆", "I have them! Today I'm a camel.", AtTheParty(1.7f, 0, AsACamel(260, 820).Bobs(0, 30, .3f), Stands(AnimalParts.Without("🐫"), -560, 560)))],
        [("pip", "Stop! Give everything back, everybody, please!", AtTheParty(1.9f, 100, Friend("pip", 0, Pose.Shout, 1.7f, -440).Feels(Feeling.Angry))),
            ("🐘", "Ah! My trunk is back in its place. Thank you, Lion.", View(Place.Party, Mood.Evening, 1.4f, 0, 50, Stands("🐘", -300, 860), Lion(520, 1.35f, Pose.Clap, Feeling.Happy, false)))],
        [("🐫", "And my humps, Duck? Duck!", View(Place.Party, Mood.Night, 1.4f, 0, 50, Stands(AnimalParts.Without("🐫"), -230, 800), Pic(Feather, 500, -330, 230), Pic(Feather, 780, -350, 190))),
            ("🦆", "Shh! They're very good pillows.", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.6f, 0, 60,
                Box(0, -330, 1500, 330, 60, "#FFFFFF", "#C9D6EE"), Stretched(Humps, 0, -50, 1250, 470), Friend("🦆", 0, Pose.Sleep, 1.1f, 0).Floating().Meant(), Duvet(0, -360, 1560, 330, Color.Blue), Pic("💤", 480, 330, 230)))])
        .Speaks("🦁", with: "dad").Speaks("🐘", with: "bear").Speaks("🐫", with: "grandpa").Speaks("🦆", with: "mouse");

    /// <summary>Feathers on all sides of somebody.</summary>
    static Node Fan(float x, float y, float far) => AsOne(Enumerable.Range(0, 9).Select(i => (i - 4) * 24f).Select(turn =>
        Pic(Feather, x + MathF.Sin(turn * MathF.PI / 180) * far, y + MathF.Cos(turn * MathF.PI / 180) * far, 380).Turned(45 - turn)));

    /// <summary>
    /// A photo that is asked for has a view, its caption and the view that belongs to the caption;
    /// the last two are views alone. Fan sets nine feathers 24 degrees apart, from -96 to 96, and
    /// comes before Duck to stay behind him. Fan(70, -180, 260) has its middle feather at 70, 80.
    /// When Fox sneezes, six feathers fly to three heights in turn: the first to 130, 330, the
    /// second to 250, 100, the third to 370, -130, and the fourth is up at 330 again.
    /// </summary>
    public Node V2() => PhotoWall("fox", Place.Room, Words,
        (View(Place.Sea, Mood.Day, 1.5f, 0, 50, Rises(400, 500), Duck(-60, -60, 430).Moves(-380, -60, .2f, 2), Sea(-250)),
            "A shark! No, it's only Duck!", View(Place.Sea, Mood.Evening, 1.5f, 0, 50, AsAShark(0, -60, 860), Sea(-300))),
        (View(Place.Snow, Mood.Snow, 1.5f, 100, 50, Fan(70, -180, 260), Duck(0, -130, 640)),
            "Achoo! There was a feather in my nose.", View(Place.Snow, Mood.Evening, 1.5f, 100, 50,
                Friend("fox", -360, Pose.Sneeze, 1.4f, -440).FacingRight(), AsOne(Enumerable.Range(0, 6).Select(i => Pic(Feather, 0, 60, 330).Moves(130 + i * 120, 330 - i % 3 * 230, .2f + i * .06f, .9f).Turns(i * 50, .2f, 1))))),
        (View(Place.Bathroom, Mood.Day, 2, 0, 50, Friend("🦆", 170, Pose.Cheer, 2.2f, -440), Pic("🪥", -410, 20, 460).Floating().Wobbles(12, .3f)),
            "Crack! Its beak can open a nut.", View(Place.Garden, Mood.Day, 1.5f, 0, 50,
                Duck(200, -60, 860), Pic("walnut", -430, -230, 430), Pic("💥", -400, 30, 330).Comes(.4f))),
        (View(Place.Desert, Mood.Day, 1.6f, 0, 50, Stands("🐫", 60, 1020), Pic("🦆", 340, 330, 230)),
            "And who's this camel? It says quack!", View(Place.Desert, Mood.Evening, 1.5f, 0, 50, AsACamel(0, 900))),
        (View(Place.Beach, Mood.Day, 1.6f, 0, 50, Friend("🦀", 0, Pose.Cheer, 2.3f, -400)),
            "Snip, snap, quack! Now the duck has claws.", View(Place.Beach, Mood.Evening, 1.5f, 0, 50, AsACrab(-200, 760), Friend("fox", 600, Pose.Jump, 1.25f, -380).Feels(Feeling.Surprised), Pic("⭐", 300, 60, 190).Comes(.3f))),
        // Nobody asks for these two.
        View(Place.Jungle, Mood.Day, 1.5f, 0, 50, Stands("🐘", 0, 860), Pic("💦", -560, 230, 300)),
        View(Place.Forest, Mood.Day, 1.5f, 0, 50, Stands("🐒", 0, 820)));
}
