/*
 * Builds the pictures and words of a lesson in which Duck borrows parts from other animals. Small
 * builders set an animal, or Duck with one borrowed thing, at a given place and size, and V3 and
 * V4 put them into views, one for each spoken line. The camel, the shark and the elephant all go
 * through Duck, while the crab is put together on its own. At the beach the order of the pieces
 * counts: a fin reaches below the water line, so Sea has to come after it to cover the rest.
 */
namespace Kestova.Camps;

/// <summary>After the party nothing is in its place. Duck likes it: with other animals' parts he is a camel, a shark and an elephant.</summary>
public sealed partial class C5_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Trunk, fin and feather", "🐘");

    /// <summary>
    /// Eight entries, as many as in Hosts. The third is the beach and the fourth the desert, where
    /// V3 and V4 are set, so a new order here has to be followed there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Party,
        Place.Party,
        Place.Beach,
        Place.Desert,
        Place.Hills,
        Place.Beach,
        Place.Farm,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "mei", "pip", "owl", "rabbit", "pip"];

    const string Feather = "🪶";

    /// <summary>
    /// Each sentence has its word in it, and the question after it keeps the word back, so that it
    /// can be guessed.
    /// </summary>
    public override Word[] Words =>
    [
        new("fin", "🦈 with fin", "The shark's fin sticks out of the water.", "A grey triangle is coming through the water! What is it?"),
        new("feather", Feather, "Soft feathers keep a bird warm.", "It's light, and it falls from a bird. What is it?"),
        new("beak", "🦆 with beak", "A bird has no teeth. It has a beak.", "It never needs a toothbrush! What is it?"),
        new("hump", Humps, "The camel has two humps, like two hills.", "It looks like a hill on a camel's back. What is it?"),
        new("claw", AnimalParts.Claw, "The crab is waving with its big claw.", "Snip, snap! What does the crab use?"),
    ];

    public override Phrase[] Phrases => ["The camel has two humps.", "What has a trunk?"];

    public override Phrase[] Tale => ["After the fancy-dress party nothing is in its place.", "The lion has a trunk, and Duck has two humps.", "He needs them. They are very good pillows."];

    const string Peacock = "peacock stands";

    /// <summary>
    /// Humps is the picture in Words as well as what Duck wears as a camel. Fin is on the shark and
    /// in Rises, so the fin in the water is the same one that Duck turns out to have.
    /// </summary>
    const string Humps = "hump of 🐫", Fin = "fin of 🦈";

    /// <summary>An animal as it is, or as it is left. Its feet stand on the near ground.</summary>
    static Node Stands(Sprite animal, float x, float size, float floor = -430) => Pic(animal, x, floor + size * .47f, size);

    /// <summary>Duck, with whatever isn't his. Things on him count from his middle, and he is 1 large.</summary>
    static Node Duck(float x, float y, float size, Sprite? has = null, float at = 0, float up = 0, float large = .5f, bool behind = false)
    {
        // The offsets are parts of his size, so the thing stays in place on a Duck of any size.
        // The shark of 900 at 60, 10 has its fin at 60 + .2 * 900 = 240 and 10 + .17 * 900 = 163,
        // and it is 414 large.
        var thing = has is null ? null : Pic(has, x + at * size, y + up * size, size * large).Floating();
        // What comes later is drawn over what comes before, so a thing behind him has to be first.
        // Without a thing, thing is null and Duck is alone.
        return behind ? AsOne(thing, Pic("🦆", x, y, size)) : AsOne(Pic("🦆", x, y, size), thing);
    }

    static Node AsACamel(float x, float size) => Duck(x, -430 + size * .46f, size, Humps, .2f, .1f, .52f, behind: true);

    /// <summary>
    /// It takes a height of its own and doesn't stand on -430, because the water hides where he
    /// ends.
    /// </summary>
    static Node AsAShark(float x, float y, float size) => Duck(x, y, size, Fin, .2f, .17f, .46f, behind: true);

    static Node AsAnElephant(float x, float size) => Duck(x, -430 + size * .46f, size, AnimalParts.Trunk, -.34f, -.12f, .5f);

    /// <summary>At the end of each wing there's a claw.</summary>
    static Node AsACrab(float x, float size)
    {
        // Friend wants a scale and not a size: 430 gives 1, and then the claws are 205 to each
        // side and 200 above the ground.
        var large = size / 430;
        // The picture is at 0, 0 in a group of its own, so the left claw is mirrored on the spot.
        // Side also turns the wobble round, and the two claws swing against each other.
        Node Claw(int side) => Group("claw", x + side * 205 * large, -430 + 200 * large, 0, 0,
            side > 0 ? Pic(AnimalParts.Claw, 0, 0, 240 * large).Floating() : Pic(AnimalParts.Claw, 0, 0, 240 * large).Floating().Mirrored()).Wobbles(9 * side, .2f).Wobbles(9 * side, 1);
        return AsOne(Claw(-1), Claw(1), Friend("🦆", x, Pose.Cheer, large, -430).AtIt());
    }

    /// <summary>The near water, in which everybody stands up to there.</summary>
    internal static Node Sea(float top)
    {
        // The flat water is 800 high with its middle at top - 400, so its upper edge is just at
        // top.
        var sea = AsOne(Stretched("scenery/sea", 0, top - 222, 2000, 420), Flat("waves", 0, top - 400, 1960, 800, "#5CC4F0", 0));
        // The water lies over the animals that stand in it, and it mustn't take the touches meant
        // for them.
        sea.Touchable = false;
        return sea;
    }

    /// <summary>A fin cuts through the water, and it foams.</summary>
    static Node Rises(float x, float size) =>
        AsOne(Pic(Fin, x, -250 + size * .3f, size).Floating().Turned(-8), AsOne(new[] { -.42f, -.2f, .04f, .28f, .46f }.Select((at, i) => Oval(x + at * size, -252 + i % 2 * 12, size * .3f, 60, "#FFFFFF", "#D9F1FF"))));

    /// <summary>
    /// The first view has no line. In the two views with Rises, Sea comes after the fin and covers
    /// its lower end, but Pip comes after Sea and stands before the water.
    /// </summary>
    public Node V3() => TalkInPictures(View(Place.Beach, Mood.Evening, 1.5f, 0, 50, Stands(Peacock, 300, 760), Duck(-450, -180, 560, Feather, .1f, .55f, .5f)),
        ("pip", "Look at the camel! What does it have on its back?", View(Place.Beach, Mood.Day, 1.5f, 0, 50, Friend("pip", -660, Pose.Point, 1.15f, -430).FacingRight(), Stands("🐫", 230, 960))),
        ("mei", "It has two humps.", View(Place.Beach, Mood.Day, 2, -200, 50, Pic("🐫", 130, -190, 1500),
            Friend("mei", -720, Pose.PointUp, 1.1f, -430).FacingRight(), Friend("mouse", 540, Pose.Cheer, .7f, 40).Meant().Feels(Feeling.Laughs))),
        ("pip", "And there is a fin in the water!", View(Place.Beach, Mood.Day, 1.6f, 100, 50, Rises(260, 470).Moves(-160, 0, .2f, 3), Sea(-260), Friend("pip", -700, Pose.Mouth, 1, -430).FacingRight().Feels(Feeling.Surprised))),
        ("mei", "A fin? Oh no! It's a shark!", View(Place.Beach, Mood.Day, 1.4f, 0, 50, Friend("mei", -430, Pose.Run, 1.3f, -330).Feels(Feeling.Scared),
            Friend("pip", 20, Pose.Run, 1.1f, -330).Feels(Feeling.Scared), Rises(640, 430).Moves(-160, 0, .2f, 3), Sea(-260))),
        ("pip", "No, it's Duck! I can see his yellow beak.", View(Place.Beach, Mood.Day, 1.8f, 200, 50, AsAShark(60, 10, 900), Sea(-250))),
        ("mei", "Ouch! And the crab has two claws.", View(Place.Beach, Mood.Day, 1.7f, -100, 50, Friend("mei", -450, Pose.Jump, 1.35f, -400).Feels(Feeling.Cries), Stands("🦀", 330, 660), Pic("⭐", -60, -190, 190).Comes(.3f))),
        ("pip", "Here is a feather. Who has lost it?", View(Place.Beach, Mood.Evening, 1.6f, 100, 50, Friend("pip", -460, Pose.Think, 1.4f, -430).FacingRight(), Pic(Feather, 330, -60, 700).Wobbles(6, .3f))));

    /// <summary>
    /// Duck is a group that starts at 0, 0, so what is done to it counts from there. Mirrored
    /// brings the Duck at 600 over to -600, face to face with the camel, and Moves shifts him: from
    /// 620, -230 by -290, 610 to 330, 380, and then to 25, 280 on the humps. The speakers are
    /// pictures, so Speaks says whose voice each of them has.
    /// </summary>
    public Node V4() => TalkInPictures(View(Place.Desert, Mood.Night, 1.1f, 0, 50, Pic("🌙", -640, 300, 230), Pic("caravan", 400, -70, 760), Stands(AnimalParts.Without("🐫"), -330, 560)),
            ("🦆", "What do you have on your back, Camel?", View(Place.Desert, Mood.Day, 1.4f, 0, 50, Duck(520, -190, 500), Stands("🐫", -260, 860))),
            ("🐫", "Two humps. And what is that on your face?", View(Place.Desert, Mood.Day, 1.7f, -200, 50, Pic("🐫", 330, -130, 1150), Duck(600, -200, 480).Mirrored())),
            ("🦆", "That's my beak. I say quack with it!", View(Place.Desert, Mood.Day, 2, 200, 50, Friend("🦆", 130, Pose.Sing, 2.6f, -430), Pic("🎵", -600, 200, 230).Comes(.4f))),
            ("🐫", "Can I say quack, too? Quaaack!", View(Place.Desert, Mood.Day, 1.5f, 100, 50, Stands("🐫", 130, 940).Wobbles(5, .2f),
                Pic("🐥", -740, -290, 260).Turned(180), Pic("🐤", -500, -310, 240).Turned(160), Pic("💨", -560, 200, 330).Comes(.2f))),
            ("🦆", "Very good! Now I want to sit on your humps.", View(Place.Desert, Mood.Day, 1.6f, -100, 50, Stands("🐫", -260, 900), Duck(620, -230, 380).Moves(-290, 610, .3f, .4f).Moves(-595, 510, .7f, .4f))),
            ("🐫", "Sit between them, Duck. Let's go!", View(Place.Desert, Mood.Evening, 1.8f, 0, 50, Pic("caravan", 0, -40, 1100))))
        .Speaks("🐫", with: "grandpa").Speaks("🦆", with: "mouse");
}
