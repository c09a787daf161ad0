/*
 * Builds a quiz in which toys of a train game are found in the rooms of a house. V8 makes ten
 * pages and passes them to AskOnPages, then wraps the quiz with a counter and a closing picture.
 * Toy and River make the things to be found, and Fox gives the one who stands beside them. A
 * figure that changes when the answer is found is kept in a variable, so that the page and its
 * Instead speak of the same node.
 */
namespace Kestova.Camps;

// At home they have a small train that goes through all rooms, and again somebody always has Fox's seat.
public sealed partial class C3_L09
{
    /// <summary>A toy on the carpet, and what happens with it.</summary>
    static Node Toy(string name, float x, float size, params IEnumerable<IPiece?> does)
    {
        // Some names have a picture of their own. Any other name is taken as the picture itself,
        // so a new toy needs an arm here only if its name is not one.
        var picture = name switch { "seat" => seat, "village" => village, "mountain" => mountain, "ticket" => Ticket, "tunnel" => Tunnel, "bag" => "🎒", _ => (Sprite)name };
        // The middle rises by .42 of the size, so large and small toys stand on the same floor.
        // The found pictures follow this by hand: 800 stands at -64 and 820 at -56, both with
        // their foot at about -400. A new size there needs a new height.
        Node There() => Pic(picture, x, Feet + size * .42f, size);
        // The place to touch is a square of .8 of the size, 288 for a toy of 360. A toy without
        // does shows the same picture again in a new node.
        return Spot(name, x, Feet + size * .42f, size * .8f, size * .8f, There(), does.Any() ? does : [There()]);
    }

    /// <summary>
    /// Keeps to the left, so that the toys have the room from about -260 on.
    /// </summary>
    static Node Fox(Pose pose) => Friend("fox", -700, pose, 1.15f, Feet).FacingRight();

    /// <summary>
    /// One path drawn twice, green at 250 and blue at 190 over it, which leaves a bank of 30 on
    /// each side. The waves come last, on top, and take the same x, so the whole river moves with
    /// one number.
    /// </summary>
    static Node River(float x) => AsOne(
        Stroke("M -400 -30 Q -190 -230 0 -40 T 400 -60", 250, "#7CCB6A", "#5FAE48").At(x, -300),
        Stroke("M -400 -30 Q -190 -230 0 -40 T 400 -60", 190, "#6CC9FF", "#3FA6EE").At(x, -300),
        // It has little waves.
        AsOne(new[] { (-330f, -10f), (-190, 110), (-20, 30), (150, -90), (330, 10) }.Select(at => Stroke("M -50 0 Q -25 -22 0 0 T 50 0", 12, "#DDF6FF").At(x + at.Item1, -280 + at.Item2))));

