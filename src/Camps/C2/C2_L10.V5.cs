/*
 * Lets the child dial the numbers of six friends, and shows who picks up. V5 keeps all there is to
 * know about a friend in one row of a table and then spreads the rows into the separate lists that
 * C2_L10_V5 holds: problems, faces, replies and answering scenes. Those lists belong together only
 * by index, so they are all made from the same table in the same order. The keypad and the face
 * are shared: the part holds their pieces, and the scene shows the same nodes.
 */
namespace Kestova.Camps;

// Everybody is at home, and busy. Whoever is called picks up the phone.
public sealed partial class C2_L10
{
    /// <summary>
    /// A new friend needs just one more row. The number is text, because its digits are read out
    /// one by one and are also the answer to be dialled: "405" gives both the spoken digits and the
    /// keys. Waits is how the friend is seen while the question stands, Answers is the scene after
    /// the call.
    /// </summary>
    public Node V5()
    {
        // The phone lies by while its owner is busy. Bear's page has none, for he is in bed.
        static Node Quiet(float x, float y) => Pic("📱", x, y, 190);

        // Where they are, and who else is there when they answer.
        (string Who, string Name, string Number, string Reply, Node Waits, Node Answers)[] friends =
        [
            ("fox", "Fox", "231", "Hello, this is Fox! Do you have a cake?",
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("fox", -420, Pose.Hold, 1.5f, -560, "🥄").Feels(Feeling.Sad), Plank(-400, -440, 1300, 300), Quiet(-790, -230), Pic("plain-bowl", -110, -200, 330)),
                View(Place.Kitchen, Mood.Day, 1.6f, Friend("fox", -330, Pose.Phone, 1.8f, -690).Feels(Feeling.Hungry), Plank(0, -440, 1960, 300), Pic("plain-bowl", 130, -190, 380),
                    Smartphone(640, 40, 1, new(Place.LivingRoom), Friend("pip", 0, Pose.Eat, 1, -330, "🍰")).Turned(-5))),
            ("rabbit", "Rabbit", "405", "Hello, this is Rabbit! I'm in the garden.",
                View(Place.Garden, Mood.Day, 1.3f, Friend("rabbit", -420, Pose.Water, 1.3f, -420), Quiet(-820, -160), Carrots(6, -400)),
                View(Place.Garden, Mood.Day, 1.5f, Friend("rabbit", -480, Pose.Phone, 1.6f, -500), Carrots(2, -560),
                    AsOne(SideBySide(3, 330).Select(x => Friend("🐇", x + 440, Pose.Hold, 1.15f, -400, "🥕").Bobs(0, 60, .2f).Bobs(0, 60, 1))))),
            ("bear", "Bear", "670", "Aaah! This is Bear. I'm in bed.",
                View(Place.Cave, Mood.Night, 1.4f, Pic("pillow", -420, 60, 900).Floating(), Friend("bear", -420, Pose.Stand, 1.35f, -500, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", -60, 330, 200), Duvet(-420, -400, 1060, 420, Color.Green)),
                View(Place.Cave, Mood.Night, 1.6f, Pic("pillow", 0, 30, 1250).Floating(), Friend("bear", 0, Pose.Phone, 1.75f, -660, wears: "nightcap").Feels(Feeling.Tired), Duvet(0, -420, 1500, 420, Color.Green),
                    AsOne(SideBySide(2, 1240).Select(x => Friend("🦇", x, Pose.Stand, .9f, 120).Feels(Feeling.Surprised))))),
            ("mouse", "Mouse", "918", "Hello, this is Mouse! I have cheese!",
                View(Place.LivingRoom, Mood.Evening, 1.5f, Friend("mouse", -420, Pose.Sleep, 1.4f, -60).Floating(), Quiet(-790, -250), Pic("🧀", -420, -240, 620)),
                View(Place.LivingRoom, Mood.Evening, 1.8f, Friend("mouse", -380, Pose.Phone, 1.4f, -70).Feels(Feeling.Happy).Floating(), Pic("🧀", -380, -250, 700),
                    Friend("🐈", 480, Pose.Stand, 2.1f, -520).Feels(Feeling.Hungry))),
            ("grandpa", "Grandpa", "352", "Hello, this is Grandpa. Who's calling?",
                View(Place.River, Mood.Day, 1.3f, Friend("grandpa", -480, Pose.Fish, 1.25f, -430), Quiet(-120, -330), Pic("scenery/reeds", -880, -290, 500)),
                // That isn't who he thought.
                View(Place.River, Mood.Day, 1.5f, Friend("grandpa", -430, Pose.Phone, 1.6f, -540).Feels(Feeling.Surprised),
                    AsOne(Pic("🐟", 0, 0, 640), Pic("📱", -290, -90, 230).Turned(20)).At(440, 60).Bobs(0, 90, .2f).Bobs(0, 90, 1.1f), Pic("💦", 420, -330, 420))),
            ("panda", "Panda", "846", "Hello, this is Panda! Come and play!",
                View(Place.Playground, Mood.Evening, 1.2f, Friend("panda", -400, Pose.Kick, 1.3f, -430), Quiet(-840, -330)),
                View(Place.Park, Mood.Evening, 1.4f, Friend("panda", -380, Pose.Phone, 1.6f, -500).Feels(Feeling.Laughs), Friend("🐅", 520, Pose.Jump, 1.3f, -360).Bobs(0, 80, .3f),
                    Pic("⚽", 110, -250, 300).Bobs(0, 330, .1f).Bobs(0, 330, .9f))),
        ];
        // It has to be there before the part, which takes the keys and the display out of it.
        var phone = Phone(520, 60);
        // Starts with the head of the first friend, so that the first question already has its
        // face.
        var face = Pic(Role.Of(friends[0].Who).Head, 0, 0, 150);
        // The first sprite is null because the face shows Fox from the start; the others bring the
        // heads of the second friend onwards and keep the index in step. Fox asks to be called
        // himself, so only the first problem is worded differently. The wrong number has the same
        // words for everybody, while the right one is spoken in the friend's own voice. The
        // answering scenes are wrapped in Later here, and the scene below takes them from the
        // part, so that both hold the same nodes.
        var part = new C2_L10_V5
        {
            _phonedials = KeysOf(phone),
            _dialAudios = Tones(),
            _curNumberTxt = phone["display"].Get<Label>(),
            img = face.Get<Picture>(),
            sprites = [null, .. friends.Skip(1).Select(f => Role.Of(f.Who).Head)],
            there = [.. friends.Select(f => Later(f.Answers))],
            problems = [.. friends.Select((f, i) => Ask($"{(i == 0 ? "<by=fox>Call me, Pip!" : $"Call {f.Name}!")} {Numbers.Digits(f.Number)}.", f.Number))],
            _callResults = [.. friends.Select(f => new CallResult
            {
                right_restxt = f.Reply,
                right_resAudio = Spoken(f.Reply, f.Who),
                wrong_restxt = "Sorry, wrong number!",
                wrong_resAudio = Spoken("Sorry, wrong number!"),
            })],
        };
        // What comes later in the list lies in front: first the friend at work, then the phone and
        // the photo, and last the answering scenes, which can so cover all of it.
        return Scene(part,
        [
            WithEachQuestion(friends.Select(f => f.Waits)),
            phone,
            // Who is called now.
            Group("photo", 236, 385, 0, 0, Oval(0, 0, 200, 200, "#FFFFFF", "#D5DCEB"), Oval(0, 0, 172, 172, "#BFE6FF", "#8CCBF2"), face),
            // Once somebody answers, the keys aren't needed.
            .. part.there,
        ]);

        // Those with an odd index lie 30 lower, at -300, so that the row looks less straight.
        static Node Carrots(int count, float x) => AsOne(SideBySide(count, 200).Select((at, i) => Pic("🥕", x + at, -270 - i % 2 * 30, 250)));
    }
}
