/*
 * Lets the player build a clown piece by piece from a tray and then wipe him off the board.
 * PaintClown makes the pictures, Clown draws him with a given number of his things, and V4 fills a
 * C5_L11_V4 with problems, slots and panels. The first panel holds paper and face, the second the
 * clothes and the sponge. That script finds its nodes by their index and by being the first child,
 * so the order of the lists in V4 matters.
 */
namespace Kestova.Camps;

// Fox draws a clown, first his face, as large as the board, and then the whole man, who steps out of his paper.
public sealed partial class C5_L11
{
    /// <summary>
    /// Also the first half of a picture's name in PaintClown, so another figure here needs a
    /// "without a face" picture too.
    /// </summary>
    const string Bald = "👨🏻‍🦲";

    /// <summary>
    /// Registers pictures under the names that V4 asks for, so it has to run before they are shown.
    /// </summary>
    static void PaintClown()
    {
        // The white lies on a larger grey sheet, which leaves a rim of 15 at the sides and 10
        // above and below.
        Sprite.Paint("clean paper", () => [Flat("edge", 0, 0, 480, 500, "#8FA0BC", 20), Flat("paper", 0, 0, 450, 480, Color.White, 10)]);
        Sprite.Paint("clown/skin", 512, canvas => Drawn.Put(canvas, Bald + " without a face", 0, 0, 512));
        // Keeps the upper 384 of 512 and so leaves out the lowest quarter, since the mouth is a
        // piece of its own.
        Sprite.Paint("clown/eyes", 512, canvas => Drawn.Part(canvas, "face of a bald man", "M 0 0 H 512 V 384 H 0 Z"));
        // Painted from back to front: lips, dark inside, teeth, tongue. Another order would cover
        // the smaller shapes.
        Sprite.Paint("clown/mouth", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 150 Q 256 250 492 150 Q 470 420 256 420 Q 42 420 20 150 Z", "#FF5A70", "#D9324F");
            Drawn.Fill(canvas, "M 76 198 Q 256 268 436 198 Q 408 372 256 372 Q 104 372 76 198 Z", "#7A1F3D", "#A82F4E");
            Drawn.Fill(canvas, "M 96 206 Q 256 268 416 206 Q 408 250 388 272 Q 256 306 124 272 Q 104 250 96 206 Z", "#FFFFFF", "#E6EBF5");
            Drawn.Fill(canvas, "M 166 346 Q 256 286 346 346 Q 316 372 256 372 Q 196 372 166 346 Z", "#FF9DB0", "#FF7F98");
        });
        Sprite.Paint("clown of chalk", 1024, () => Group("", 0, 0, 1024, 1024, Clown(0, 7, Pose.Wave, 1.32f, -505)));
        // Uses the picture painted just before as a pale shape on white: the gap he leaves when he
        // steps out.
        Sprite.Paint("paper without its clown", 1024, () => Group("", 0, 0, 1024, 1024, Box(0, 0, 1024, 1024, 40, Color.White, "#F3F6FA"), Pic(Silhouette("clown of chalk", "#BFD0E8"), 0, 0, 1000)));
    }

    /// <summary>Has got so many of his seven things: shirt, trousers, a red shoe and a green one, bow tie, hat and balloon.</summary>
    static Node Clown(float x, int things, Pose pose = Pose.Stand, float size = 1.2f, float y = -400)
    {
        // Things count from 1, and what he hasn't got yet stays white. With things = 1 the shirt
        // is yellow, trousers and shoes white.
        Color Once(int thing, Color colour) => things >= thing ? colour : Color.White;
        // The balloon is the seventh thing but is decided first, because what he holds is given
        // when the figure is made.
        var clown = Friend(Bald, x, pose, size * .95f, y, things >= 7 ? "🎈" : null).Feels(Feeling.Happy)
            .Dressed(Once(1, "#FFD23F"), Once(2, "#3F8FE8"), shoes: Once(3, "#E5383B"), otherShoe: Once(4, "#3FA65C"));
        // The result isn't needed, since the pieces are added to clown itself. They don't depend
        // on things: his face is finished before the first of his clothes.
        WithMoustache(Curly(clown, Red).WithGlasses()).Behind(Pic("piece: nose", 0, 0, 0), .13f, .2f);
        if (things >= 5) clown.Behind(Pic("piece: bow tie", 0, 0, 0), .56f, .42f);
        return things >= 6 ? clown.Behind(Pic("piece: hat", 0, 0, 0), -.57f, .36f) : clown;
    }

    /// <summary>
    /// The position in pieces is the question's number, the tray number and the key to Fox's pose,
    /// so a new piece shifts all the numbers after it.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Thing, string Line, Pose Fox)[] pieces =
        [
            ("paper", "clean paper", "Let's draw a clown! First we need a clean sheet of paper.", Pose.Point),
            ("face", "clown/skin", "He has a big round face.", Pose.Head),
            ("eyes", "👀", "Give him two eyes.", Pose.Eyes),
            ("nose", "piece: nose", "A clown has a red nose.", Pose.Nose),
            ("mouth", "clown/mouth", "And he has a very big mouth.", Pose.Mouth),
            ("glasses", "round glasses", "He can't see us! Give him glasses.", Pose.UseATelescope),
            ("hair", $"lent/curly woman/{Red}", "He has curly red hair.", Pose.Head),
            ("moustache", "piece: moustache", "And he has a black moustache.", Pose.Laugh),
            ("shirt", "piece: shirt", "Now his clothes! He has a yellow shirt.", Pose.Point),
            ("trousers", "piece: trousers", "He has blue trousers.", Pose.Knees),
            ("red shoe", "piece: red shoe", "One shoe is red.", Pose.Toes),
            ("green shoe", "piece: green shoe", "And the other shoe is green!", Pose.Dance),
            ("bow tie", "piece: bow tie", "He has a purple bow tie.", Pose.Shoulders),
            ("hat", "piece: hat", "His hat is very small.", Pose.Laugh),
            ("balloon", "piece: balloon", "And he has a balloon for you.", Pose.PointUp),
            ("sponge", "🧽", "Oh no! Uncle is coming! Quick, wipe it off!", Pose.Ears),
        ];
        // Pieces 0 to 7 make the face, 8 to 14 the clothes. The sponge must equal Wiping in
        // C5_L11_V4, which demands 16 questions.
        const int clothes = 8, sponge = 15;
        const float x = 10, y = 76, width = 900, height = 850, head = 880;
        var part = new C5_L11_V4 { intersectionNo = clothes, wrongSign = WrongSign(150) };
        // An answer is "piece,slot". Face pieces have their own slots, all clothes share slot 8
        // and the sponge has 9: "3,3", "12,8", "15,9".
        part.problems = [.. pieces.Select((p, i) => Ask(p.Line, $"{i},{(i == sponge ? 9 : Math.Min(i, clothes))}"))];

        Node Sheet() => Group("sheet", 0, 0, width, height, new Shape { Color = Color.White, Bottom = "#F3F6FA", Radius = 28, Touchable = false });
        // Each slot is as large as the paper, so a piece needn't be dropped exactly where it
        // belongs.
        Node At(int number, params IEnumerable<Node> with) => Group($"place {number}", x, y, width, height, [new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number }, .. with]);
        // Shares of the head's size, so that the face scales as one: the nose's .17 becomes about
        // 150 at 880.
        Node OnFace(Sprite what, float right, float up, float size) => Pic(what, right * head, up * head, size * head);

        // What each of them does when it is there: eyes roll, the nose honks.
        Node[] face =
        [
            OnFace("clown/skin", 0, 0, 1),
            AsOne(OnFace("clown/eyes", 0, 0, 1), OnFace("brows of a bald man", 0, 0, 1).Lit(Brown)).Bobs(26, 0, .2f).Bobs(-26, 0, .6f),
            OnFace("piece: nose", -.121f, -.215f, .17f).Grows(1.5f, .2f, .2f).Grows(1, .5f, .2f),
            OnFace("clown/mouth", -.115f, -.35f, .36f).Grows(1.25f, .2f, .2f).Grows(1, .5f, .2f),
            OnFace("round glasses", -.11f, -.136f, .46f).Wobbles(8, .3f),
            OnFace($"lent/curly woman/{Red}", -.04f, -.016f, .88f).Wobbles(5, .2f).Wobbles(5, .7f),
            OnFace("piece: moustache", -.12f, -.275f, .32f).Wobbles(14, .2f).Wobbles(14, .7f),
        ];
        // The list index is the slot number. Slot 1 brings a sheet of its own because Place hides
        // slot 0, paper and all, once the face is there. Slots 8 and 9 have no "right": Place
        // takes clothes from the second list and calls Wipe for the sponge.
        part.slotItemsList = [At(0, Later("right", AsOne(Sheet()))), Later(At(1, Sheet(), Later("right", AsOne(face[0])))), .. face[1..].Select((piece, i) => At(i + 2, Later("right", AsOne(piece)))), At(8), At(9)];

        // Each thing dresses him anew, and he shows it.
        Pose[] shows = [Pose.Stand, Pose.Shoulders, Pose.Knees, Pose.Dance, Pose.Jump, Pose.Bow, Pose.Head, Pose.Hold];
        Node[] dressed = [.. shows.Select((pose, things) => Clown(x, things, pose, 1.1f, -335))];
        // Each step removes the figure before it: the shirt takes away dressed[0] and shows
        // dressed[1]. That works only with the same nodes, hence the array.
        part.slotItemsListForSecondPanel = [.. dressed[1..].Select((clown, i) => Later(Group(pieces[clothes + i].Name, 0, 0, 0, 0, new Instead { of = dressed[i] }, clown)))];

        Node Tray(params int[] numbers) => part.Tray([.. numbers.Select(i => (i, pieces[i].Thing))]);
        // The picture of the empty place must stay the first child, because Own looks there and
        // Place switches it off after the paper. The tray is mixed but holds each of 0 to 7 once.
        part.firstPanel = Group("the face", 0, 0, 0, 0, [Pic("place for paper", x, y, height), .. part.slotItemsList[..clothes], Tray(3, 0, 6, 2, 7, 1, 4, 5)]);

        var whole = Pic("paper without its clown", x, y, height);
        // Off while he is being dressed. TellQuestion turns it on for the sponge, and Wipe turns
        // it off again.
        whole.Get<Picture>()!.Enabled = false;
        part.objBody = Group("paper", x, y, 0, 0, Sheet());
        part.objHead = AsOne(dressed[0]);
        // Holds slot 9, so the sponge has a place to go only when this is shown.
        part.objWipe = Later(Group("he steps out", 0, 0, 0, 0, part.slotItemsList[9],
            Uncle.Stands(1250, size: 1.05f).WithGlasses().Walks(770), Clown(-430, 7, Pose.Hold, 1.15f, -430), Friend("fox", 400, Pose.Ears, .95f, -430).Feels(Feeling.Scared).Trembles()));
        var ring = Later(Landscape(Place.Circus, 1.25f, 0, 35));
        part.secondPanel = Later(Group("the clothes", 0, 0, 0, 0, [new Brings { what = ring }, whole, part.objBody, part.objHead, .. part.slotItemsListForSecondPanel, part.slotItemsList[8], part.objWipe, Tray(11, 8, 14, 15, 10, 9, 13, 12)]));
        // His paper is clean, but he is here.
        part.animWipe = Later(Group("wiping", x, y, 0, 0,
            Sheet(),
            Big("🫧", 180, 160, 260).Comes(.3f),
            Big("🫧", 300, -120, 280).Comes(.6f),
            Pic("🧽", 300, 230, 260).Moves(0, 120, 0, .25f).Moves(300, 20, .25f, .25f).Moves(0, -80, .5f, .25f).Moves(300, -180, .75f, .25f).Sounds("fx:whoosh", 0)));
        // The empty AsOne stands for the sponge's question, where Fox is already part of objWipe;
        // without it the list would be one short.
        return On(Place.Classroom,
            Scene(part,
                Blackboard("", x, y, 1240, 930), ring,
                part.firstPanel, part.secondPanel, part.animWipe,
                WithEachQuestion([.. pieces[..sponge].Select(p => Friend("fox", 730, p.Fox, .95f)), AsOne()]),
                part.wrongSign, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }
}
