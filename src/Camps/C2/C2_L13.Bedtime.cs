using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody gets what they need, wherever Grandpa sleeps; and in the end it is quiet, but for one.
public sealed partial class C2_L13
{
    static Node At(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 60, with);

    static Node Sleeps(float x, float size = 1) => Larger(Snoring(0).At(x, Foot), size);

    public Node V6()
    {
        static Node Needed(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, name switch
        {
            "chair" => SoftChair, "pan" => "frying-pan", "broom" => "🧹", "shoes" => Pair, "microphone" => "🎤", _ => "📖",
        }, x, size, then);
        static Node Wants(string who) => Who(who, -640, Pose.Beg, 1.05f).FacingRight();
        Node grandpa = Wants("grandpa").Feels(Feeling.Tired), mum = Wants("mum"), jun = Wants("jun"), grandma = Wants("grandma"), dad = Wants("dad"), mei = Wants("mei");

        return AskOnPages(Place.LivingRoom, "mum",
            new("Grandpa wants to sit. Find his chair.", "chair", At(Place.LivingRoom, Mood.Day, 0, grandpa, Needed("broom", -190, 360),
                Needed("chair", 260, 480, new Instead { of = grandpa }, Sleeps(260, 1.15f)), Needed("microphone", 750, 300))),
            new("Mum wants to cook an egg. Find the pan.", "pan", At(Place.Kitchen, Mood.Day, 200, mum, Needed("book", -190, 330),
                Needed("pan", 230, 420, new Instead { of = mum }, Who("mum", 260, Pose.Hold, 1.25f, "frying-pan"), Sleeps(-640, .85f),
                    Pic("🍳", 200, 60, 210).Floating().Moves(-200, 400, .1f, .4f).Moves(-640, 190, .5f, .3f)), Needed("shoes", 830, 270))),
            new("Jun wants to sweep the floor. What does he need?", "broom", At(Place.Bedroom, Mood.Day, 0, jun, Needed("pan", -190, 330),
                // He has swept Grandpa away, too.
                Needed("broom", 230, 440, new Instead { of = jun }, Who("jun", 260, Pose.Sweep, 1.25f), Dust(20, -370), Sleeps(-560, .85f).Moves(-640, Foot, .3f, 1.2f)), Needed("book", 800, 290))),
            new("Grandma wants to dance. Find her red shoes.", "shoes", At(Place.Party, Mood.Evening, -200, grandma, Needed("microphone", -190, 300),
                Needed("shoes", 230, 400, new Instead { of = grandma }, Friend("grandma", 250, Pose.Dance, 1.2f, Foot).Dressed(shoes: Color.Red).Feels(Feeling.Laughs),
                    Sleeps(-640, .85f), Pic("🎶", -20, 330, 190).Floating().Comes(.3f)), Needed("broom", 830, 320))),
            new("Dad wants to sing. What does he need?", "microphone", At(Place.Theatre, Mood.Evening, 0, dad, Needed("shoes", -190, 320),
                Needed("microphone", 230, 380, new Instead { of = dad }, Who("dad", 230, Pose.Hold, 1.2f, "🎤").Feels(Feeling.Sings),
                    Sleeps(-640, .85f), Friend("🐕", 520, Pose.Cheer, .8f, Foot), Pic("🎵", -20, 330, 190).Floating().Comes(.3f)), Needed("pan", 780, 320))),
            new("Mei wants to read. Find her book.", "book", At(Place.Bedroom, Mood.Night, 200, mei, Needed("shoes", -190, 310),
                Needed("book", 230, 400, new Instead { of = mei }, Who("mei", 260, Pose.Read, 1.2f), Sleeps(-640, .85f), Friend("🐈", 500, Pose.Sleep, .6f, Foot)), Needed("broom", 820, 330))));
    }

