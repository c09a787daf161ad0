/*
 * Builds the story in which Fox and Horse carry a list of five letters through six places. V1
 * fills a C1_L20_V1 with the spoken lines, places, guesses, hints and writing sheets, and puts the
 * same nodes into the scene. Guesses, hints and sheets run parallel: index 0 is empty for the
 * opening line, and 1 to 5 belong to F to J. ChangesSides watches the part's sectionNo frame by
 * frame and mirrors the friends and the board when it changes between odd and even.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// Fox and Horse walk from place to place with a list of letters.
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
        part.places =
        [
            .. new Backdrop[] { new(Place.Shop), new(Place.River), new(Place.Garden, Mood.Evening), new(Place.Farm), new(Place.Snow), new(Place.Playground) }
                .Select((place, i) => Group("place", 0, 0, World.Width, World.Height, Landscape(place, 1.3f, 280, 60))),
        ];
        part.places.ShowOnly(0);
        part.study = Group("shop", 0, 0, World.Width, World.Height, List(400));
        // What Horse thinks of sits on his head.
        const float x = -410, top = 160;
        part.guesses =
        [
            null,
            Later(Friend("🐸", x, Pose.Laugh, .6f, top).Meant()),
            Later(Friend("grandma", x, Pose.Sit, .55f, top - 20).Feels(Feeling.Happy)),
            Later(AsOne(Pic("🎀", 0, 40, 250), Pic("💖", -190, 110, 120).Comes(.5f)).At(x, top)),
            Later(AsOne(Pic("🧊", 0, 90, 260), Pic("💧", -150, -60, 80).Comes(.6f)).At(x, top)),
            Later(Friend("jun", x, Pose.Cheer, .55f, top).Meant()),
        ];
        part.itemsList = [null, .. Words.Select(word =>
        {
            // What Fox really wants jumps onto the list when its letter is written.
            var thing = Later(Pic(word.Picture, 315, 0, 420));
            var letter = ToWrite(LetterOf(word), Is(word), thing);
            // The guide, the sheet and ToWrite must share this one thing, or the finished letter
            // would bring a node that isn't on the sheet.
            letter.Get<LetterGuide>()!.Done.Add(part.Bring, thing);
            return Later(Group(word.Text, 0, 0, 1060, 760, Group("lines", -200, 0, 600, 760, new Paper(), letter), thing));
        })];
        part.hints = [null, .. Words.Select(word => Later(Clay($"{LetterOf(word)}/waves/left", 315, -270, 500).Floating()))];
        var canvas = Canvas(Color.Orange, 16);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        // Both lists are cut from index 1 because their first entry is null; only that makes the !
        // on the items hold.
        part.board = Later(OnPaper(370, 85, 1100, 800, [.. part.hints[1..].Concat(part.itemsList[1..]).Select(i => i!), canvas]));
        part.board.Zoom = .2f;
        // These nodes go into the scene and into ChangesSides alike, so whoever is added here
        // changes sides too, while places and study stay put.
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
        .. Words.Select((word, i) => Clay($"{LetterOf(word)}/{(i % 2 == 0 ? "waves/left" : "hangs/left")}", x + (i % 2 == 0 ? -120 : 130), 215 - i * 155, 330)),
    ]);
}

/// <summary>With every second letter who stood on the left stands on the right.</summary>
public sealed class ChangesSides : Component
{
    public Node[] Pieces = [];

    bool isMirrored;

    protected override void OnFrame()
    {
        // Sections 0 and 1 keep the first arrangement, 2 mirrors it, 3 restores it. Without the
        // flag the negation below would run on each frame, and a piece at 370 would jump between
        // 370 and -370.
        if (Node.Get<IntroPart>()!.sectionNo is var section && (section > 0 && section % 2 == 0) == isMirrored) return;
        isMirrored = !isMirrored;
        foreach (var piece in Pieces) piece.Position = piece.Position with { X = -piece.Position.X };
    }
}
