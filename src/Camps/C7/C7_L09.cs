using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox hurries to the school bus, and a bird has time to build a nest on his head: it's Sunday.</summary>
public sealed partial class C7_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hurry up!", "🏃");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Station,
        Place.Airport,
        Place.SchoolYard,
        Place.Street,
        Place.Airport,
        Place.SchoolYard,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "snail", "dad", "pip", "fox"];

    public override Word[] Words =>
    [
        new("leave", Leave, "The train to the mountains leaves at nine.", "Wave your hand! Grandpa's train is leaving."),
        new("arrive", Arrive, "After two hours we arrive at Grandma's house.", "At last! Here we are. What do we do?"),
        new("hurry", Hurry, "Mei hurries because the soup is hot and she is hungry.", "You have one minute, and the door is far away!"),
        new("on time", OnTime, "The bus comes at eight, and Snail is there at eight.", "Not early and not late: what is she?"),
        new("miss the bus", Misses, "Rabbit talks and talks, and then she misses the bus.", "The stop is empty, and the bus is at the corner."),
    ];

    public override Phrase[] Phrases => ["Hurry up! You're late.", ("The bus leaves at half past seven.", "🚌")];

    public override Phrase[] Tale => ["Fox runs to the bus stop with one shoe and no bag.", "He waits and waits.",  ("It's Sunday!", "hurry")];

    const string Hurry = "fox with toast", OnTime = "snail meets the bus", Misses = "rabbit runs after the bus";
    const string Leave = "train goes out", Arrive = "at grandma's door";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Hurry, 600, () => Framed(Place.Bedroom,
            Pic("💨", 190, -150, 190),
            Friend("fox", -10, Pose.Run, .82f, -250, "toast").Wears(Clothes.OneShoe)));
        Sprite.Paint(OnTime, 600, () => Framed(Place.Street,
            Pic("🚌", 70, 10, 420),
            Pic("clock 8:00", -150, 170, 210),
            Friend("snail", -120, size: .8f, y: -255)));
        Sprite.Paint(Misses, 600, () => Framed(Place.Street,
            Pic("🚌", -160, 110, 230),
            Pic("💨", -10, 70, 130),
            Friend("rabbit", 110, Pose.Run, .95f, -260).Feels(Feeling.Worried)));
        Sprite.Paint(Leave, 600, () => Framed(Place.Station,
            Pic("🚂", -60, 0, 430),
            Friend("grandpa", 160, Pose.Wave, .72f, -260)));
        Sprite.Paint(Arrive, 600, () => Framed(Place.Garden,
            Flat("house", -120, 0, 400, 640, "#F6D2A8", 0),
            Flat("door", -130, -40, 290, 500, "#8A5A3C", 24),
            Flat("light", -130, -50, 240, 450, "#FFE58A", 16),
            Friend("grandma", -130, Pose.Cheer, .8f, -260),
            Friend("mei", 140, Pose.Wave, .85f, -270).Feels(Feeling.Happy)));
        Sprite.Paint("call-from-bed", 512, () => Group("", 0, 0, 620, 620,
            Flat("frame", 0, 0, 610, 610, Color.White, 90),
            Group("bedroom", 0, 0, 560, 560,
                new Mask { Radius = 70 },
                Flat("wall", 0, 0, 560, 560, "#CFC6F2", 0),
                Flat("pillow", -130, -20, 270, 200, "#FFFFFF", 60),
                Flat("pillow", 150, -20, 250, 200, "#FFFFFF", 60),
                Friend("mum", -120, Pose.Phone, .9f, -330).Feels(Feeling.Happy),
                Friend("jun", 150, Pose.Stand, .8f, -310).Feels(Feeling.Tired),
                Duvet(0, -200, 590, 280, "#FF9DB5"))));
    }

    /// <summary>A picture with a place of its own.</summary>
    static Node Framed(Place place, params IEnumerable<IPiece?> with) => Group("", 0, 0, 620, 620,
        Flat("frame", 0, 0, 610, 610, Color.White, 90),
        Group("view", 0, 0, 560, 560, [new Mask { Radius = 70 }, Landscape(new(place), .75f, 0, 60), .. with]));

    // Each of them needs its word, and then it happens.
    public Node V3()
    {
        static Node Rocket(float x, float size) => Pic("🚀", x, Ground + size * .5f, size).Floating().Turned(45);
        static Node Slow(float up, float seconds) => AsOne(Rocket(-180, 460), Friend("snail", -180, size: .7f, y: 40).Floating().Meant()).Moves(0, up, .1f, seconds);
        static Node Bench(float x, params IEnumerable<IPiece?> with) => AsOne(Plank(x, -250, 660, 46), Plank(x - 260, -310, 40, 110), Plank(x + 260, -310, 40, 110), Friend("bear", x, Pose.Sleep, 1.05f, -230).Meant(), AsOne(with));
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            new("Three, two, one, zero! Bye-bye! Now the rockets …", "leave", "arrive, on time", "They leave! Snail's rocket is a little slower.", new(Place.Hills), done => done
                ? [Rocket(-660, 460).Moves(-660, 260, .1f, 4), Slow(60, 2), Rocket(440, 460).Moves(440, 260, .1f, 4), Pic("💨", -660, -220, 300).Floating(), Pic("💨", 440, -220, 300).Floating()]
                : [Rocket(-660, 460), Slow(0, 0), Rocket(300, 460)]),
            new("Three days in the rocket, and here is the moon! At last they …", "arrive", "leave, miss the bus", "They arrive, and Snail is there already!", new(Place.Space), done => done
                ? [Rocket(-660, 560), Friend("mouse", -340, Pose.Shrug, 1.1f).Feels(Feeling.Surprised), Friend("pip", 20, Pose.Head, 1.1f).Feels(Feeling.Surprised), Friend("snail", 500, size: 1.4f), Pic("🫖", 800, -240, 230)]
                : [AsOne(Pic("🚀", 0, 0, 620).Floating().Turned(45), Pic("🐭", 0, 135, 120).Floating()).At(-120, 60).Moves(-120, 0, .1f, 4)]),
            new("Smoke! The pan is too hot, and Dad is far away. He must …", "hurry", "arrive, on time", "Hurry, Dad! Oh. The pancake is on your head.", new(Place.Kitchen), done => done
                ? [Friend("dad", -120, Pose.Run, .95f).FacingRight().Feels(Feeling.Surprised).OnFace(Pic("pancake", 0, 0, 0), -.52f, 1.02f), Pic("💨", -600, -150, 340).Floating()]
                : [Friend("dad", -620, Pose.Run, 1.05f).FacingRight().Feels(Feeling.Scared), Table(200, 560), Pic("frying-pan", 200, -90, 430), Pic("smoke", 150, 150, 340).Floating().Bobs(0, 40, .3f)]),
            new("The film begins at six, and Panda is there at six. He's …", "on time", "miss the bus, leave", "He's on time, and so is his popcorn.", new(Place.Street), done => done
                ? [Friend("panda", -300, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Happy), Pic("🍿", 260, -40, 640), Clock(6, 0, 720, 180, 360)]
                : [Pic("cinema", 200, -40, 620), Friend("panda", -600, Pose.Cheer, 1.1f), Clock(6, 0, -220, 160, 360)]),
            new("Wake up, Bear! The bus is here. Don't …", "miss the bus", "on time, arrive", "Oh no! He missed it, and he's still asleep.", new(Place.Street), done => done
                ? [Pic("🚌", -520, 80, 700).Moves(-780, 80, .1f, 2), Pic("💨", -330, -130, 260).Floating(), Bench(300, Friend("pip", 370, Pose.Sleep, .5f, 40).Meant()), Pic("💤", 0, 180, 220).Floating().Comes(.8f)]
                : [Pic("🚌", -520, 80, 700), Bench(80)]));
    }
}