    // Whoever is found is loud once more, and quiet then, for each time somebody else has fallen asleep.
    public Node V8()
    {
        static Node Does(string act, float x, float size) => act switch
        {
            "cook" => Who("mum", x, Pose.Cook, size), "read" => Who("grandma", x, Pose.Read, size), "sing" => Who("dad", x, Pose.Sing, size),
            "dance" => Who("👶🏻", x, Pose.Dance, size * 1.2f), _ => Who("jun", x, Pose.Sweep, size),
        };
        static Node Other(string act, float x) => Spot(act, x, -180, 360, 500, Does(act, x, act is "dance" or "sweep" ? .78f : .96f));
        static Node Main(string act, params IEnumerable<IPiece?> then)
        {
            // Her stove stands beside her.
            var x = act == "cook" ? 370 : 230;
            return Spot(act, 230, -110, 480, 640, Does(act, x, 1.15f), [Does(act, x, 1.15f).Does(Pose.Hush, 1.9f), .. then]);
        }
        static Node Chair(params IEnumerable<IPiece?> then) => Thing("chair", SoftChair, 220, 500, then);
        Node tired = Who("grandpa", -220).Feels(Feeling.Tired);

        var quiz = AskOnPages(Place.LivingRoom, "mei",
            new("Mum has a pot and a big spoon.", "cook", At(Place.Kitchen, Mood.Day, 0, Other("sing", -350),
                Main("cook", Pic("🥕", -120, 300, 210).Floating().Moves(20, 30, .2f, .6f), Pic("🧅", -180, 400, 190).Floating().Moves(-40, 190, .4f, .6f)), Other("sweep", 760))),
            new("It's purple and soft, and Grandpa loves it.", "chair", At(Place.LivingRoom, Mood.Day, 200, Thing("wood", "🪑", -350, 360),
                Chair(Sleeps(220, 1.2f)), Thing("bath", "🛁", 750, 360))),
            new("Open the book! What can we do now?", "read", At(Place.Library, Mood.Day, 0, Other("dance", -350),
                Main("read", Friend("🐁", 0, Pose.Sit, .8f, Foot), Friend("🐁", 450, Pose.Sit, .8f, Foot)), Other("cook", 780))),
            new("Do you like songs? Dad does!", "sing", At(Place.Bathroom, Mood.Day, -100, Other("sweep", -350),
                Main("sing", Pic("rubber-duck", -20, -330, 230).Wobbles(14, .2f).Wobbles(14, 1), Pic("rubber-duck", 480, -340, 200).Wobbles(14, .4f).Wobbles(14, 1.2f), Pic("🎶", 530, 230, 190).Floating().Comes(.3f)), Other("read", 780))),
            new("Oh no! There is sand on the floor!", "sweep", At(Place.Kitchen, Mood.Evening, 0, Oval(250, -440, 700, 120, "#F5D58A", "#E0B55C"), Other("read", -350),
                Main("sweep", Oval(10, -365, 360, 190, "#FFE3A0", "#E8BC62"), Pic("🪣", 440, -330, 210), Friend("🦀", 10, Pose.Cheer, .7f, -300).Floating()), Other("sing", 780))),
            new("Move your feet, and turn round!", "dance", At(Place.Party, Mood.Evening, 200, Other("sweep", -350),
                Main("dance", Friend("🦆", 10, Pose.Jump, .7f, Foot), Friend("🐈", 480, Pose.Jump, .7f, Foot)), Other("read", 790))),
            new("Sit down, Grandpa, and sleep well!", "chair", At(Place.LivingRoom, Mood.Night, 0, tired,
                Chair(new Instead { of = tired }, Sleeps(220, 1.2f), Friend("🐈", 220, Pose.Sleep, .55f, -60).Floating()), Thing("broom", "🧹", 760, 380))),
            new("Dinner is ready! Who made it?", "cook", At(Place.Kitchen, Mood.Night, -200, Other("read", -390),
                Main("cook", Pic("❤️", 20, 230, 190).Floating().Comes(.3f)), Other("sweep", 800))),
            new("La, la, la! Shh! Grandpa is asleep!", "sing", At(Place.LivingRoom, Mood.Night, 200, Other("read", -350),
                Main("sing", Friend("mei", 500, Pose.Hush, .8f, Foot)), Sleeps(790, .62f))),
            new("Grandma has a story for you.", "read", At(Place.Bedroom, Mood.Night, 0, Other("sing", -350),
                Main("read", Friend("🐕", -10, Pose.Sleep, .8f, Foot), Friend("🐈", 470, Pose.Sleep, .7f, Foot), Pic("💤", 500, 200, 210).Floating().Comes(.4f)), Other("dance", 790))));
        quiz.Add(Plank(-780, -345, 350, 34));
        foreach (var (i, (who, y, size)) in sleepers.Index()) quiz.Add(Named($"sleeper {i}", Friend(who, -785 + i % 2 * 16, Pose.Sleep, size, -330 + y).Floating().Wobbles(9, .1f).Wobbles(6, .8f)).With(answer: i + 1));
        return WithCounter(quiz.ChangesPlaces(-3, 5, -6, -9), NowHeIsAwake()).Ends("grandpa", "Good morning, everybody!");
    }

    // They lie on each other, on a shelf.
    static readonly (string Who, float Y, float Size)[] sleepers =
    [
        ("🐕", 0, .86f), ("🐑", 95, .78f), ("🐖", 185, .72f), ("🐈", 262, .66f), ("🐇", 335, .58f), ("🦔", 398, .5f), ("🐁", 475, .56f), ("🐥", 525, .4f), ("🐌", 580, .34f), ("🐞", 655, .3f),
    ];

    // At night they all lie there, and he has slept enough.
    static Node NowHeIsAwake() => View(new(Place.LivingRoom, Mood.Night), 1.4f, -200, 60,
        new Confetti(),
        Pic("soft light", 60, 60, 1300).Floating(),
        Back().At(60, -300).Sized(1.3f),
        Seat().At(60, -300).Sized(1.3f),
        Friend("grandpa", 60, Pose.Dance, 1.05f, -190).Feels(Feeling.Sings),
        Friend("mum", -640, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("dad", 690, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("👶🏻", -330, Pose.Sit, 1.1f, -440).Feels(Feeling.Asleep),
        Friend("jun", 400, Pose.Sit, .9f, -440).Feels(Feeling.Asleep)).Bare();
}
