/*
 * Builds a sorting game in which ten things go into a paper bin or a food bin, after a
 * demonstration with two of each kind of piece: bins and things. The index in the table things
 * drives it: the first five rows are paper and the rest food, the item type is the index plus one,
 * and the pictures for right and wrong answers are made per row. A separate order decides when a
 * thing and its question come up.
 */
namespace Kestova.Camps;

// What goes where, and who has been there already.
public sealed partial class C11_L04
{
    const string Blanket = "blanket on the grass";

    [ModuleInitializer]
    internal static void PaintTheBlanket() => Sprite.Paint(Blanket, 768, canvas =>
    {
        // Its far side is narrower.
        canvas.Translate(384, 750);
        // The origin is the middle of the near edge, which therefore keeps its full 752. At the
        // far edge, y = -1010, the divisor is 1 + .0004 * 1010 = 1.404, so the width shrinks to
        // about 536 and the edge lands about 719 up.
        canvas.Concat(SKMatrix.Identity with { Persp1 = -.0004f });
        using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3D6" };
        // The clip is set after the perspective, so its round corners are bent along with the
        // cloth.
        canvas.ClipRoundRect(new(SKRect.Create(-376, -1010, 752, 1010), 30), antialias: true);
        canvas.DrawPaint(paint);
        paint.Color = (Color)"#F0687870";
        // Stripes beyond the cloth are cut off by the clip: the fifth upright one ends exactly at
        // 376, and the sixth crossing one is the last that shows.
        for (var i = 0; i < 10; i++)
        {
            canvas.DrawRect(-376 + i * 168, -1010, 80, 1010, paint);
            canvas.DrawRect(-376, -1010 + i * 180, 752, 90, paint);
        }
    });

