/*
 * Builds one kitchen scene from ten rows, each with a thing's name, its line, its box, the picture
 * in which it waits and the pieces it plays. The row's index holds everything together: Tell gets
 * the lines in that order, itemsList the things, and FromNear has its pages in the same order.
 * C3_L22_V2 lights itemsList at sectionNo and plays the content of that number, so a row that is
 * moved or added needs its page moved or added as well. After the last line Next sets
 * canClickItem, and from then on ClickItem does the same with the index that was touched.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten things on, under and beside one table. Each does something when it's told about, and whenever it's touched.
public sealed partial class C3_L22
{
    /// <summary>
    /// What belongs to one row has to be moved together, for each place is written out in numbers
    /// of the scene: the fork waits at x -430, its mouse stands at -465, and the fork then moves to
    /// -360. The empty page put after FromNear's ten has index 10, the number that follows the last
    /// line.
    /// </summary>
    public Node V2()
    {
        // Two rows: what stands at the back is seen between what stands in front.
        const float back = -90, front = -240, size = 320;
        // The constant size is what a thing gets when the call names none, here 320. The dumpling
        // asks for 170 and the chair for 520.
        static Node Lies(Sprite thing, float x, float y, float size = size) => Pic(thing, x, y, size).Floating();
        (string Name, string Line, float X, float Y, float Width, float Height, Node Waits, IPiece[] Does)[] all =
        [
            ("table", "This is our table. It has four legs.", 0, -395, 1900, 110, Table(0, -480, 2150),
            [
                Table(0, -480, 2150),
                AsOne(new[] { -780f, -260, 260, 780 }.Select((x, i) => Friend("🐁", x, Pose.Cheer, .7f, -500).Floating().Comes(.1f + i * .2f))),
            ]),
            ("plate", "The plate is white and blue.", -560, back, 230, 240, Lies("plate", -560, back - 70),
                [Lies("plate", -560, back - 70).Turns(360, .1f, .8f).Grows(1.3f, .1f, .6f)]),
            ("fork", "I can eat with a fork.", -430, front, 200, 250, Lies("fork", -430, front),
            [
                Friend("🐁", -465, Pose.Cheer, 1.1f, front - 110).Floating().Comes(.1f),
                Lies("fork", -430, front).Moves(-360, front + 60, .1f, .4f).Wobbles(10, .6f).Wobbles(10, 1.4f),
            ]),
            ("glass", "My glass is empty.", -215, back, 200, 250, Lies("glass", -215, back),
            [
                Lies("glass", -215, back).Turns(180, .2f, .5f).Moves(-215, back + 130, .2f, .4f),
                Pic("💧", -215, back, 80).Floating().Comes(.8f).Moves(-215, back - 80, .9f, .5f),
            ]),
            ("napkin", "Here is a pink napkin.", 0, front, 230, 240, Lies("napkin", 0, front),
            [
                Friend("🐸", 0, Pose.Laugh, .55f, front - 110).Floating(),
                Lies("napkin", 0, front).Moves(0, front + 380, .1f, .5f).Turns(14, .1f, .5f),
            ]),
            ("chopsticks", "I can eat with chopsticks, too.", 215, back, 200, 250, Lies("🥢", 215, back),
            [
                Lies("🥢", 215, back).Wobbles(12, .1f, .15f).Wobbles(12, .8f, .15f),
                Lies("🥟", 205, back - 60, 170).Comes(.1f).Moves(205, back + 200, .5f, .5f),
            ]),
            ("soup", "The soup is hot. Careful!", 430, front, 230, 250, Lies("🍲", 430, front),
            [
                Lies("🍲", 430, front).Trembles(.1f).Trembles(.9f),
                Pic("smoke", 430, front + 190, 220).Floating().Comes(.1f).Moves(450, front + 270, .3f, 1.6f).Grows(1.4f, .3f, 1.6f),
            ]),
            ("pie", "Mum's pie is the best!", 640, back, 240, 240, Lies("🥧", 640, back),
            [
                Lies("🥧", 640, back).Grows(1.3f, .1f, .4f),
                Pic("👑", 640, back + 190, 200).Floating().Comes(.5f),
            ]),
            ("ham", "Mmm! The ham smells so good.", 820, front, 210, 240, Lies("🍖", 820, front),
            [
                Friend("🐕", 800, Pose.Stand, 1, back - 100).Floating().Feels(Feeling.Hungry).Moves(800, back + 60, .1f, .5f),
                Lies("🍖", 820, front),
            ]),
            ("chair", "And here is a chair. What do you like best?", -700, 170, 230, 300, Lies("🪑", -700, 50, 520),
            [
                Lies("🪑", -700, 50, 520),
                Friend("🐈", -700, Pose.Sit, .85f, 30).Floating().Comes(.2f),
            ]),
        ];
        // The part has to exist before the things do, because each of them is given its ClickItem
        // below.
        var part = new C3_L22_V2();
        Tell(part, [.. all.Select(t => t.Line)]);
        // The index runs from 0 for the table to 9 for the chair. The scene below takes the chair
        // first and then the other nine, but the list itself keeps the order of the rows, so the
        // numbers still fit the lines.
        part.itemsList = [.. all.Select((t, i) =>
        {
            // The width grows with the name: "fork" gets 60 + 4 * 26 = 164 and "chopsticks" 320. A
            // word hangs 30 below its box, so the plate, 240 high, has it at -150. Two names are
            // exceptions: the table has its word in the middle, and the chair has it 210 to the
            // side, past the 115 that is half its width.
            var word = Group("word", t.Name == "chair" ? 210 : 0, t.Name switch { "table" => 0, "chair" => 60, _ => -t.Height / 2 - 30 }, 60 + t.Name.Length * 26, 66, new Shape { Color = Color.White, Radius = 33, Shadow = 6 });
            word.Raised = true;
            word.Add(Text(t.Name, 46, 0, 2, word.Width, 66, weight: 800));
            // Not so near that the others can't be touched.
            var thing = Playing(t.Name, t.X, t.Y, t.Width, t.Height, t.Waits, t.Does).Nearer(1);
            // Light shows and hides "right", so the word comes and goes with the shine and needs
            // no code of its own.
            thing["right"].Add(word);
            // While canClickItem is false ClickItem returns at once, so a touch during the telling
            // doesn't move the light away from the thing that is being told.
            return thing.Calls(part.ClickItem, i);
        })];
        // The dog comes up behind the table.
        return On(Place.Kitchen, Scene(part,
        [
            Landscape(new(Place.Kitchen), 1.5f, 0, 20),
            part.itemsList[^1], .. part.itemsList[..^1],
            new Node("from near") { Touchable = false, With = { new PagesOfLines(), FromNear().Append(AsOne()).Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        ]));
    }

    // While they are told, each has a page of its own, and somebody uses it in his own way.
    static Node[] FromNear()
    {
        // Heights on the table are counted from here: the soup is at top + 210, which is -25, and
        // the cherries are at top + 130, which is -105.
        const float top = -235;
        // The order of the nodes puts the guests in behind at the back of the table and the things
        // in on before it. An empty list will do for behind, as on the plate's page.
        static Node AtTable(float zoom, float x, Mood hour, IEnumerable<Node> behind, params IEnumerable<IPiece?> on) => InTheKitchen(zoom, x, hour, [.. behind, Table(0, -480, 2150), .. on]);
        // The shoes on the first page share one sum for picture and sound: shoe i comes and pops
        // at .3 + i * .3, so at .3, .6, .9 and 1.2. Change both, or the pop is heard at another
        // time than the shoe is seen.
        return
        [
            AtHome(1.5f, 200, Mood.Day,
                Pic("table", 130, 37, 900).Floating(),
                AsOne(new Vector2[] { new(-100, -135), new(385, -135), new(-240, -325), new(505, -325) }.Select((at, i) => Pic("👟", at.X, at.Y, 210).Floating().Comes(.3f + i * .3f).Sounds("fx:pop", .3f + i * .3f))),
                Friend("mouse", -700, Pose.Count, 1.1f, -400).FacingRight()),
            // It turns, and she with it.
            AtTable(1.6f, 260, Mood.Day, [], Pic("plate", 0, -30, 780).Floating().Turns(360, .2f, 2.4f), Friend("🐁", 0, Pose.Dance, 1.1f, -150).Floating()),
            AtTable(1.8f, -200, Mood.Day, [Friend("jun", -360, Pose.Clap, 1.35f, -430).FacingRight().Feels(Feeling.Yummy)],
                Pic("🍰", 330, top + 190, 520).Floating(), Pic("fork", 400, 280, 420).Turned(170).Floating().Moves(360, 190, .3f, .4f)),
            AtTable(1.7f, 200, Mood.Day, [], Friend("mouse", 130, Pose.Shrug, 1.15f, top - 20).Floating().Feels(Feeling.Sad),
                Pic("glass", 130, 60, 800).Floating().Lit("#FFFFFFA8"), Pic("💧", 130, 460, 90).Floating().Moves(130, 300, .3f, .5f)),
            AtTable(1.6f, -260, Mood.Evening, [Friend("bear", 100, Pose.Stand, 1.6f, -520).Feels(Feeling.Proud)], Pic("napkin", 100, -110, 480).Floating(), Pic("🍒", -560, top + 130, 260).Floating()),
            AtTable(1.8f, 100, Mood.Evening, [Friend("panda", -360, Pose.Mouth, 1.6f, -520).FacingRight().Feels(Feeling.Yummy)],
                AsOne(Pic("🥢", 130, 130, 620).Floating(), Pic("🥟", -70, -110, 320).Floating()).At(180, 0).Moves(60, 60, .3f, .8f)),
            AtTable(1.7f, -200, Mood.Evening, [Friend("fox", -420, Pose.Refuse, 1.5f, -480).FacingRight().Feels(Feeling.Spicy)],
                Pic("🍲", 290, top + 210, 640).Floating().Trembles(.2f).Trembles(1.1f), Pic("smoke", 290, 330, 330).Floating().Grows(1.3f, .2f, 2)),
            AtTable(1.6f, 260, Mood.Evening, [Friend("mum", -400, Pose.Cheer, 1.3f, -420).Feels(Feeling.Proud)], Pic("🥧", 290, top + 230, 640).Floating(), Pic("👑", 290, 330, 280).Floating().Comes(.5f)),
            AtTable(1.8f, -100, Mood.Night, [Friend("🐕", -420, Pose.Stand, 1.9f, -460).Feels(Feeling.Hungry)], Pic("🍖", 330, top + 230, 620).Floating(), Pic("💛", -60, 330, 160).Floating().Comes(.6f)),
            // Only the cat has one.
            AtHome(1.5f, -200, Mood.Night,
                Pic("🪑", 200, -80, 780),
                Friend("🐈", 190, Pose.Sleep, 1.1f, -110).Floating(),
                Friend("bear", -480, Pose.Beg, 1.3f, -420).FacingRight().Feels(Feeling.Tired)),
        ];
    }
}
