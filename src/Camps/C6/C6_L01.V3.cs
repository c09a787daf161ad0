/*
 * Builds a night street of five houses that is first told about and then asked about, house by
 * house. V3 keeps the sentences, picture and two rooms of a house together in one array entry, and
 * hands the part ten lines in a row, with introSectionCount marking where the telling ends. From
 * then on components do the work: ToldRooms follows the section number and opens the lit room of
 * the house being told, while the mark "right" of a house puts out its window and opens its dark
 * room. RoomOfThePair serves another scene and picks a room by the word on a pair of cards.
 */
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// Cousin is in every house by night, and so is somebody who eats cheese.
public sealed partial class C6_L01
{
    public Node V3()
    {
        static Node Beds(float x, float size) => Pic("🛏️", x, -430 + size * .36f, size);
        // From outside one sees who is still reading in bed.
        static Node AtTheWindow() => AsOne(
            Box(0, 0, 1960, 1120, 0, "#6F83C4", "#46569A"), Pic("🌙", 820, 330, 190),
            Box(0, 80, 1360, 820, 60, "#FFE9A860"), Box(0, 80, 1300, 760, 50, "#F4F7FF", "#B9C6E8").Shaded(14),
            Group("room", 0, 80, 1220, 680, new Mask { Radius = 24 }, Landscape(new(Place.Hospital, Mood.Evening), 1, 0, 60),
                Pic("🛏️", -60, -130, 1000), Pic(Cheese(7), -260, 40, 470), Pic("👓", -275, 50, 250), Pic("📖", 20, -20, 330),
                Friend(Doctor, 440, Pose.Hush, 1, -400)),
            Box(0, -310, 1420, 70, 24, "#F4F7FF", "#A9B8DE").Shaded(12),
            Box(-810, 200, 190, 190, 30, "#F2364D", "#C9203A").Shaded(8), Box(-810, 200, 130, 44, 6, Color.White), Box(-810, 200, 44, 130, 6, Color.White));
        // Rows of 5, 4 and 3 letters, 100 apart: Letters(3) piles up 12, and Letters(1), for the
        // evening, leaves 5.
        static Node Letters(int rows) => AsOne(from row in Enumerable.Range(0, rows) from x in SideBySide(5 - row, 170) select Pic("✉️", 380 + x, -120 + row * 100, 190));
        (string Name, Sprite House, string Told, Node Lit, string Asked, Node Dark)[] houses =
        [
            ("hospital", Hospital, "The doctor is awake. She needs light.",
                Inside(Place.Hospital, Mood.Night, 0, Friend(Doctor, -430, Pose.Hold, 1.1f, -430, "🩹"), Beds(330, 800), Box(-60, 480, 10, 260, 4, "#5A6488"), Pic("💡", -60, 280, 230).Turned(180)),
                "One light stays on all night. Which one?",
                AtTheWindow()),
            ("cinema", Cinema, "The show is starting, and the screen is bright.",
                Hall(Screen("🦄"), Seats(), Who("rabbit", -620, Pose.Clap)),
                "The show is over. Good night, cinema!",
                Hall(Screen("🌙"), Who("rabbit", -400, Pose.Wave).Feels(Feeling.Tired), Friend("mouse", 420, Pose.SitOnTheGround, 1.2f, -230).Floating().Asleep(), Pic("🍿", 420, -250, 440))),
            ("post office", PostOffice, "The postman is still counting his letters.",
                PostRoom(Mood.Night, 0, Friend(Postman, -430, Pose.Count, 1.1f, -430, wears: "pilot's cap").Dressed("#3DA66B", "#2F4B80"), Table(380, -430, 1000, 220), Letters(3)),
                "No more letters today! Sleep well!",
                PostRoom(Mood.Night, -200, Friend(Postman, 380, Pose.Shoulders, 1.1f, -400, wears: "pilot's cap").Dressed("#3DA66B", "#2F4B80").Asleep(), Table(380, -430, 1000, 220), Letters(1), Pic("💤", 640, 300, 200).Comes(.3f), Cousin(-480, Pose.Hush, 1.35f).At(-480, -430))),
            ("shop", Shop, "Somebody needs milk. The shop is open!",
                Inside(Place.Shop, Mood.Evening, 200, Who("panda", -400, Pose.Drink, 1.3f, "🥛"), Table(380, -430, 900, 220), AsOne(SideBySide(3, 260).Select(x => Pic("🥛", 380 + x, -60, 300)))),
                "The milk is all gone. Lights off!",
                Inside(Place.Shop, Mood.Night, 0, Who("panda", -200, Pose.SitOnTheGround, 1.35f).Asleep(), Pic("💤", 120, 280, 200).Comes(.3f), Pic("🥛", 480, -320, 230).Turned(90))),
            ("bank", Bank, "A little mouse is sweeping the bank.",
                Inside(Place.Museum, Mood.Night, -200, Who("mouse", -100, Pose.Sweep, 1.4f), Pic("🪙", 560, -290, 300)),
                "Turn off the light in the bank, please.",
                Inside(Place.Museum, Mood.Night, 200, Box(0, 0, 1960, 1120, 0, "#0C1030B0"), Pic("👀", 0, 60, 420), Pic(Cheese(3), 0, -230, 300))),
        ];
        // The hospital is asked for while other windows are still bright.
        int[] order = [1, 4, 0, 2, 3];
        // The array runs hospital, cinema, post office, shop, bank, so `order` asks for cinema,
        // bank, hospital, post office and shop. Sections count from 0, and introSectionCount is
        // the last told one: 4 here, which makes 5 the first question.
        var part = new C6_L01_V3 { introSectionCount = houses.Length - 1, answerList = [.. order.Select(i => houses[i].Name)] };
        // The told lines must stay in array order, because ToldRooms uses the section number as
        // the index of a room. The questions must run like answerList.
        Tell(part, [.. houses.Select(h => h.Told), .. order.Select(i => houses[i].Asked)]);
        // ToArray builds the houses once. The lines below change single houses by index, and a
        // lazy query would make new ones at each use.
        var street = houses.Select((h, i) =>
        {
            var (x, size) = ((i - 2) * 372f, 430f);
            // A bright copy of the house with a glow, laid over the dimmed one, so hiding this
            // group is enough to darken the house.
            var light = Group("light", 0, 0, size, size, Pill("glow", 0, 0, 460, 460, "#FFE58A55"), Pic(h.House, 0, 0, size));
            h.Lit.Hide();
            h.Dark.Hide();
            // The hospital, i == 0, gets no LightSwitch and so keeps its light when it is found.
            // LooksInside has no `told` here, since ToldRooms opens the lit rooms. The last
            // answer, order[^1], is the shop, whose dark room stays open.
            var house = Group(h.Name, x, -73, 350, 430, new Shape { Color = Color.Clear }, Pic(h.House, 0, 0, size).Lit("#8A94CC"), light,
                Later(Group("right", 0, 0, 350, 430, i == 0 ? null : new LightSwitch { light = light }, new LooksInside { found = h.Dark, staysOpen = i == order[^1] }, new Sparkling())), WrongSign(200));
            // The hospital is told first, so its mark is on from the start.
            house["right"].Active = i == 0;
            return house.Calls(part.buttonCallBack);
        }).ToArray();
        // When the bank is dark, there is a film in the cinema once more.
        street[order[1]]["right"].Get<LightSwitch>()!.again = street[1]["light"];
        // The lit rooms need a parent of their own: ToldRooms hides what isn't its turn on each
        // frame, and would close the dark rooms too.
        var rooms = AsOne(AsOne([new ToldRooms(), .. houses.Select(h => h.Lit)]), AsOne(houses.Select(h => h.Dark)));
        // The rooms lie over the street and must let taps through to the houses.
        rooms.Touchable = false;
        return Scene(part, [Plots(Mood.Night, SideBySide(houses.Length, 372)), Pic("🌙", 780, 380, 190), .. street, rooms]);
    }
}

/// <summary>One looks into the house that is being told about, and into none when they are asked for.</summary>
public sealed class ToldRooms : Component
{
    protected override void OnFrame()
    {
        // -1 fits no child, so the lit rooms are closed once the questions begin.
        if (Node.Above<IntroTapPart>() is { } part) Node.Children.ShowOnly(part.sectionNo <= part.introSectionCount ? part.sectionNo : -1);
    }
}

/// <summary>Shows the room whose name is the word of two cards that have come near.</summary>
public sealed class RoomOfThePair : Component
{
    protected override void OnShown()
    {
        // The word is looked up beside this node, so it has to hang directly under the node that
        // holds "word". It is read when this is shown, and a later change of the text goes
        // unnoticed until the next showing.
        var word = Node.Parent!["word"]["text"].Get<Label>()!.Text;
        foreach (var room in Node.Children) room.Active = room.Name == word;
    }
}