    public Node V6()
    {
        static Node Taken(string who, Pose does, Feeling feels, Sprite? holds = null) => Friend(who, 0, does, 1.25f, -360, holds).Feels(feels);
        // What it is, what is said of it, and what becomes of it.
        (string Name, Sprite Picture, string Asks, string Line, Node Ends)[] things =
        [
            ("newspaper", "📰", "An old newspaper.", "Yesterday's news!", Taken("panda", Pose.Hold, Feeling.Surprised, "📰")),
            ("letter", TornLetter, "A torn letter.", "A love letter! Who tore it?", Taken("panda", Pose.Hold, Feeling.Cries, TornLetter)),
            ("cardboard", Sheet, "Flat cardboard.", "It was a box. Then Bear sat on it.", Taken("panda", Pose.Hold, Feeling.Laughs, Sheet)),
            ("ticket", HalfATicket, "Half a ticket.", "The film was great!", Taken("panda", Pose.Hold, Feeling.Proud, HalfATicket)),
            ("paper bag", $"{Bag}/torn", "A torn paper bag.", "It's torn, but still pretty.", Taken("panda", Pose.Hold, Feeling.Proud, $"{Bag}/torn")),
            ("banana", "banana-skin", "A banana skin.", "Careful, don't slip!", Taken("bear", Pose.Hold, Feeling.Surprised, "banana-skin")),
            ("apple", Core, "An apple core.", "A worm was faster than you.", Taken("bear", Pose.Hold, Feeling.Surprised, Core)),
            ("bread", OldBread, "Old bread.", "It's green, and as hard as a stone.", Taken("bear", Pose.Hold, Feeling.Worried, OldBread)),
            ("fish", Bone, "An old fish.", "Quick, hold your nose!", AsOne(Taken("bear", Pose.Nose, Feeling.Worried), Pic(Bone, 560, -60, 520), Pic(Dyed("💨", "#8CCB5A"), 560, 210, 260))),
            ("egg", Shell, "An eggshell.", "Only the shell is left.", AsOne(Taken("bear", Pose.Hold, Feeling.Surprised, Shell), Pic("🐥", 640, -240, 330).Bobs(0, 60, .2f, .4f).Bobs(0, 60, 1, .4f))),
        ];
        const float size = 620, bin = 560, near = 980;
        // Holds each index from 0 to 9 once, or a thing would be missing or asked twice. No bin
        // comes up more than twice running.
        int[] order = [5, 0, 8, 1, 2, 9, 4, 6, 3, 7];
        // This border at five is repeated in the item types given to Taker, 1 to 5 and 6 to 10,
        // and in SpatOut.
        static string BinOf(int thing) => thing < 5 ? "paper" : "food";
        static Node Lawn() => Landscape(new(Place.Garden, Mood.Evening), 1.9f, 0, 420);
        static Node Seated(string name, float x, float size, params IEnumerable<IPiece?> who) => Group(name, x, Feet, 0, 0, [.. Lid(name, size), .. who, .. Front(name, size)]);
        // Without takes there is no SlotPanel, as in the demonstration. The + 40 at the end takes
        // back the group's own -40, so the bin stands at Feet.
        Node Taker(string name, float x, int first, bool takes) => Group(name, x, -40, 470, 600,
            new Shape { Color = Color.Clear },
            takes ? new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 5).Select(i => (Item.ItemType)i)] } : null,
            Seated(name, 0, bin, Friend(name == "food" ? "bear" : "panda", 0, Pose.Mouth, 1, 240).Floating().Feels(Feeling.Yummy)).At(0, Feet + 40));
        // Right: one sees from near what becomes of it.
        Node Kept(int i) => Later(Group($"kept {things[i].Name}", 0, 0, World.Width, World.Height,
            Lawn(), Glow(0, 100, 1700), AsOne(Lid(BinOf(i), near)).At(0, -1000), things[i].Ends, AsOne(Front(BinOf(i), near).Take(4)).At(0, -1000)));
        // Wrong: it is spat out, and whoever likes it catches it.
        Node SpatOut(int i)
        {
            // Paper stands left and food right, as in the exercise. 9 - i falls in the other half
            // of the table, so it names the wrong bin: 0 gives 9, food. For that thing the flight
            // starts at -430 + 800 = 370, close to the wrong bin at 430.
            var (right, wrong) = i < 5 ? (-1, 1) : (1, -1);
            return Later(Group($"spat out {things[i].Name}", 0, 0, World.Width, World.Height,
                Lawn(),
                Seated(BinOf(i), right * 430, 540, Friend(i < 5 ? "panda" : "bear", 0, Pose.Cheer, 1, 310).Floating(), Pic(things[i].Picture, -right * 800, 760, 380).Turns(360, .1f, .9f).Moves(0, 500, .1f, .9f)),
                Seated(BinOf(9 - i), wrong * 430, 540, Friend(i < 5 ? "bear" : "panda", 0, Pose.Refuse, 1, 310).Floating().Feels(Feeling.Angry)), Says("Yuck!", wrong * 430 + 350, 230, 320)));
        }
        // The y passed in sets the place across the board: 60 gives x 114 and -60 gives -114, so
        // the counters stand side by side.
        Node Number(Color colour, Sprite sign, float y) => Group("number", y * 1.9f, 0, 200, 110,
            Pic(sign, -50, 0, 80),
            Text("0", 84, 44, 0, 110, 100, colour, weight: 800));
        var part = new C11_L04_V6 { isTutorial = true };
        Tell(part, [.. things.Select(t => t.Line)]);
        var (right, wrong) = (Number(Color.Green, "👍", 60), Number(Color.Red, "👎", -60));
        (part.correct_text, part.wrong_text) = (right["text"], wrong["text"]);
        (part.firstObj, part.secondObj) = (Taker("paper", -690, 1, takes: false), Taker("food", 690, 6, takes: false));
        // Paper comes first and food second, as with firstObj and secondObj. The scene below takes
        // these same nodes.
        part.movingObjs = [Pic("✉️", -180, -150, 340).Floating(), Pic(Core, 190, -150, 340)];
        part.cursorObj = Finger();
        part.things = [.. order.Select((thing, i) =>
        {
            // The things lie on one spot, and those after the first wait in Later. Banana, index
            // 5, gets type 6, which the food bin accepts.
            var lies = Group(things[thing].Name, 0, -30, size, size,
                new Shape { Color = Color.Clear },
                new Item_C11_L04 { itemType = (Item.ItemType)(thing + 1) },
                // Whoever sorts it has to listen: it comes out of its sack when it is in a bin.
                Pic("sack", 0, 0, size - 60));
            return i == 0 ? lies : Later(lies);
        })];
        // Kept and spatOut follow the table, not order, so their index is the item type minus one.
        part.kept = [.. things.Select((_, i) => Kept(i))];
        part.spatOut = [.. things.Select((_, i) => SpatOut(i))];
        part.questions = [.. order.Select(thing => $"{things[thing].Asks} Which bin does it go in?")];
        // Needs the questions to be set first; clip, question and thing then share one index.
        part.questionClips = [.. part.questions.Select(line => Spoken(line))];
        return On(Place.Garden, Scene(part,
            Group("demonstration", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                part.firstObj,
                part.secondObj,
                .. part.movingObjs,
            ]),
            Later(Group("exercise", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                Taker("paper", -720, 1, takes: true),
                Taker("food", 720, 6, takes: true),
                // What is left of the party lies on a blanket.
                Stretched(Blanket, 0, -10, 1060, 790),
                .. part.things, .. part.kept, .. part.spatOut,
                Panel("board", 565, 465, 440, 110, Color.White, right, wrong),
            ])),
            part.cursorObj));
    }
}
