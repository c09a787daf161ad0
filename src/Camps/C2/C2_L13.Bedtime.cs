using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody looks for what they need; and in the end it is quiet, but for one.
public sealed partial class C2_L13
{
    // Whoever gets what they need is there at once, and in the end the whole family is in the bedroom.
    public Node V6()
    {
        static Node Found(string name, Sprite thing, float x, float y, float size, Node who, float up = 0) => Spot(name,
            x, y, size * .9f, size * .9f,
            Pic(thing, x, y, size).Floating(),
            who.Comes(0)).Nearer(1.35f, up);
        return new CardQuizPart().LooksFor(Place.Bedroom,
            [
                Landscape(new(Place.Bedroom, Mood.Evening), 1.25f, 0, 60),
                Near("wooden bed", 690, -210, 640),
                Plank(0, 170, 460, 36),
                Pic("🧸", 170, 265, 160).Floating(),
                // The microphone hangs on it.
                Box(520, 375, 90, 40, 16, "#B9713F"),
            ],
            [
                Found("book", "📖", -60, 300, 260, Friend("mei", -40, Pose.Read, .5f, 185)),
                Found("microphone", "🎤", 450, 250, 270, Friend("dad", 420, Pose.Sing, .62f, -150)),
                Found("pan", "frying-pan", 760, -120, 330, Friend("mum", 770, Pose.Cook, .66f, -250)),
                Spot("chair", -560, -110, 380, 420,
                    AsOne(Friend("grandpa", -820, Pose.Wave, .8f, -400).Feels(Feeling.Tired), Pic("🪑", -560, -110, 460)),
                    Larger(Snoring(0).At(-600, -370), .95f)).Nearer(1.35f),
                Found("broom", "🧹", -190, -130, 440, Friend("jun", -190, Pose.Sweep, .8f, -350)),
                Found("shoes", Pair, 220, -240, 290, Friend("grandma", 210, Pose.Dance, .72f, -370).Dressed(shoes: Color.Red), 100),
            ],
            ("Grandpa wants to sit. Find his chair.", "chair"),
            ("Mum wants to cook an egg. Find the pan.", "pan"),
            ("Jun wants to sweep the floor. What does he need?", "broom"),
            ("Grandma wants to dance. Find her red shoes.", "shoes"),
            ("Dad wants to sing. What does he need?", "microphone"),
            ("Mei wants to read. Find her book.", "book"));
    }

    // It is so loud around Grandpa's chair! Whoever is found is quiet, and each time somebody comes to sleep on him.
    public Node V8()
    {
        static Node Loud(string name, string who, Pose pose, float x, float y, float size, float wide = 230) => Playing(name, x, y + size * 300, wide, size * 580,
            Friend(who, x, pose, size, y),
            Friend(who, x, Pose.Hush, size, y),
            Panel("sh", x + 110, y + size * 640, 150, 100, Color.White, Text("Shh!", 62, 0, 0, 140, 90, weight: 800)).Comes(.1f)).Nearer(1.3f);
        var part = new CardQuizPart();
        var scene = part.LooksFor(Place.LivingRoom,
            [
                Landscape(new(Place.LivingRoom, Mood.Evening), 1.4f, 200, 60),
                Pic("soft light", 60, 0, 1300).Floating(),
                Furniture("sofa", -560, -180, 1.5f),
                Near("small piano", 580, -100, 480),
            ],
            [
                Loud("sing", "dad", Pose.Sing, -400, -120, .66f),
                Loud("read", "grandma", Pose.Read, -720, -150, .66f),
                Loud("dance", "👶🏻", Pose.Dance, 560, 5, .8f, 220),
                Playing("chair", 60, -80, 400, 560,
                    Larger(InHisChair(0).At(60, -360), 1.05f),
                    Larger(Snoring(0).At(60, -360), 1.05f),
                    Pic("💤", 250, 290, 170).Floating().Comes(.2f)).Nearer(1.3f),
                Loud("cook", "mum", Pose.Cook, -520, -500, .85f, 380),
                Loud("sweep", "jun", Pose.Sweep, 770, -460, .9f, 300),
            ],
            ("Mum has a pot and a big spoon.", "cook"),
            ("It's purple and soft, and Grandpa loves it.", "chair"),
            ("Open the book! What can we do now?", "read"),
            ("Do you like songs? Dad does!", "sing"),
            ("Oh no! There is sand on the floor!", "sweep"),
            ("Move your feet, and turn round!", "dance"),
            ("Sit down, Grandpa, and sleep well!", "chair"),
            ("Dinner is ready! Who made it?", "cook"),
            ("La, la, la! Shh! Grandpa is asleep!", "sing"),
            ("Grandma has a story for you.", "read")).Bare();
        scene.Add(Sleepers());
        return WithCounter(scene, part, NowHeIsAwake()).Ends("grandpa", "Good morning, everybody!");
    }

    static Node Sleepers()
    {
        (string Who, float X, float Y, float Size)[] places =
        [
            ("🐈", 262, -125, .4f), ("🐥", 50, 225, .3f), ("🐁", -140, -125, .3f), ("🐢", 310, -440, .45f), ("🐕", 60, -190, .45f),
            ("🐇", 150, -450, .45f), ("🦉", 730, 0, .35f), ("🐌", 430, 5, .25f), ("🦔", -30, -450, .4f), ("🐑", 530, -440, .55f),
        ];
        var sleepers = AsOne(places.Select((p, i) => Friend(p.Who, p.X, Pose.Sleep, p.Size, p.Y).Floating().With(answer: i + 1)));
        sleepers.Touchable = false;
        return sleepers;
    }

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
