/*
 * Builds the test page on which four cards are tapped in order and a picture grows with each of
 * them. Every entry of the table holds one question: its line, the four steps in their right
 * order, the place, four pictures and the page that follows. The table is turned into lists that
 * run side by side, so the number of a question finds its answer, pictures and cards alike.
 * GrowsWithEachStep then shows the first picture when a question loads, and the next one after a
 * right pick.
 */
namespace Kestova.Camps;

// What it takes to fly to the moon.
public sealed partial class C10_L25
{
    // Four cards with their words. With each of them it comes nearer, and in the end it happens.
    static Node InFourSteps()
    {
        (string Line, (string Name, Sprite Picture)[] Steps, Backdrop Where, Node[] Grows, Node Then)[] asked =
        [
            ("Let's build a rocket! Measure, saw, nail and paint.", [("measure", "tape-measure"), ("saw", "🪚"), ("nail", "🔨"), ("paint", "🖌️")], Night(Place.Garden),
                [
                    With(Does("bear", Pose.Think), Plank(200, 40, 800, 70), Plank(200, -30, 800, 70)),
                    With(Does("bear", Pose.Kneel), Plank(200, 40, 800, 70), Plank(200, -30, 800, 70), Pic("tape-measure", 60, 170, 210).Moves(430, 170, .1f, 1)),
                    // Short and long ones: one sees already what it's going to be.
                    With(Does("bear", Pose.Push).AtIt(),
                        [.. SideBySide(5, 104).Select((x, i) => Plank(x + 250, -60 + new[] { 90, 150, 200, 150, 90 }[i], 96, new[] { 180, 300, 400, 300, 180 }[i])),
                            Pic("🪚", -170, 160, 260).Bobs(70, 0, .1f, .2f).Bobs(70, 0, .6f, .2f).Bobs(70, 0, 1.1f, .2f)]),
                    // It still has the colour of wood.
                    With(Does("bear", Pose.Push).AtIt(), Pic("cardboard-rocket", 270, 175, 470).Lit("#C79A6B"), Pic("🔨", -60, 210, 220).Wobbles(30, .1f).Wobbles(30, .8f)),
                ],
                Page(Night(Place.Garden),
                    Pic("cardboard-rocket", 260, -20, 860).Comes(.1f),
                    Friend("bear", -540, Pose.Cheer, 1.3f, -430))),
            ("Next, dumplings! Chop, fold, boil and taste.", [("chop", "chopping-board"), ("fold", "🥟"), ("boil", "boiling-pot"), ("taste", "😋")], new(Place.Kitchen),
                [
                    With(Does("panda", Pose.Think), Pic("🥬", 80, 130, 330), Pic("🥕", 420, 130, 330)),
                    With(Does("panda", Pose.Point), Pic("🥗", 250, 130, 400)),
                    With(Does("panda", Pose.Clap), [.. SideBySide(3, 290).Select(x => Pic("🥟", x + 250, 110, 270))]),
                    With(Does("panda", Pose.Cook), Pic("boiling-pot", 300, 170, 430)),
                ],
                Page(Place.Kitchen,
                    Friend("panda", -160, Pose.Eat, 1.5f, -470, "🥟").Feels(Feeling.Yummy),
                    // One was a lot.
                    Pic("🍽️", 460, -230, 460))),
            ("New boots! Factory, container, ship, parcel.", [("factory", "🏭"), ("container", "container"), ("ship", "🚢"), ("parcel", "📦")], new(Place.Beach),
                [
                    With(Does("rabbit", Pose.Toes), Boots(250, 130, 330)),
                    With(Does("rabbit", Pose.Point), Pic("🏭", 330, 170, 460), Boots(-60, 60, 200)),
                    With(Does("rabbit", Pose.Wave), Pic("container", 350, 130, 440), Boots(-60, 60, 200)),
                    With(Does("rabbit", Pose.Jump), Pic("🚢", 350, 170, 460), Boots(-60, 60, 200)),
                ],
                Page(Night(Place.Street),
                    Friend("rabbit", -430, Pose.Cheer, 1.3f, -430),
                    Pic("open-box", 330, -230, 560),
                    Boots(330, 60, 400).Comes(.2f))),
            ("Then to bed! Brush, rinse, dry and sleep.", [("brush", "🪥"), ("rinse", "🥛"), ("dry", "towel"), ("sleep", "pillow")], Night(Place.Bathroom),
                [
                    With(Does("fox", Pose.Eat, "🍫", 0)),
                    With(Does("fox", Pose.BrushTeeth, null, 0), Pic("🫧", 330, 240, 230)),
                    With(Does("fox", Pose.Drink, "🥛", 0), Pic("💦", 300, 220, 200)),
                    With(Does("fox", Pose.Hold, "towel", 0), Pic("✨", 300, 240, 230)),
                ],
                Page(Night(Place.Bedroom),
                    Friend("fox", -60, Pose.SleepInBed, 1.4f, -430),
                    Pic("⏰", 600, 130, 330).Wobbles(14, .4f).Wobbles(14, 1.1f))),
            ("Off we go! Four, three, two …", [("four", "4️⃣"), ("three", "3️⃣"), ("two", "2️⃣"), ("one", "1️⃣")], Night(Place.Hills),
                [Counts("", 0), Counts("4", 1), Counts("3", 2), Counts("2", 3)],
                Page(Night(Place.Hills),
                    Pic("cardboard-rocket", 0, -60, 640).Moves(130, 700, .5f, 1.6f),
                    Pic("☁️", 0, -330, 620).Comes(.3f))),
        ];
        // The answer is the step names in table order, joined by commas, as in
        // "measure,saw,nail,paint"; a name with a comma of its own would look like two. The
        // children of each "made" group must stay in order too, since the part shows child 0 at
        // the start and child pick + 1 after a card. The fourth pick asks for child 4, which is
        // past the four pictures.
        var part = new GrowsWithEachStep
        {
            m_Answer = [.. asked.Select(a => string.Join(',', a.Steps.Select(s => s.Name)))],
            correctDelay = 2.4f,
            made = [.. asked.Select(a => Group("made", 0, -192, 0, 0, a.Grows.Select(Later)).Sized(1.36f))],
        };
        // They lie in another order each time.
        string[] orders = ["2031", "1320", "3102", "0231", "1203"];
        // Each digit is a place in Steps: "2031" lays the rocket's cards out as nail, measure,
        // paint, saw. An order needs each of 0 to 3 once, or a step would have no card. Zip stops
        // at the shorter list, so a new question needs an order too, or cards[q] below would have
        // nothing for it.
        Node[][] cards = [.. asked.Zip(orders, (a, order) => order.Select(step => a.Steps[step - '0']).Zip(SideBySide(4, 460), (step, x) =>
            Panel(step.Name, x, -325, 400, 126, Color.White,
                RightMark(390, 116),
                Pic(step.Picture, -122, 0, 96),
                Text(step.Name, 46, 52, 0, 230, weight: 800),
                WrongSign(150)).Calls(part.OnCardClick)).ToArray())];
        // All 20 cards, four for each question. They are the very nodes that the pages get below,
        // because the arrays above are already filled and don't build them anew.
        part.CardList = [.. cards.SelectMany(own => own)];
        // The page takes part.made[q] itself and not a copy, as the part shows and hides its
        // children. The lines come from the same table, so q means the same question here as in
        // the answers.
        return On(Place.Room, Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select((a, q) =>
                Group("question", 0, 0, World.Width, World.Height, [Raised(a.Where), part.made[q], .. cards[q], Later("then", a.Then)])))))
            .Opens(("fox surprised", "Quick, we need a rocket! Tap four cards in order.", Page(Night(Place.Hills),
                Friend("fox", -430, Pose.PointUp, 1.4f, -430),
                Pic(Moon, 330, 160, 560),
                Pic("🐁", 260, 330, 150))));

        // Stands at the left unless x says otherwise. To give x by its place, holds must be passed
        // first, if only as null, as the fox does in the bathroom.
        static Node Does(string who, Pose pose, Sprite? holds = null, float x = -470) => Friend(who, x, pose, .84f, -30, holds);

        // Each boot stands .36 of its size from the middle: Boots(250, 130, 330) puts them at
        // 131.2 and 368.8. Both are mirrored, so they point the same way, and as one node they can
        // come in together.
        static Node Boots(float x, float y, float size) => AsOne(Pic("🥾", x - size * .36f, y, size).Mirrored(), Pic("🥾", x + size * .36f, y, size).Mirrored());

        // Makes one node of the figure and its things, however many there are. The part counts
        // children to find a picture, so a thing left outside would shift all those after it.
        static Node With(Node who, params IEnumerable<Node> things) => AsOne([who, .. things]);

        // More and more smoke.
        static Node Counts(string number, int clouds) => AsOne(
        [
            Does("mouse", Pose.Wave, null, -520),
            Pic("cardboard-rocket", 0, 170, 460),
            .. Enumerable.Range(0, clouds).Select(i => Pic("☁️", i * 170 - 170, 0, 260)),
            Text(number, 330, 560, 170, 400, color: Color.Yellow, weight: 800),
        ]);
    }
}