    /// <summary>
    /// The rooms come in pairs, from the living room through bedroom, garden and kitchen back to
    /// the living room, while day turns to evening and night. A page put in between should keep to
    /// that.
    /// </summary>
    public Node V8()
    {
        // Each of these belongs to one page. Stands, buys, hungry and tired are used there twice:
        // as the one who waits, and as the one that Instead replaces when the answer is found. Two
        // separate calls would leave the first figure standing beside the new one.
        Node stands = Fox(Pose.Stand), buys = Fox(Pose.Explain), asks = Fox(Pose.Think), looks = Fox(Pose.PointUp),
            hungry = Friend("mouse", -680, Pose.Beg, 1.3f, Feet).FacingRight().Feels(Feeling.Hungry), tired = Fox(Pose.Knees).Feels(Feeling.Tired);
        // Each page has three things, and the question's second value names the right one. What
        // comes later in a list is painted in front, which is why the big cat stands before the
        // village in its list and looks out from behind the houses. Where one follows another, the
        // times must meet: the eyes in the tunnel leave at .7, and Pip comes at .7. The mountain
        // is a Spot of its own, because it grows from 600 to 960 and shifts to the side.
        var quiz = AskOnPages(Place.LivingRoom, "fox",
            new("We're playing trains! It's soft, and you can sit on it.", "seat", View(Place.LivingRoom, Mood.Day, 1.3f,
                stands,
                Toy("ticket", -240, 360),
                Toy("seat", 240, 760, new Instead { of = stands }, Seat(240, -80, 760), Friend("pip", 240, Pose.Sit, .95f, -290).Feels(Feeling.Laughs), Fox(Pose.Shrug).Feels(Feeling.Surprised)),
                Toy("village", 750, 420))),
            new("Buy it first. Then you can go by train.", "ticket", View(Place.LivingRoom, Mood.Day, 1.6f,
                buys,
                Toy("ticket", -170, 440, new Instead { of = buys }, Friend("mouse", -130, Pose.Hold, 1.3f, Feet, Ticket, "peaked-cap"), Fox(Pose.Clap)),
                Toy("bag", 290, 440),
                Toy("mountain", 720, 440))),
            new("It's long and dark, and the train goes through it.", "tunnel", View(Place.Bedroom, Mood.Day, 1.4f,
                asks,
                Toy("village", -230, 460),
                Toy("tunnel", 280, 480, Pic(Tunnel, 280, -64, 800), Pic("👀", 280, -90, 210).Leaves(.7f), Friend("pip", 280, Pose.Cheer, .75f, -400).Comes(.7f)),
                Toy("seat", 700, 440))),
            new("It's higher than all the houses.", "mountain", View(Place.Bedroom, Mood.Day, 1.5f,
                looks,
                Spot("mountain", -130, Feet + 230, 360, 360, Pic(mountain, -130, Feet + 252, 600), Pic(mountain, -60, 3, 960), Friend("mouse", -50, Pose.Cheer, .55f, 270).Floating().Comes(.1f), Pic("🚩", 130, 390, 190).Comes(.4f)),
                Toy("village", 350, 460),
                Toy("tunnel", 750, 400))),
            new("Lots of families live there.", "village", View(Place.Garden, Mood.Day, 1.7f,
                Fox(Pose.Knees),
                Toy("seat", -260, 460),
                Toy("village", 240, 780, [Pic(village, 240, -72, 780), .. new[] { -20, 250, 480 }.Select((x, i) => Pic("mouse waves", x, -280 + i % 2 * 60, 260).Comes(.1f + i * .25f))]),
                Toy("mountain", 690, 440))),
            new("r, r! It's long and full of water.", "river", View(Place.Garden, Mood.Evening, 1.6f,
                Fox(Pose.Ears),
                Spot("river", -60, -300, 900, 360, River(-60),
                    River(-60), Pic("rubber-duck", -330, -150, 430).Floating().Moves(140, -210, .1f, 1.3f), Friend("mouse", -300, Pose.Cheer, .52f, 0).Moves(170, -60, .1f, 1.3f)),
                Toy("tunnel", 590, 360),
                Toy("bag", 850, 300))),
            // She is sure that it is cheese.
            new("It's yellow, but it isn't cheese. Don't eat it, Mouse!", "ticket", View(Place.Kitchen, Mood.Evening, 1.8f,
                hungry,
                Toy("bag", -230, 440),
                Toy("ticket", 260, 600, new Instead { of = hungry }, Friend("mouse", 240, Pose.Eat, 1.45f, Feet, Ticket).Feels(Feeling.Yummy), Fox(Pose.Mouth)),
                Toy("seat", 640, 440)), "Oh no! It isn't cheese, Mouse!"),
            new("In we go, and out we come!", "tunnel", View(Place.Kitchen, Mood.Evening, 1.5f,
                Friend("pip", -700, Pose.Clap, 1, Feet).FacingRight(),
                Toy("mountain", -230, 480),
                Toy("tunnel", 290, 820, Pic(Tunnel, 290, -56, 820),
                    Pic("🚂", 290, -130, 170).Moves(240, -210, 0, .9f).Grows(2.6f, 0, .9f).Sounds("fx:roll", .1f), Friend("mouse", 270, Pose.Cheer, .6f, -40).Floating().Comes(.9f)),
                Toy("ticket", 690, 340))),
            // To them she is a giant.
            new("I can see lots of little houses.", "village", View(Place.LivingRoom, Mood.Night, 1.4f,
                Fox(Pose.Stand),
                Toy("tunnel", -230, 440),
                Toy("village", 260, 760, Pic("cat waves", 280, 130, 860).Floating().Comes(0), Pic(village, 260, -81, 760)),
                Toy("mountain", 650, 440)), "Help! There's a very big cat!"),
            new("My legs are tired! What do I need?", "seat", View(Place.LivingRoom, Mood.Night, 1.6f,
                tired,
                Toy("bag", -260, 420),
                Toy("seat", 230, 800, new Instead { of = tired }, Seat(230, -64, 800), Friend("fox", 230, Pose.Sit, 1.15f, -330).Feels(Feeling.Surprised), Friend("pip", 230, Pose.Sit, .55f, -190).Floating().Feels(Feeling.Laughs)),
                Toy("village", 770, 440)), "Pip! Are you here again?"));
        // The closing picture answers the running joke: three seats, about 400 apart, and each
        // friend has the same x as a seat. Each seat stands before its friend in the list, so that
        // the friend is painted on it.
        return WithCounter(quiz, View(Place.LivingRoom, Mood.Night, 1.2f,
                Pic("🚂", -560, -150, 560),
                Seat(-60, -150, 580), Friend("fox", -60, Pose.Sit, .85f, -330, wears: "peaked-cap").Feels(Feeling.Proud),
                Seat(360, -150, 580), Friend("pip", 360, Pose.Sit, .85f, -330),
                Seat(760, -150, 580), Friend("mouse", 760, Pose.Sit, .85f, -330)))
            .Ends("fox", "All aboard! Now we all have a seat.");
    }
}
