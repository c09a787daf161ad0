using static Kestova.Lessons.ClayLetters;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox and Horse walk from place to place with a list of letters. Each has its picture painted, too.
public sealed partial class C1_L20
{
    public Node V1()
    {
        var part = new C1_L20_V1();
        Tell(part,
            ("fox", "Here is my list, Horse! Guess!"),
            (horse, "F! Do you want a frog?"),
            (horse, "G! Do you want your grandma?"),
            (horse, "H! Do you want me?"),
            (horse, "I! Do you want some ice?"),
            (horse, "J! Do you want Jun?"));
        // One place for each line told above, in the same order, because BeginSection picks it by
        // section number: 0 is the shop and 5 the playground.
        part.places =
        [
            .. new Backdrop[] { new(Place.Shop), new(Place.River), new(Place.Garden, Mood.Evening), new(Place.Farm), new(Place.Snow), new(Place.Playground) }
                .Select((place, i) => Group("place", 0, 0, World.Width, World.Height, Landscape(place, 1.3f, 280, 60))),
        ];
        // Without this all six places would be on view until the first BeginSection.
        part.places.ShowOnly(0);
        part.study = Group("shop", 0, 0, World.Width, World.Height, List(400));
        // What Horse thinks of sits on his head.
        const float x = -410, top = 160;
        // Indexed by section, in the order of the spoken lines: 1 is the frog and 5 is Jun.
        // Section 0 has no guess, hence the null.
        part.guesses =
        [
            null,
            Later(Friend("🐸", x, Pose.Laugh, .6f, top).Meant()),
            Later(Friend("grandma", x, Pose.Sit, .55f, top - 20).Feels(Feeling.Happy)),
            Later(AsOne(Pic("🎀", 0, 40, 250).Floating(), Pic("💖", -190, 110, 120).Comes(.5f)).At(x, top)),
            Later(AsOne(Pic("🧊", 0, 90, 260).Floating(), Pic("💧", -150, -60, 80).Comes(.6f)).At(x, top)),
            Later(Friend("jun", x, Pose.Cheer, .55f, top).Meant()),
        ];
        part.itemsList = [null, .. Words.Select(word =>
        {
            // What Fox really wants jumps onto the list when its letter is written.
            var thing = Later(Pic(word.Picture, 315, 0, 420));
            var letter = ToWrite(LetterOf(word), Is(word), thing);
            // Bring reads where the thing rests, at (315, 0), puts it at (-685, -250) and lets it
            // glide back.
            letter.Get<LetterGuide>()!.Done.Add(part.Bring, thing);
            return Later(Group(word.Text, 0, 0, 1060, 760, Group("lines", -200, 0, 600, 760, new Paper(), letter), thing));
        })];
        var canvas = Canvas(Color.Orange, 16);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        // The null of section 0 is left out, since the paper takes real nodes. All pages share one
        // canvas.
        part.board = Later(OnPaper(370, 85, 1100, 800, [.. part.itemsList[1..].Select(i => i!), canvas]));
        part.board.Zoom = .2f;
        // These same nodes go to ChangesSides and to the scene, so what is mirrored is what is
        // seen. Bring and EndSection use part.fox without a null check, so it has to be set here.
        Node[] there = [part.fox = Friend("fox", -800, Pose.Hold, 1.05f, -430, "📜"), Friend(horse, -440, Pose.Think, 1.05f, -560), .. part.guesses[1..].Select(guess => guess!)];
        return On(Place.Shop, Scene(part,
        [
            new ChangesSides { Pieces = [.. there, part.board] },
            .. part.places,
            .. there,
            part.study,
            part.board,
        ])).Speaks(horse, with: "dad");
    }

    // It reaches down to the floor, and the letters climb about on it.
    Node List(float x) => AsOne(
    [
        Box(x, -30, 560, 1200, 10, "#FFFBF0", "#EFE2C8").Shaded(14),
        .. Words.Select((word, i) => Clay($"{LetterOf(word)}/{(i % 2 == 0 ? "waves/left" : "hangs/left")}", x + (i % 2 == 0 ? -120 : 130), 215 - i * 155, 330).Floating()),
    ]);

