/*
 * Builds a story in a furniture shop and, after it, three questions that are answered by typing.
 * The table told holds speaker, line and page for each step; its lines go into one part as talks
 * and its pages into the scene, both in table order, so the two stay in step. A second part holds
 * the questions and their pictures and shares the text field and the send button with the board on
 * the last page. V3 wires these before it puts the scene together and returns it.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Bear sits on everything in the shop, and one chair is his in the end.
public sealed partial class C10_L22
{
    /// <summary>
    /// The text in Who is a name that may be followed by a mood, as in "mum worried". It goes to
    /// Turn unchanged, while the face on the page is chosen separately with Pose and Feels, so a
    /// change of mood has to be made in both places.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("mum worried", "We're going to buy furniture. Please don't sit on everything!",
                Page(Place.Street, Friend("mum", -330, Pose.Point, 1.15f), Friend("bear", 330, Pose.Promise, 1.2f))),
            ("bear", "Of course not.",
                View(Place.Shop, Mood.Day, 1.7f, Pic(DollsChair, 0, -294, 180), Friend("bear", 0, Pose.SitOnTheGround, 1.3f, -316).Meant(), Pic("🪆", 480, -230, 330))),
            ($"{Seller} surprised", "That was a doll's chair, sir.",
                View(Place.Shop, Mood.Day, 1.5f, Pic("💥", -360, -40, 820), Friend("bear", -360, Pose.Fall, 1.15f, -390), Pic(ThreeLegs, 90, -310, 200), Pic("🪆", 320, -270, 270), PriceTag("$90", 120, -130, 130).Turned(14), Friend(Seller, 690, Pose.Head, 1.1f, -400))),
            ("bear shy", "It wasn't very comfortable.",
                View(Place.Shop, Mood.Day, 1.6f, Friend("bear", -280, Pose.Shoulders, 1.4f, -400).Feels(Feeling.Shy), Pic(ThreeLegs, 400, -170, 500), PriceTag("$90", 560, 170, 170).Turned(14))),
            ("mum", "This armchair is strong. Try it!",
                View(Place.Shop, Mood.Evening, 1.25f, Glow(260, 0, 1300), Pic(Armchair, 260, -60, 780), Friend("mum", -480, Pose.Point, 1.15f, -400))),
            ("bear asleep", "Zzz …",
                View(Place.Shop, Mood.Evening, 1.5f, Pic(Armchair, 0, -60, 860), Friend("bear", 0, Pose.Sit, 1.5f, -350).Feels(Feeling.Asleep), Pic("💤", 420, 300, 260))),
            ($"{Seller}", "Is he going to buy it?",
                View(Place.Shop, Mood.Night, 1.2f, Glow(440, 60, 1100), Pic(Armchair, 440, -130, 620), Friend("bear", 440, Pose.Sit, 1.1f, -330).Feels(Feeling.Asleep), Pic("💤", 740, 300, 220), Friend("mum", -180, Pose.Listen, 1.05f, -400), Friend(Seller, -660, Pose.Whisper, 1.1f, -400))),
            ("mum laughs", "I think he lives there now.",
                View(Place.Shop, Mood.Day, 1.35f, Pic(Armchair, -60, -130, 620), Friend("bear", -60, Pose.Sit, 1.1f, -330, wears: "nightcap").Wears(Clothes.Pyjamas), Pic("📫", -600, -170, 440), Friend("mum", 520, Pose.Laugh, 1.05f, -400))),
        ];
        // Takes only speaker and line from each row. The pages follow below from the same rows, so
        // a new row extends both.
        var part = new C10_L22_V3 { talks = [.. told.Select(t => Turn((t.Who, t.Line)))] };
        // The second argument of Ask is the word to be typed, and Reply is what is said for it.
        // The sentences leave a gap that only this word fills.
        var typed = new C10_L22_V3_SubmitSample
        {
            problems =
            [
                Ask("Chairs, tables and sofas are …", "furniture").Reply("Right! And Bear sat on all of it."),
                Ask("This chair has two fat arms. It's an …", "armchair").Reply("Right! He won't leave it."),
                Ask("Crack! It was a doll's …, and Bear broke it.", "chair").Reply("Right! It still has three legs."),
            ],
        };
        // One view for each problem above, in the same order: sofa, armchair, doll's chair. The
        // first piece in Until is the picture before the answer and the pieces after it are the
        // outcome, so a beginning made of several pieces must be bound with AsOne, as in the third
        // view.
        typed.seen = AskedCards.Seen(
            View(Place.Shop, Mood.Day, 1.2f, Pic(Sofa, -230, -66, 760), Pic("🪑", 310, -210, 340), Pic("table", 570, -190, 380), Pic("🪑", 830, -210, 340).Mirrored(), Until(Friend("bear", -760, Pose.Run, 1), Friend("bear", -230, Pose.Sit, .9f, -320), Friend(Seller, -760, Pose.Head, 1))),
            View(Place.Shop, Mood.Evening, 1.4f, AsOne(InArmchair("bear", 60, Pose.Sit, 1.1f)).Sized(.86f).At(0, -60), Then(Pic("❤️", 460, 200, 260), Friend(Seller, -640, Pose.Pull, 1, -400).AtIt())),
            View(Place.Shop, Mood.Day, 1.6f, Until(AsOne(Friend("bear", -420, Pose.SitOnTheGround, 1.45f, -390).Feels(Feeling.Surprised), Pic(ThreeLegs, 180, -270, 290), Pic("🪆", 560, -210, 380)),
                Friend("bear", -620, Pose.Shoulders, 1.05f, -390).Feels(Feeling.Shy), Pic(ThreeLegs, 40, -80, 640), Pic("🪆", 640, -130, 540))));
        // The board hands back its field and its send button, because the typing part has to read
        // the one and listen to the other.
        var board = TypingBoard(out var field, out var send);
        send.Get<Button>()!.Clicked.Add(typed.Submit);
        (typed.value_input, typed._imgWrong) = (field, send["wrong"]);
        // Only the page with index 0 is put in as it is; the others and the question page are
        // wrapped in Later. The question page comes last, behind the eight pages of the story.
        var scene = On(Place.Shop, Scene(part, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), Later("question", Page(Place.Shop, typed.seen, board))]));
        scene.Add(typed);
        return scene;
    }
}
