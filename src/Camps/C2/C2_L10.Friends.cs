/*
 * Builds a telephone game: a friend's number is read out, the child dials it, and the friend
 * answers at home. V5 describes each friend once, and At turns that into two views, one for
 * waiting and one for answering. The fields of C2_L10_V5 take keys, display, photo, answers and
 * questions from the same nodes that are then laid out in the scene. The lists made from friends
 * keep its order, so one index means the same friend in each.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody is at home, and busy. Whoever is called picks up the phone.
public sealed partial class C2_L10
{
    /// <summary>
    /// To add a friend, one more entry in friends is enough, as questions, replies, photos and
    /// views are made from it. The first entry is special: it gets its own wording and the photo at
    /// the start.
    /// </summary>
    public Node V5()
    {
        // What is there before somebody answers, and then.
        static (Node Waits, Node Answers) At(Backdrop home, float zoom, float x, float y, Node waits, Node answers, params Node[] before)
        {
            // Both views are made here with the same backdrop, zoom and shift, so the room stays
            // still when one follows the other and just the friend changes. Without has to be
            // passed on, or Bear's bedroom would get its furniture back.
            Node Home(params IEnumerable<IPiece?> who) => View(new(home.Place, home.Mood) { Without = home.Without }, zoom, x, y, who);
            // What is in before comes after the friend in the list and so lies in front, like the
            // duvet over Bear. The second view takes copies, because the first already holds the
            // pieces. With nothing in before, as for Panda, the views hold the friend alone.
            return (Home([waits, .. before]), Home([answers, .. before.Select(piece => piece.Copy())]));
        }
        // The phone that lies about while its owner is busy. It belongs into the waiting node and
        // not into before, or it would still lie there when the friend has picked it up.
        static Node Quiet(float x, float y) => Pic("📱", x, y, 190).Floating();

        (string Who, string Name, string Number, string Reply, (Node Waits, Node Answers) Home)[] friends =
        [
            ("fox", "Fox", "231", "Hello, this is Fox! Do you have a cake?", At(new(Place.Kitchen), 1.4f, 0, 40,
                AsOne(Friend("fox", -420, Pose.Hold, 1.5f, -560, "🥄").Feels(Feeling.Sad), Plank(-400, -440, 1300, 300), Quiet(-790, -230)),
                AsOne(Friend("fox", -420, Pose.Phone, 1.5f, -560).Feels(Feeling.Hungry), Plank(-400, -440, 1300, 300)),
                Pic("plain-bowl", -110, -200, 330))),
            ("rabbit", "Rabbit", "405", "Hello, this is Rabbit! I'm in the garden.", At(new(Place.Garden), 1.3f, 100, 0,
                AsOne(Friend("rabbit", -420, Pose.Water, 1.3f, -420), Quiet(-820, -160)),
                Friend("rabbit", -420, Pose.Phone, 1.5f, -480),
                AsOne(SideBySide(6, 200).Select((x, i) => Pic("🥕", x - 400, -270 - i % 2 * 30, 250).Floating())))),
            ("bear", "Bear", "670", "Aaah! This is Bear. I'm in bed.", At(new(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, 1.4f, 0, 0,
                AsOne(Pic("pillow", -420, 60, 900).Floating(), Friend("bear", -420, Pose.Stand, 1.35f, -500, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", -60, 330, 200).Floating()),
                AsOne(Pic("pillow", -420, 60, 900).Floating(), Friend("bear", -420, Pose.Phone, 1.35f, -500, wears: "nightcap").Feels(Feeling.Tired)),
                Duvet(-420, -400, 1060, 420, Color.Green))),
            ("mouse", "Mouse", "918", "Hello, this is Mouse! I have cheese!", At(new(Place.LivingRoom, Mood.Evening), 1.8f, 300, 200,
                AsOne(Friend("mouse", -420, Pose.Sleep, 1.4f, -60).Floating(), Quiet(-790, -250)),
                Friend("mouse", -420, Pose.Phone, 1.5f, -80).Feels(Feeling.Happy).Floating(),
                Pic("🧀", -420, -240, 620))),
            ("grandpa", "Grandpa", "352", "Hello, this is Grandpa. Who are you?", At(new(Place.River), 1.3f, 0, 60,
                AsOne(Friend("grandpa", -480, Pose.Fish, 1.25f, -430), Quiet(-120, -330)),
                AsOne(Friend("grandpa", -480, Pose.Phone, 1.4f, -460).Feels(Feeling.Surprised), Pic("🐟", -60, -150, 330).Turned(-60).Floating().Bobs(0, 130, .5f).Bobs(0, 130, 1.5f)),
                Pic("scenery/reeds", -880, -290, 500).Floating())),
            ("panda", "Panda", "846", "Hello, this is Panda! Come and play!", At(new(Place.Playground, Mood.Evening), 1.2f, -100, 0,
                AsOne(Friend("panda", -400, Pose.Kick, 1.3f, -430), Quiet(-840, -330)),
                AsOne(Friend("panda", -480, Pose.Phone, 1.45f, -480).Feels(Feeling.Laughs), Pic("⚽", -90, -250, 260).Bobs(0, 260, .4f).Bobs(0, 260, 1.2f).Bobs(0, 260, 2)))),
        ];
        // Made before the part, which takes its keys and the label called "display" out of this
        // very node. The scene below must get the same phone, or the part would write on one that
        // nobody sees.
        var phone = Phone(520, 60);
        // Starts with the first friend's head, so Fox is in the photo before any sprite is
        // changed.
        var face = Pic(Role.Of(friends[0].Who).Head, 0, 0, 150);
        // The first sprite is null because face already shows that friend, and it keeps the others
        // at their index: Rabbit's head is at 1, like his question and his reply. Number serves
        // twice, as words in the question and as the answer, so "405" is both read out and
        // compared. The right reply is spoken by the friend, the wrong one is given no speaker.
        var part = new C2_L10_V5
        {
            _phonedials = KeysOf(phone),
            _dialAudios = Tones(),
            _curNumberTxt = phone["display"].Get<Label>(),
            img = face.Get<Picture>(),
            sprites = [null, .. friends.Skip(1).Select(f => Role.Of(f.Who).Head)],
            there = [.. friends.Select(f => Later(f.Home.Answers))],
            problems = [.. friends.Select((f, i) => Ask($"{(i == 0 ? "What's your number, Fox?" : $"Call {f.Name}!")} {Numbers.Digits(f.Number)}.", f.Number))],
            _callResults = [.. friends.Select(f => new CallResult
            {
                right_restxt = f.Reply,
                right_resAudio = Spoken(f.Reply, f.Who),
                wrong_restxt = "Sorry, wrong number!",
                wrong_resAudio = Spoken("Sorry, wrong number!"),
            })],
        };
        // The answering views come after the waiting ones and cover them when they appear, so they
        // are whole views with a backdrop. Phone and photo follow, to stay in front of either.
        return Scene(part,
        [
            WithEachQuestion(friends.Select(f => f.Home.Waits)),
            .. part.there,
            phone,
            // Who is called now.
            Group("photo", 236, 385, 0, 0, Oval(0, 0, 200, 200, "#FFFFFF", "#D5DCEB"), Oval(0, 0, 172, 172, "#BFE6FF", "#8CCBF2"), face),
        ]);
    }
}