    public Node V5()
    {
        var part = new C1_L20_V5 { colours = colours };
        string[] after = ["Yum! I like fish!", "Oh! Now my dress is purple!", "Look! Pip rides the horse!", "Brr! I like ice cream!", "Slurp! All the juice is for me!"];
        string[][] lines = [.. Words.Select(w => new[]
        {
            "What letter is it?",
            $"It's {(w.Text[0] is 'f' or 'h' or 'i' ? "an" : "a")} {LetterOf(w)}. Write it!",
        })];
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Who comes in takes a bite.
        part.itemsList =
        [
            Friend("🦈", 760, Pose.Laugh, 1.15f, -330),
            Friend("mouse", 710, Pose.Eat, 1.45f, -400, "🍇").Dressed("#7A45C0"),
            Friend("pip", 560, Pose.RideAHorse, 1.35f, -380),
            Friend("bear", 770, Pose.Eat, 1.1f, -400, "🍦", "woolly-hat").Trembles(),
            Friend("panda", 770, Pose.Drink, 1.1f, -400, "🧃"),
        ];
        // StepOut shows one of these when its letter is written, and BeginSection hides them all
        // again. Sitting reads them by index, so they must exist before the scene is built.
        part.letters = [.. new[] { "cheers", "waves/right", "runs/right", "stands/right", "cheers" }.Select((does, i) => Later(Clay($"{LetterOf(Words[i])}/{does}/glad", 60, -400, 520).Comes(.1f)))];
        var scene = Scene(part,
            Sitting(0, new(Place.UnderSea), Pic("🐟", 380, 230, 460).Floating(), Friend("🦈", 660, Pose.Stand, .95f, -420)),
            Sitting(1, new(Place.Garden, Mood.Evening), Pic("🍇", 400, 130, 520).Floating(), Friend("mouse", 710, Pose.Beg, 1.45f, -400).Feels(Feeling.Hungry), Near("bough", 640, 400, 1100)),
            Sitting(2, new(Place.Farm), AsOne(), Friend("pip", 560, Pose.Think, 1.15f, -400), Furniture("fence", 640, -230, 1.2f)),
            Sitting(3, new(Place.Snow), Pic("🍦", 420, -90, 560), Friend("bear", 770, Pose.Beg, 1.1f, -400).Feels(Feeling.Hungry)),
            Sitting(4, new(Place.Jungle, Mood.Night), Pic("🧃", 420, -130, 500), Friend("panda", 770, Pose.Beg, 1.1f, -400).Feels(Feeling.Hungry), Near("palm leaves", 720, 360, 900)));
        part.mouseDraw = scene.Add(Canvas(colours[0], 16)).Get<MouseDraw>();
        return On(Place.Farm, scene);

        // In the sand, on a board, in the straw, on the ice, and on the moon.
        static Node WrittenIn(int i, Node letter)
        {
            (Color Top, Color Foot)[] grounds = [("#FFEBBB", "#E8C07C"), ("#E8C9A4", "#B98A62"), ("#FFE995", "#E6B64C"), ("#B5DBF8", "#7DB2E2"), ("#FFE995", "#F0B548")];
            // There is one ground for each word, so i must stay between 0 and 4.
            var (top, foot) = grounds[i];
            return Group("ground", -545, 12, 740, 780,
                new Paper(),
                i == 4 ? Oval(0, 0, 800, 800, top, foot) : Cut("M -330 -300 C -360 -410 -120 -385 40 -380 C 260 -400 390 -380 370 -190 C 395 20 390 210 340 340 C 180 400 -120 390 -280 375 C -400 330 -380 60 -385 -60 Z", 26, top, foot),
                letter);
        }

        // The thing may be an empty AsOne, as for the horse, where nothing is eaten.
        Node Sitting(int i, Backdrop place, Node thing, Node waits, params Node[] around)
        {
            var visitor = Later(part.itemsList[i]!.With(new Instead { of = waits }));
            var letter = ToWrite(LetterOf(Words[i]), after[i], thing, visitor);
            letter.Get<LetterGuide>()!.Done.Add(part.StepOut, part.letters[i]);
            // All that belongs to the page must be in this array. For odd i its X is negated
            // below, so the paper goes from -545 to 545; a piece left out would stay behind on the
            // old side.
            Node[] there = [.. around, thing, waits, WrittenIn(i, letter), visitor, part.letters[i]];
            // It is on one side, and then on the other.
            if (i % 2 == 1) foreach (var piece in there) piece.Position = piece.Position with { X = -piece.Position.X };
            return View(place, 1.15f, 60, 40, there);
        }
    }
}

/// <summary>With every second letter who stood on the left stands on the right.</summary>
public sealed class ChangesSides : Component
{
    /// <summary>
    /// Top pieces only: children keep their place within them, so pictures and letters are not
    /// turned round.
    /// </summary>
    public Node[] Pieces = [];

    bool isMirrored;

    protected override void OnFrame()
    {
        // Mirrored in sections 2 and 4, plain in 0, 1, 3 and 5. The flag lets the flip happen once
        // per change: from 1 to 2 Fox goes from -800 to 800, and from 2 to 3 back again. Going
        // backwards works the same way. The IntroPart must be found on this component's own node.
        if (Node.Get<IntroPart>()!.sectionNo is var section && (section > 0 && section % 2 == 0) == isMirrored) return;
        isMirrored = !isMirrored;
        foreach (var piece in Pieces) piece.Position = piece.Position with { X = -piece.Position.X };
    }
}
