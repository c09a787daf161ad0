/*
 * Puts the packed things into one picture: a platform, and a train with eight windows. V4 fixes
 * the window positions, then describes the places, the sentences with their things, and the
 * riddles, and gives them to AskedPlaces.Of. What comes back is adjusted by name, so the names
 * must agree: a thing in a window has the same name in its Aboard call, in the part's aboard list
 * and in the riddle that asks for it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All that they took: some of it waits on the platform, the rest looks out of a train with two floors.
public sealed partial class C8_L09
{
    /// <summary>
    /// The helpers share wide, high and windows, and the built node is changed only after
    /// AskedPlaces.Of has made its children.
    /// </summary>
    public Node V4()
    {
        // Eight centres come out, the upper row first: 0 to 3 at y 262, 4 to 7 at y -72. The rows
        // are 334 apart and a window is 310 high, which leaves 24 between them.
        const float wide = 400, high = 310;
        (float X, float Y)[] windows = [.. new[] { 262f, -72 }.SelectMany(y => SideBySide(4, 440).Select(x => (x, y)))];

        // Whoever has the thing looks out of its window.
        Node Aboard(string name, Sprite picture, int window, params IEnumerable<IPiece?> plays)
        {
            // The thing itself is placed on the stage, but the plays count from the middle of the
            // pane, so a passenger at x 0 is in the middle of any window. Things have windows 0 to
            // 6; 7 belongs to the passenger who comes with the train.
            var (x, y) = windows[window];
            return Playing(name, x, y, wide, high, Pic(picture, x, y, 270), Pane(window, plays));
        }

        // The mask's 40 matches the windows painted on the train. The flat pane comes first,
        // because later pieces lie over earlier ones.
        Node Pane(int window, IEnumerable<IPiece?> with) =>
            Group("window", windows[window].X, windows[window].Y, wide, high, [new Mask { Radius = 40 }, Flat("pane", 0, 0, wide, high, "#CDEFFF", 0), .. with]);

        // The y of -245 is below the pane's lower edge at -155, so the mask cuts off what is down
        // there.
        static Node Passenger(string who, Pose pose, float x = 0, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, who is "jun" or "mei" ? .66f : .53f, -245, holds, wears).Meant();

        // These are the names given to Aboard. The loop at the end zooms to 2.2 for them and to 1
        // for the rest, so a thing that changes between platform and train must change here too.
        var part = new C8_L09_V4 { aboard = ["map", "umbrella", "ticket", "toothbrush", "phone", "sandwiches", "bear"] };
        // The train starts inactive under Later, the platform doesn't. The line about taking the
        // camera twice has null, for the camera already has its place.
        var packed = AskedPlaces.Of(part, Place.Station, "We packed for a week. What did we take?",
            [
                Group("places", 0, 0, 0, 0,
                    Group("platform", 0, 0, 0, 0,
                    [
                        Plank(0, 45, 760, 34),
                        Plank(0, -313, 690, 26),
                        .. SideBySide(2, 660).Select(x => Plank(x, -160, 34, 380)),
                    ]),
                    Later(Group("train", 0, 0, 0, 0,
                    [
                        .. SideBySide(6, 310).Select(x => Oval(x, -300, 170, 170, "#4A5570", "#2E3750")),
                        Box(0, 95, 1860, 760, 70, "#F0555A", "#C9323D"),
                        Box(0, 95, 1860, 26, 0, "#FFF3D6", "#E9D2A2"),
                        .. windows.Select(w => Flat("window", w.X, w.Y, wide, high, "#CDEFFF", 40)),
                        Pane(7, [Passenger("zarir", Pose.Wave, wears: "peaked-cap")]),
                    ]))),
            ],
            [
                ("We sat on the suitcase to close it.", Playing("suitcase", -780, -205, 250, 290, Pic("🧳", -780, -205, 300),
                    Pic("🧳", -780, -225, 270), Friend("dad", -760, Pose.Sit, .62f, -270), Pic("💥", -600, -230, 150).Comes(.5f))),
                ("In my passport photo I'm asleep.", Playing("passport", -240, 170, 220, 220, Pic("🛂", -240, 170, 225),
                    Flat("page", -260, 215, 310, 310, Color.White, 20), Pic(Doing("jun", Pose.Sleep), -260, 215, 290))),
                ("The hotel gave us a key as big as a spoon.", Playing("key", 0, 170, 210, 220, Pic("🔑", 0, 170, 225),
                    Pic("🔑", -40, 195, 260), Pic("🥄", 75, 205, 260).Comes(.2f))),
                ("Mum took the camera.", Playing("camera", 250, 160, 230, 220, Pic("📷", 250, 160, 235),
                    Friend("mum", 430, Pose.TakeAPhoto, .95f), Pic("✨", 600, 230, 150).Comes(.5f))),
                ("Dad read the map upside down.", Aboard("map", "🗺️", 0, Passenger("dad", Pose.Think), Pic("🗺️", 0, -90, 190).Turns(180, .2f, .6f))),
                ("It's London, so we took three umbrellas.", Aboard("umbrella", "☂️", 1, SideBySide(3, 120).Select((x, i) => Pic("☂️", x, 20 - i % 2 * 60, 220).Comes(i * .2f)))),
                ("I held the ticket all night.", Aboard("ticket", "🎫", 2, Passenger("jun", Pose.Hold, holds: "🎫").Feels(Feeling.Tired), Pic("🌙", 130, 90, 100).Comes(.3f))),
                ("We forgot one toothbrush. Poor Jun!", Aboard("toothbrush", "🪥", 3, Passenger("jun", Pose.Mouth).Feels(Feeling.Surprised))),
                ("Grandma's voice was in my phone.", Aboard("phone", "📱", 4, Passenger("mei", Pose.Phone, -90), Passenger("grandma", Pose.Phone, 100))),
                ("The sandwiches were gone in five minutes.", Aboard("sandwiches", "🥪", 5, Passenger("dad", Pose.Eat, holds: "🥪").Feels(Feeling.Yummy))),
                ("Teddy had his own seat.", Aboard("bear", "🧸", 6, Pic("💺", 0, -10, 300), Pic("🧸", 24, -25, 200).Hops())),
                ("We took the train at six.", Playing("train", 700, -30, 440, 620, Pic("🚆", 700, -30, 620), Pic("🚆", 700, -30, 620).Trembles(), Pic("clock 6:00", 380, 260, 260).Comes(.1f))),
                ("I wanted a souvenir for Grandma.", Playing("souvenir", -510, -205, 250, 290, Pic(Souvenir, -510, -205, 300), Friend("grandma", -510, Pose.Hold, .9f, holds: Souvenir).Feels(Feeling.Happy))),
                ("\"Who has the camera?\" We took it twice!", null),
                ("The envelope was too small, so I wrote a card.", Playing("envelope", 170, -205, 250, 230, Pic("✉️", 170, -205, 270),
                    Pic(Card, 170, -100, 340).Trembles(), Pic("✉️", 170, -225, 230))),
                ("", Playing("postcard", Card, -155, -205, 290, card => card.Moves(-150, -150, .1f, 1).Grows(1.35f, .1f, 1), Pic("💛", 60, -60, 130).Comes(.3f))),
            ],
            ("\"Turn left!\" he said, and then we were lost. / What did Dad hold?", "map", "There are streets on it."),
            ("He didn't need a ticket, and he looked out all day.", "bear", "He's soft."),
            ("Mum had one, Dad had one, and Jun had a finger.", "toothbrush", "You need it in the evening."),
            ("Mum had one, and Dad had one. / Click, click!", "camera", "It makes pictures."),
            ("It opened room 909.", "key", "It's for a door."),
            ("It's for Grandma, and it's in a box with a ribbon.", "souvenir", "It's a present."),
            ("\"Is that really you?\" asked the man at the airport.", "passport", "It's a small book."),
            ("It has a picture and a stamp. I sent it to Grandma!", "postcard", "It isn't inside a bag."));
        // One looks into the window, and sees the platform whole.
        foreach (var thing in packed["Grid"].Children) thing["right"].Get<ComesNear>()!.Zoom = part.aboard.Contains(thing.Name) ? 2.2f : 1;
        // The button exists only once the page is built, so it is moved here and not in the call
        // above.
        packed["Button"].Position = new(-860, -455);
        return packed;
    }
}
