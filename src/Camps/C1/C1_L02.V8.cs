/*
 * Builds the eighth part, a bus ride with ten stops and a question at each. V8 makes six cards of
 * riders once, and AFewAtATime gets them with the list of who is out at each stop. Landscape, hats
 * and the friends on the roof change with the question. The cards and the windows painted by Bus
 * share the constants for size and spacing, so they stay aligned. stops, hats and climbers run in
 * step and have ten entries each.
 */
namespace Kestova.Camps;

// The bus goes round the world. Who looks out of its four windows changes from place to place.
public sealed partial class C1_L02
{
    // How large a window is, where the first one is, and how far it is to the next.
    const float Window = 372, FirstWindow = -432, ToTheNext = 388;

    public Node V8()
    {
        var part = new C1_L02_V8();
        (string Who, Sprite Treat, int Count)[] riders = [("one boy", "🎈", 1), ("two boys", "🍦", 2), ("three girls", "🍭", 3), ("four girls", "🍓", 4), ("four ducks", "🍪", 4), ("two ducks", "🍪", 2)];
        // The index is what a click hands on and what the Out strings mean: "4,2,0,5" is four
        // ducks, three girls, one boy and two ducks. So a new order of riders changes every stop.
        // Pictures are asked for by name, "two boys" without a hat and "two boys/🧢" with one.
        Node[] all = [.. riders.Select((rider, i) => Group($"card {i}", 0, 50, Window, Window, new Shape { Color = Color.Clear },
            RightMark(Window, Window).With(ForEach(rider.Treat, rider.Count)), WithEachQuestion(hats.Select(hat => Pic(hat == "" ? rider.Who : $"{rider.Who}/{hat}", 0, -8, Window - 20)))).Calls(part.ClickItem, i))];
        (string Line, Backdrop Where, string Out)[] stops =
        [
            ("Hello, bus! Where are the four ducks?", new(Place.River), "4,2,0,5"),
            ("New hats! Where are the two ducks?", new(Place.Farm), "4,0,1,5"),
            ("One, two, three! Three girls!", new(Place.Beach), "1,2,3,4"),
            ("One more girl! Now there are four.", new(Place.Jungle), "5,2,4,3"),
            ("Two boys are saying hello. Find them!", new(Place.Desert), "1,5,2,0"),
            ("Only one boy! Where is he?", new(Place.Mountains), "4,3,0,1"),
            ("Find the two windows with four in them.", new(Place.Snow), "3,0,5,4"),
            ("Girls, girls! Touch both windows.", new(Place.Castle, Mood.Evening), "5,3,1,2"),
            ("Find the two windows with two in them.", new(Place.Hills, Mood.Evening), "5,0,1,2"),
            ("And where are all the boys?", new(Place.Street, Mood.Night), "0,2,4,1"),
        ];
        part.problems = [.. stops.Select(stop => Ask($"<by=mouse>{stop.Line}"))];
        // The slice takes one climber at stop 0 and all ten at stop 9, and only the newest cheers.
        // More stops than climbers would make it throw.
        return On(Place.Street, WithCounter(Scene(part,
        [
            new AFewAtATime { things = all, now = [.. stops.Select(stop => stop.Out)], from = FirstWindow, step = ToTheNext },
            .. all,
            AnswersInPictures.Behind(
                WithEachQuestion(stops.Select(stop => Landscape(stop.Where, 1.2f, 0, 40))),
                Bus(),
                // At each stop one more climbs onto the roof.
                WithEachQuestion(stops.Select((_, stop) => AsOne(climbers[..(stop + 1)].Select((who, i) => Friend(who, -560 + i * 106, i == stop ? Pose.Cheer : Pose.Stand, .34f, 345))))),
                Friend("mouse", -800, Pose.Cheer, .85f, -430)),
            part.wrongSign = WrongSign(180),
        ]), part, Page(Place.Night,
            Pic("🌙", 700, 300, 230),
            BackOfBus().At(-60, 10),
            MouseWith(5, 700, -400, 1.1f, Pose.Wave)))
            .Ends("mouse", "Five, four, three, two, one! Good night!"));
    }

    // Everybody in a window that is found gets one.
    static IEnumerable<Node> ForEach(Sprite treat, int count) => Enumerable.Range(0, count).Select(i =>
        Big(treat, (i % 2 == 0 ? 1 : -1) * Window * .35f, count < 3 ? -60 : i < 2 ? 130 : -130, 130));

    // At each stop they buy hats.
    static readonly string[] hats = ["", "🧢", "👒", "🌺", "🌵", "woolly-hat", "woolly-hat", "paper-crown", "🎀", "nightcap"];

    static readonly string[] climbers = ["🐸", "🐔", "🦀", "🐒", "🐍", "🐐", "🐧", "🦉", "🐌", "🐈"];

    /// <summary>
    /// The windows stand at -432, -44, 344 and 732, at the same height 50 as the cards. Each pane
    /// is 16 larger than a card, which leaves 8 visible on every side. Together they reach from
    /// -626 to 926, just inside the body, which goes from -635 to 935.
    /// </summary>
    static Node Bus() => AsOne(
    [
        Box(150, 20, 1570, 660, 90, "#FFB04A", "#F08A1E"),
        Box(150, -265, 1570, 46, 0, "#FFE9C4", "#F2C98A"),
        .. Enumerable.Range(0, 4).Select(i => Box(FirstWindow + i * ToTheNext, 50, Window + 16, Window + 16, 60, "#DDF3FF", "#A9DCF7").Edged(14, Color.White)),
        .. new[] { -350, 650 }.SelectMany(x => new[] { Oval(x, -320, 190, 190, "#3A425C", "#23293D"), Oval(x, -320, 86, 86, "#F4F7FB", "#C4CEDD") }),
        Pill("light", 925, -200, 60, 80, Color.Yellow),
    ]);
}
