using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The telephone lies on Pip's table, beside the photo of whom she wants to call. Whoever answers is there.
public sealed partial class C2_L10
{
    public Node V5()
    {
        (string Who, string Name, string Number, string Reply, Node There)[] friends =
        [
            ("fox", "Fox", "231", "Hello, this is Fox! Do you have a cake?", View(new(Place.Kitchen), 1.4f, 0, 40,
                Friend("fox", -420, Pose.Phone, 1.5f, -560).Feels(Feeling.Hungry),
                Plank(-400, -440, 1300, 300),
                Pic("plain-bowl", -130, -200, 360))),
            ("rabbit", "Rabbit", "405", "Hello, this is Rabbit! I'm in the garden.", View(new(Place.Garden), 1.3f, 100, 0,
                Friend("rabbit", -420, Pose.Phone, 1.5f, -480),
                AsOne(SideBySide(6, 200).Select((x, i) => Pic("🥕", x - 400, -270 - i % 2 * 30, 250).Floating())))),
            ("bear", "Bear", "670", "Aaah! This is Bear. I'm in bed.", View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, 1.4f, 0, 0,
                Pic("pillow", -420, 60, 900).Floating(),
                Friend("bear", -420, Pose.Phone, 1.35f, -500, wears: "nightcap").Feels(Feeling.Tired),
                Duvet(-420, -400, 1060, 420, Color.Green))),
            ("mouse", "Mouse", "918", "Hello, this is Mouse! I have cheese!", View(new(Place.LivingRoom, Mood.Evening), 1.8f, 300, 200,
                Friend("mouse", -420, Pose.Phone, 1.5f, -80).Feels(Feeling.Happy).Floating(),
                Pic("🧀", -420, -240, 620))),
            ("grandpa", "Grandpa", "352", "Hello, this is Grandpa. Who are you?", View(new(Place.River), 1.3f, 0, 60,
                Friend("grandpa", -480, Pose.Phone, 1.4f, -460).Feels(Feeling.Surprised),
                Pic("🐟", -60, -150, 330).Turned(-60).Floating().Bobs(0, 130, .5f).Bobs(0, 130, 1.5f),
                Pic("scenery/reeds", -860, -270, 560).Floating())),
            ("panda", "Panda", "846", "Hello, this is Panda! Come and play!", View(new(Place.Playground, Mood.Evening), 1.2f, -100, 0,
                Friend("panda", -480, Pose.Phone, 1.45f, -480).Feels(Feeling.Laughs),
                Pic("⚽", -90, -250, 260).Bobs(0, 260, .4f).Bobs(0, 260, 1.2f).Bobs(0, 260, 2))),
        ];
        var phone = Phone(520, 60);
        var face = Pic(Role.Of(friends[0].Who).Head, 0, 50, 380);
        var part = new C2_L10_V5
        {
            _phonedials = KeysOf(phone),
            _dialAudios = Tones(),
            _curNumberTxt = phone["display"].Get<Label>(),
            img = face.Get<Picture>(),
            sprites = [null, .. friends.Skip(1).Select(f => Role.Of(f.Who).Head)],
            there = [.. friends.Select(f => Later(f.There))],
            problems = [.. friends.Select((f, i) => Ask($"{(i == 0 ? "What's your number, Fox?" : $"Call {f.Name}!")} {Numbers.Digits(f.Number)}.", f.Number))],
            _callResults = [.. friends.Select(f => new CallResult
            {
                right_restxt = f.Reply,
                right_resAudio = Spoken(f.Reply, f.Who),
                wrong_restxt = "Sorry, wrong number!",
                wrong_resAudio = Spoken("Sorry, wrong number!"),
            })],
        };
        return Scene(part, [OnTheTable(face), .. part.there, phone]);
    }

    // Seen from above. The biscuits are the mouse's.
    static Node OnTheTable(Node face) => Page(Place.Paper,
        Plank(0, 0, 1960, 1120, "#D9A06C"),
        Oval(-690, -180, 560, 560, "#FFFFFF", "#D5DCEB"),
        Oval(-690, -180, 430, 430, "#F3F6FC", "#FFFFFF"),
        WithEachQuestion(Enumerable.Range(0, 6).Select(i => AsOne(
            i < 5 ? Pic("🍪", -790, -170, 330 - i * 55).Floating() : Pic("💤", -760, 120, 190),
            Friend("🐁", -640 - i * 30, i < 5 ? Pose.Eat : Pose.Sleep, 1.3f + i * .1f, -350).Floating()))),
        Group("photo", -150, 130, 0, 0,
            Box(0, 0, 560, 680, 24, "#FFFFFF", "#EEF1F7").Shaded(14),
            Box(0, 50, 480, 480, 16, "#BFE6FF", "#8CCBF2"),
            face,
            Pic("❤️", 0, -260, 90)).Turned(4).Sized(.85f),
        Pic("🖍️", 60, -290, 200).Turned(30).Floating());
}
