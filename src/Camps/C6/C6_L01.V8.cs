/*
 * Builds ten question pages, on which somebody wants something and the right place has to be found
 * in a street, and a last page with Grandma. Street turns a line, an answer and two wrong places
 * into a page: Found and At set up the places, Comes adds whoever is asking, and `then` is the
 * scene that follows the right choice. The hour counts as well as the place, since cinema and
 * hospital are each asked for twice, by different people. The pages go from day to evening to
 * night, and isFirst alternates from page to page.
 */
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// Cousin rolls a new cheese through the town. Who finds the place is in it with her.
public sealed partial class C6_L01
{
    public Node V8()
    {
        // Takes the question from the shared table `places`. First throws if the table has no such
        // word, so a name used here must be spelled as it is there.
        static string Asks(string place) => places.First(p => p.Text == place).Question;
        static Node Wheel(float x, float y, float size) => Pic("cheese wheel", x, y, size);
        // Who wants to go there. What for is said, and not seen.
        static Node[] Comes(string place, float x, Mood hour) => (place, hour) switch
        {
            ("cinema", Mood.Day) => [Who("rabbit", x, Pose.Wave, 1.3f)],
            ("bank", _) => [Who("zarir", x, Pose.Carry, 1.25f, "sack")],
            ("hospital", Mood.Day) => [Who("bear", x, Pose.Head, 1.25f).Feels(Feeling.Sad)],
            ("shop", _) => [Cousin(x, Pose.Count, 1.35f).At(x, -430)],
            ("post office", _) => [Friend(Visitor, x, Pose.Carry, 1.35f, -430, "parcel with a bow", "👒")],
            ("station", _) => [Cousin(x, Pose.Wave, 1.35f).At(x, -430)],
            ("town", _) => [Friend(Visitor, x, Pose.Think, 1.35f, -430, wears: "👒").FacingRight()],
            ("hospital", _) => [Friend(Visitor, x, Pose.Hold, 1.35f, -430, "🧸", "👒").Feels(Feeling.Tired)],
            ("cinema", _) => [Friend(Visitor, x, Pose.Phone, 1.1f, -430, wears: "👒").Feels(Feeling.Surprised), .. Thinks(x, Pic("🦁", 60, 20, 260), Friend("rabbit", -110, Pose.Mouth, .4f, -90).Feels(Feeling.Scared))],
            _ => [Cousin(x + 60, Pose.Shrug, 1.25f).At(x + 60, -430).Feels(Feeling.Surprised), Pic("open-box", x - 190, -310, 300)],
        };
        // What is thought of is placed from the middle of the bubble, not of the page: a picture
        // at 60, 20 ends up at x + 60, 260.
        static Node[] Thinks(float x, params IEnumerable<IPiece?> of) => [Pic("💭", x, 215, 500), AsOne(of).At(x, 240)];
        // Some places at a time, now on this side of whoever looks for them, now on that.
        static QuestionPage Street(string line, string reply, Mood hour, string answer, string others, bool isFirst, Node then)
        {
            // Turns a name into what stands there. People come first, then the three that are too
            // large for a house and hang as posters, and the rest are houses. "station" is itself
            // the name of its picture, while the other houses go through PictureOf. "Mouse" with a
            // capital is the round one with 12 bites, unlike the plain friends "rabbit" and "pip".
            Node At(string place, float x) => place == "Mouse" ? Mouse(x, Pose.Stand, 12, 1.35f).At(x, Plot) : place is "rabbit" or "pip" ? Friend(place, x, Pose.Stand, 1.35f, Plot) : place is "town" or "farm" or "park" ? Poster(place == "town" ? Town : $"{place} on a hill", x) : House(place == "station" ? place : PictureOf(place), x, 680, Plot);
            // The answer gets a second copy of its picture in the last list, and a wrong place
            // gets an empty list there. The copy is built by a call of its own to At.
            Node Found(string place, float x) => Spot(place, x, Plot + 300, 600, 600, At(place, x), place == answer ? [At(place, x)] : []);
            // The separator is a comma and a space. "bank,hospital" would stay one name and leave
            // wrong[1..] empty.
            var wrong = others.Split(", ");
            // `one` is the left place and `two` the right one. With isFirst the answer is on the
            // left, at -60, and wrong[0] at 620; otherwise wrong[0] is at -620 and the answer at
            // 60.
            var (one, two) = isFirst ? (answer, wrong[0]) : (wrong[0], answer);
            // The doors given to Plots repeat the places of the two Found calls and must change
            // with them. Whoever asks stands at -640 or 640, on the side of the answer, 580 away
            // from it. The second wrong place is made at 0 and then handed to Anywhere, so it has
            // no door in the list.
            return new QuestionPage(line, answer, Plots(hour, isFirst ? [-60, 620] : [-620, 60],
            [
                Found(one, isFirst ? -60 : -620), Found(two, isFirst ? 620 : 60), .. wrong[1..].Select(place => Found(place, 0).Anywhere()), .. Comes(answer, isFirst ? -640 : 640, hour),
            ]), reply).Then(then);
        }
        // What is larger than a street hangs there as a picture.
        static Node Poster(Sprite view, float x) => AsOne(
            Plank(x - 230, Plot + 60, 34, 200), Plank(x + 230, Plot + 60, 34, 200),
            Box(x, Plot + 330, 620, 600, 30, "#D9A06B", "#A8713F"), Box(x, Plot + 330, 570, 550, 16, "#C9EBFF", "#EAF7FF"), Pic(view, x, Plot + 330, 560));
        static Node Visits(float x, Pose pose = Pose.Cheer) => Cousin(x, pose, 1.35f).At(x, -430);
        // The seats come after the screen and before the guests, so that guests are drawn in front
        // of them.
        static Node Film(Sprite film, params IEnumerable<IPiece?> with) => Hall([Screen(film), Seats(), .. with]);
        // The first seven lines come from `places` through Asks, and the last three are written
        // out here. A new page should keep the turn of isFirst, true then false, and an hour no
        // earlier than the page before it. Its answer also needs a case in Comes, or the cousin
        // turns up with an open box.
        var scene = AskOnPages(Place.Hills, "mouse",
            Street(Asks("cinema"), "Two seats and a big cheese, please!", Mood.Day, "cinema", "bank, hospital", true, Film("🦁", Who("rabbit", -330, Pose.Clap), Visits(300))),
            Street(Asks("bank"), "A hundred coins, and one cheese!", Mood.Day, "bank", "shop, hospital", false,
                Inside(Place.Museum, Mood.Day, 0, Who("zarir", -430, Pose.Hold, 1.3f, "🪙").Feels(Feeling.Proud),
                    AsOne(from row in Enumerable.Range(0, 3) from x in SideBySide(5 - row, 160) select Pic("🪙", 380 + x, -340 + row * 110, 180)),
                    Wheel(380, 100, 260))),
            Street(Asks("hospital"), "Bear feels better. He can smell cheese!", Mood.Day, "hospital", "post office, cinema", true,
                Inside(Place.Hospital, Mood.Day, 0, Friend(Doctor, -560, Pose.Hold, 1, -430, "🩹"), Who("bear", -60, Pose.Nose, 1.3f), Wheel(520, -250, 360))),
            Street(Asks("shop"), "Eggs, bread, jam … and who ate the cheese?", Mood.Day, "shop", "hospital, bank", false,
                Inside(Place.Shop, Mood.Day, 200, Visits(-560, Pose.Think), Table(240, -430, 1150, 220), Pic("🥚", -160, -90, 230), Pic("🍞", 140, -50, 320),
                    Pic("jam", 430, -70, 280), Pic("crumbs", 690, -150, 240))),
            Street(Asks("post office"), "This parcel is round. What can it be?", Mood.Evening, "post office", "cinema, hospital", true,
                PostRoom(Mood.Evening, 0, Friend(Postman, -480, Pose.Think, 1.1f, -430, wears: "pilot's cap").Dressed("#3DA66B", "#2F4B80"), Pic("parcel with a bow", 260, -110, 640))),
            Street(Asks("station"), "All aboard! The cheese has a ticket, too.", Mood.Evening, "station", "shop, hospital", false, Lessons.Kit.View(Place.Station, Mood.Evening, 1.3f, 0, 40, Pic("🚂", 160, -80, 760), Visits(-620, Pose.Wave), Wheel(700, -300, 260))),
            Street(Asks("town"), "Hello, town! Everybody is here.", Mood.Evening, "town", "farm, park", true,
                Page(Place.Hills,
                    [.. Road(), .. Roofs(-200, 1.5f), Friend("grandpa", -620, Pose.Wave, 1.1f, -430), Friend("mei", -220, Pose.Cheer, 1.15f, -430), Visits(200),
                        Friend("mum", 640, Pose.Wave, 1.1f, -430)])),
            Street("There are a hundred beds in it, but it isn't a hotel.", "Don't jump on the beds, Cousin!", Mood.Evening, "hospital", "post office, cinema", false,
                Inside(Place.Hospital, Mood.Evening, -200, Pic("🛏️", -480, -200, 700), Pic("🛏️", 420, -200, 700), Cousin(-480, Pose.Cheer, 1.3f).At(-480, -180).Floating().Bobs(0, 110, .3f).Bobs(0, 110, 1).Bobs(0, 110, 1.7f),
                    Friend(Doctor, 0, Pose.Refuse, .95f, -430))),
            Street("Rabbit says, \"The lion is as big as a wall!\" Where is she?", "It's only a film, Rabbit.", Mood.Night, "cinema", "station, bank", true, Film("🦁", Who("rabbit", -430, Pose.Mouth, 1.3f).Feels(Feeling.Scared), Visits(480, Pose.Laugh))),
            Street("And who has Grandma's cheese in her tummy?", "Oops! It was only a little bite.", Mood.Night, "Mouse", "rabbit, pip", false,
                Plots(Mood.Night, Shop, -100, 840, Mouse(150, Pose.Stand, 14, 1.9f).At(150, -470).Feels(Feeling.Shy), Visits(-560, Pose.Mouth).Feels(Feeling.Surprised))));
        // Grandma changes to cheering at 1.6. At 2.6 Mouse gets the cheese and begins to eat in
        // the same moment, so those two numbers belong together.
        return WithCounter(scene, Page(Place.Garden,
            GrandmaMouse(-250, Pose.Clap).Does(Pose.Cheer, 1.6f),
            Big("cheese wheel", 130, -190, 330),
            Cousin(-660, Pose.Cheer, 1.4f),
            Mouse(560, Pose.Stand, 6, 1.4f).Feels(Feeling.Hungry).Does(Pose.Eat, 2.6f).Gets("🧀", 2.6f))).Ends("grandma", "Thank you for the cheese! … Mouse! Not one more bite!");

        // Grandma is the cousin's figure without the straw hat, in other colours and with glasses.
        // As a local function she can stand below the return that uses her.
        static Node GrandmaMouse(float x, Pose pose) =>
            Friend(Visitor, x, pose, 1.4f).Dressed("#9B7BE0", "#5D6FA8").OnFace(Pic("👓", 0, 0, 100), .02f, .6f);
    }
}
