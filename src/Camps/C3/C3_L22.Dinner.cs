/*
 * Serves dinner to ten guests, who are each brought one thing, and lets the table fly off on
 * balloons at the end. Guest, thing, place and balloon share a number from 0 to 9, while the
 * questions are one ahead, because question 0 only shows how it's done. V8 builds all ten places
 * at once, and on each question ThreeGuests shows three of them. Balloon serves both at the table
 * and in UpAndAway.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten guests wait for dinner. With everything that they get a balloon is tied to the table, and the wind takes it a little further.
public sealed partial class C3_L22
{
    /// <summary>
    /// The order is that of things in V8: guests[4] is the fox, and things[4] the chopsticks he
    /// eats with. Both lists, and the lines in them, can only be changed together.
    /// </summary>
    static readonly string[] guests = ["mouse", "rabbit", "bear", "grandma", "fox", "mei", "pip", "panda", "mum", "grandpa"];

    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("plate", PictureOf("plate"), "Mouse needs a plate."),
            ("fork", PictureOf("fork"), "Rabbit can't find her fork."),
            ("glass", PictureOf("glass"), "The glass is for Bear."),
            ("napkin", PictureOf("napkin"), "Grandma wants a napkin."),
            ("chopsticks", "🥢", "Fox eats with chopsticks today."),
            ("pie", PictureOf("pie"), "Mei wants some pie."),
            ("ham", PictureOf("ham"), "Put the ham in front of Pip."),
            ("soup", "🍲", "Panda wants hot soup."),
            ("water", "jug", "Mum is thirsty. Bring the water, please."),
            ("cake", "🍰", "The cake is for Grandpa!"),
        ];
        var part = new C3_L22_V8
        {
            isTutorial = true,
            problems = [Ask("Look! The plate is for Mouse."), .. things.Select(t => Ask(t.Line))],
        };
        static Node Sits(int guest, Pose pose, Feeling feels, Sprite? holds = null)
        {
            // The table is drawn over the guests, so the small ones are made larger and set
            // higher, or it would hide more of them.
            var (size, y) = guests[guest] switch { "mouse" => (1.6f, -450), "pip" or "mei" => (1.4f, -470), _ => (1.22f, -480) };
            return Friend(guests[guest], 0, pose, size, y, holds).Feels(feels).Floating();
        }
        // This chair is only the first one, as ThreeGuests sets x anew on every question. The
        // guest is there twice, begging and then happy with the thing in hand.
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            ThreeGuests.Chairs[i % 3], 30, 400, 400,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Named("Number", AsOne(Sits(i, Pose.Beg, Feeling.Hungry))),
            Later("right", AsOne(Sits(i, Pose.Cheer, Feeling.Yummy, t.Picture)))))];
        // i % 3 gives -470, 0 and 470, so three things that follow each other in the list lie on
        // three different spots.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -470 + i % 3 * 470, -215, 310))];
        // The thing to drag is the first child of its home: the homes go into the scene, the
        // children into the list. The tutorial takes the first of both lists, so they must be
        // filled by now.
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        // There is one for each of the eleven questions. The first two are the same room, since
        // the second question asks again for what the first has shown.
        Backdrop[] ways =
        [
            new(Place.LivingRoom, Mood.Evening), new(Place.LivingRoom, Mood.Evening), new(Place.Garden), new(Place.Street), new(Place.Park), new(Place.River, Mood.Evening),
            new(Place.Farm), new(Place.Beach), new(Place.Mountains), new(Place.Castle, Mood.Evening), new(Place.Circus),
        ];
        // Balloon i is marked with i + 1, the question in which its guest is served. The two sides
        // take turns, and each pair is 62 higher than the one before, up to 90 + 4 * 62 = 338.
        // Balloon itself shifts them sideways by -52, 0, 52, -26 and 26 in turn.
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(ways.Select((way, i) => Landscape(way, 1.4f, i % 3 * 150 - 150, 60))),
            .. guests.Select((_, i) => Named($"balloon {i}", Balloon(i % 2 == 0 ? -820 : 820, 90 + i / 2 * 62, i)).With(answer: i + 1)),
            Group("guests", 0, 0, 0, 0, [new ThreeGuests(), .. part.slotsList]),
            Table(0, -480, 2050),
            FewAtOnce.Of(part.itemsList, homes, 3),
            .. homes,
            part.wrongSign = WrongSign(140),
            part.cursorObj = Finger(),
        ])), part, UpAndAway()).Ends("bear", "Dinner is ready! Oh! Where are we?");
    }

    // Tied to one end of the table.
    static Node Balloon(float x, float y, int number) => AsOne(
        Cord(Color.White, 5, new(x, -200), new(x + (number * 37 % 5 - 2) * 26, y - 60)),
        Pic(Dyed("🎈", Strong[number % Strong.Length]), x + (number * 37 % 5 - 2) * 26, y, 190).Floating());

    static bool IsSmall(string guest) => guest is "mouse" or "pip" or "mei";

    // Above the clouds.
    static Node UpAndAway() => View(new(Place.Hills, Mood.Evening), 1.6f, 0, -320,
        new Confetti(),
        Near("long cloud", -600, 330, 620).Moves(900, 330, 0, 6),
        AsOne(
            AsOne(guests.Select((_, i) => Balloon(i % 2 == 0 ? -740 : 740, 110 + i / 2 * 62, i))),
            AsOne(new[] { "rabbit", "panda", "bear", "grandma", "fox" }.Select((guest, i) => Friend(guest, i * 260 - 520, i % 2 == 0 ? Pose.Cheer : Pose.Mouth, .85f, -165).Feels(i % 2 == 0 ? Feeling.Happy : Feeling.Surprised).Floating())),
            Table(0, -160, 1500),
            AsOne(new Sprite[] { "🍲", "🥧", "🍖", "🍰" }.Select((dish, i) => Pic(dish, i * 260 - 390, 10, 220).Floating()))).Moves(0, 40, .2f, 1).Moves(0, 0, 1.2f, 1).Moves(0, 40, 2.2f, 1).Moves(0, 0, 3.2f, 1),
        Near("cloud", -520, -400, 1100), Near("cloud", 560, -420, 1200), Near("small cloud", 60, -420, 700),
        Friend("🐦", 840, Pose.Fly, .7f, -190).Feels(Feeling.Surprised));
}

/// <summary>Of the guests who is hungry now sits at the table, and two others.</summary>
public sealed class ThreeGuests : OnEachQuestion<QuizPart>
{
    internal static readonly float[] Chairs = [-470, 0, 470];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        // The first question is only shown, and asked again.
        var (guests, now) = (Node.Children, Math.Max(0, asked - 1));
        // Those from the question before may still be sitting there, so all are hidden before
        // three are shown.
        foreach (var guest in guests) guest.Hide();
        for (var i = 0; i < Chairs.Length; i++)
        {
            // It takes the guests now, now + 3 and now + 6, and starts again at the end of the
            // list. On question 5 now is 4, which gives fox, panda and, by 10 % 10, mouse. Ten
            // guests make these three different ones; with three or six a guest would be picked
            // again.
            var guest = guests[(now + i * 3) % guests.Count];
            // The chairs shift along with now: for 4 they are 1, 2 and 0, so the fox sits in the
            // middle, the panda at the right and the mouse at the left. Only x changes, and the
            // height stays.
            guest.LocalPosition = new(Chairs[(i + now) % Chairs.Length], guest.LocalPosition.Y);
            guest.Show();
        }
    }
}
