/*
 * Builds a spelling game: the letters of hat, cap and bow lie as cards on hat boxes, pegged cloths
 * and balloons. Sprites are painted under constant names when the module loads, and the scenes ask
 * for them by those names. V6 makes the cards, the questions and one panel per word, and hands
 * them to a C2_L17_V6 component. HatShop, Boat and Present go through ToSpell, which stacks place,
 * holders, the pictures before and after, gaps and answers. Questions and panels follow the same
 * order of words.
 */
namespace Kestova.Camps;

// Owl gets what is spelled: in the hat shop, in a boat and out of a present. There the letters are, too.
public sealed partial class C2_L17
{
    // Her eyes are so large that it sits high up.
    const string OwlsCap = "Owl's cap";

    const string HatBox = "hat box", Pegged = "cloth with pegs", Balloon = "white balloon", GiftBox = "gift box", GiftLid = "lid of a gift box", HatShelves = "shelves of hats";

    /// <summary>
    /// The runtime calls this by itself when the module loads, so it has no caller here.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWhatHoldsLetters()
    {
        Sprite.Paint(OwlsCap, 512, canvas => Drawn.PutAround(canvas, "🧢", 256, 205, 410));
        Sprite.Paint(HatShelves, 1536, PaintHatShelves);
        // These are white, to be dyed.
        Sprite.Paint(HatBox, 512, canvas =>
        {
            using var round = new SKPaint
            {
                BlendMode = SKBlendMode.SrcATop,
                Shader = SKShader.CreateLinearGradient(new(24, 0), new(488, 0),
                    [((SKColor)(Color)"#5B2A6E").WithAlpha(90), SKColors.White.WithAlpha(90), SKColors.Transparent, ((SKColor)(Color)"#5B2A6E").WithAlpha(130)], [0, .28f, .55f, 1], SKShaderTileMode.Clamp),
            };
            // The layer holds only the box, so SrcATop tints its pixels and leaves the empty
            // corners clear. The bright edge and the white spot come after Restore, so the shade
            // doesn't fall on them.
            canvas.SaveLayer();
            Drawn.Fill(canvas, "M 46 120 V 430 Q 256 520 466 430 V 120 Z", Color.White, "#E4DFEA");
            for (var x = 88; x < 460; x += 84) Drawn.Line(canvas, $"M {x} 140 V 436", "#FFFFFFB0", 26);
            Drawn.Fill(canvas, "M 24 84 Q 256 10 488 84 V 160 Q 256 246 24 160 Z", Color.White, "#CFC8DA");
            canvas.DrawRect(0, 0, 512, 512, round);
            canvas.Restore();
            Drawn.Line(canvas, "M 34 92 Q 256 172 478 92", "#FFFFFF90", 8);
            Drawn.Line(canvas, "M 256 336 v .1", Color.White, 210);
        });
        Sprite.Paint(Pegged, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 60 Q 256 90 472 60 L 482 440 Q 400 484 330 452 T 180 456 T 30 440 Z", Color.White, "#D9D9E6");
            Drawn.Line(canvas, "M 90 30 V 100 M 422 30 V 100", "#E8A860", 30);
        });
        Sprite.Paint(Balloon, 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 440 Q 230 470 262 510", "#C9C3D4", 8);
            Drawn.Fill(canvas, "M 226 456 L 256 412 L 286 456 Z", Color.White, "#C9C3D4");
            Ball(canvas, 256, 222, 380, 420, Color.White);
        });
        Sprite.Paint(GiftBox, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 110 300 H 914 V 860 H 110 Z", "#6FC8F5", "#3B86D8");
            // Seven columns and five rows by integer division: i = 9 is column 2, row 1, at 392,
            // 484. The ribbon is drawn next and hides the middle column at 508.
            for (var i = 0; i < 35; i++) Drawn.Line(canvas, $"M {160 + i % 7 * 116} {380 + i / 7 * 104} v .1", "#FFFFFF80", 34);
            Drawn.Fill(canvas, "M 440 300 H 584 V 860 H 440 Z", "#FF7B8F", "#D93A5C");
            Drawn.Line(canvas, "M 110 312 H 914", "#1E4E9640", 24);
        });
        Sprite.Paint(GiftLid, 1024, canvas =>
        {
            // In Present both pictures are 700 wide. The box's top edge, y 300 of 1024, is then
            // 145 above its centre at -110, so at 35. The lid at 60 reaches down to about 13 and
            // closes it, and the dark opening at 34 starts on the same edge. Moving one means
            // moving all three.
            Drawn.Fill(canvas, "M 70 440 H 954 V 580 H 70 Z", "#8FDBFF", "#4A9BE8");
            Drawn.Fill(canvas, "M 430 440 H 594 V 580 H 430 Z", "#FF8FA0", "#E0486A");
        });
    }

    // Hats of all kinds in the light of small lamps.
    static void PaintHatShelves(SKCanvas canvas)
    {
        canvas.Translate(768, 768);
        // World coordinates are squeezed into the square sprite; HatShop stretches it to the
        // world's size again, which undoes that. Here y still grows downwards.
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(7, 7) };
        canvas.SaveLayer(soft);
        string[] hats = ["👒", "witchs-hat", "🎓", "woolly-hat", "👑", "cooks-hat", "paper-hat", "⛑️", "beekeepers-hat", "peaked-cap", "👒", "🎓"];
        foreach (var (i, hat) in hats.Index())
        {
            // Two rows of six, at y -330 and -60. Hats are 210 high, so they end at -225 and 45,
            // just on the two boards drawn below at -215 and 55.
            var (x, y) = (-800 + i % 6 * 320, -330 + i / 6 * 270);
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), 230, [((SKColor)(Color)"#FFD98A").WithAlpha(210), SKColors.Transparent], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(x, y, 230, light);
            Drawn.PutAround(canvas, hat, x, y, 210);
        }
        Drawn.Line(canvas, "M -1000 -215 H 1000 M -1000 55 H 1000", "#A8663F", 30);
        canvas.Restore();
    }

    static readonly Color[] dyes = ["#FFB3C7", "#FFE08A", "#A8E6C0", "#A9D4FF", "#D9BDFF", "#FFC49A", "#9FE3E8", "#FFA9A0"];

    /// <summary>
    /// There are eight dyes, so an index above 7 throws. Holders are numbered across a whole scene,
    /// not per group, to give each its own colour.
    /// </summary>
    static Node Dyed(Sprite what, float x, float y, float size, int dye) =>
        Pic(what, x, y, size).Lit(dyes[dye]);

    public Node V6()
    {
        const float size = 150;
        // Nine characters give eight cards, as a occurs twice: a b c h o p t w. A new word needs
        // its letters added here, or it can't be spelled.
        Node[] letters = [.. "hatcapbow".Distinct().Order().Select(letter => CardNode($"{letter}", size, size))];
        foreach (var letter in letters)
        {
            (letter.Get<Shape>()!.Color, letter.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            letter["face"]["text"].Get<Label>()!.FontSize = 96;
        }
        var row = Later(Group("letters", 0, 0, 0, 0, letters));
        // The panels stand in the order of the problems, and the row of letters comes last, above
        // what holds them.
        return On(Place.Shop, Scene(new C2_L17_V6
        {
            PanelTrans = row,
            cardTransList = letters,
            cards = [.. letters.Select(letter => new Card { _identifier = letter.Name, _rightaudio = Spoken($"{letter.Name.ToUpperInvariant()}!") })],
            // The first word can be copied; the others are only heard.
            problems = [Spelling("hat", $"Spell the word {Marked("hat")}."), Spelling("cap", "Listen, and spell it!", "Cap!"), Spelling("bow", "Listen, and spell it!", "Bow!")],
        }, HatShop(), Later(Boat()), Later(Present()), row));
    }

    /// <summary>
    /// The letters become the answers, "cap" as "c,a,p". With heard set, the word is spoken before
    /// and after the line but isn't in the written text, so it can't be copied.
    /// </summary>
    static Question Spelling(string word, string line, string heard = "")
    {
        var question = Ask(line, string.Join(',', word.ToCharArray()));
        if (heard != "") question._questionAudio = Spoken($"{heard} {line} {heard}");
        return question;
    }

    /// <summary>A word to spell: where it is written, what holds the letters, and what is seen before and after.</summary>
    static Node ToSpell(string word, IEnumerable<IPiece> place, float x, float y, float step, IEnumerable<Node> holders, Node waits, Node found)
    {
        // Both gaps and answers use these places, so a letter lands on its own pill. A pill is .9
        // of a step wide: at step 140 that is 126, with 14 between two.
        float[] gaps = [.. SideBySide(word.Length, step).Select(at => x + at)];
        return Group("panel", 0, 0, World.Width, World.Height,
        [
            .. place,
            Group("holders", 0, 0, 0, 0, holders),
            Named("waits", waits),
            Later("found", found),
            .. gaps.Select(at => Pill("gap", at, y, step * .9f, step * 1.1f, Color.White.Fade(.88f))),
            .. gaps.Select((at, i) => Later($"answer{i}", Text($"{word[i]}", step * .85f, at, y + 4, step, step, Color.Ink, weight: 800))),
        ]);
    }

    // The hat is much too large for her.
    static Node HatShop()
    {
        static Node Hat() => Pic("🎩", -330, 250, 580);
        // The step is 102 rather than 140 because this word is written on the hat. Rows of boxes
        // are 172 apart, the height of a box drawn at 206, (475 - 47) / 512 * 206, so they stand
        // on one another.
        return ToSpell("hat", [new Backdrop(Place.Shop, Mood.Night) { Without = Furnishing.Shelf }, Stretched(HatShelves, 0, 0, World.Width, World.Height)], -330, 320, 102,
            new (float X, float Y)[] { (430, 96), (640, 96), (325, -76), (535, -76), (745, -76), (325, -248), (535, -248), (745, -248) }.Select((at, i) => Dyed(HatBox, at.X, at.Y, 206, i)),
            AsOne(Plank(-330, -120, 34, 420), Oval(-330, -330, 260, 50, "#C98E5C"), Hat(), Friend("owl", -720, Pose.PointUp, 1.1f, -400).Looks(8, 8)),
            AsOne(Friend("owl", -330, Pose.Explain, 1.5f, -490), Hat(), Friend("mouse", 90, Pose.Laugh, .8f)));
    }

    // The sun wants one, too.
    static Node Boat()
    {
        // The owl goes between the boat and its front, so that she sits in it.
        static Node InTheBoat(Node owl) => AsOne(Pic("🌞", 760, 40, 280), Pic("scenery/rowing boat", 0, -170, 860), owl, Pic("scenery/rowing boat front", 0, -170, 860), Pic("seagull", -690, -130, 360));
        // The cord passes x = ±490 at 392. Pegs of cloths hung at 330 reach from about 380 to 403,
        // so they grip it.
        return ToSpell("cap", [new Backdrop(Place.Beach), Cord(Color.White, 6, new(-1000, 430), new(-490, 392), new(0, 420), new(490, 392), new(1000, 430))], 0, -210, 140,
            new[] { -490f, 490 }.SelectMany(x => SideBySide(4, 155).Select(at => x + at)).Select((x, i) => Dyed(Pegged, x, 330, 165, i)),
            AsOne(InTheBoat(Friend("owl", 0, Pose.Eyes, 1.25f, -330)), Pic("🧢", -790, 75, 150)),
            AsOne(InTheBoat(Friend("owl", 0, Pose.Cheer, 1.25f, -330, wears: OwlsCap)), Pic("🧢", 760, 170, 210)));
    }

    // She herself is the present.
    static Node Present() => ToSpell("bow", [new Backdrop(Place.Party, Mood.Evening)], 0, -210, 140,
        new[] { -700f, 700 }.SelectMany(x => InRows(4, 2, 200, 230, x, 150)).Select((at, i) => Dyed(Balloon, at.X, at.Y, 220, i)),
        AsOne(Pic(GiftBox, 0, -110, 700), Pic(GiftLid, 0, 60, 700), Pic(Bow, 0, 230, 360), Friend("mouse", -470, Pose.Pull, .8f)),
        AsOne(
            new Confetti(),
            Cut("M -275 0 L -225 54 H 225 L 275 0 Z", 4, "#1E4E96", "#2F6FC0").At(0, 34),
            Friend("owl", 0, Pose.Cheer, 1.4f, -330, wears: Bow),
            Pic(GiftLid, 470, -300, 620).Turned(-7),
            Pic(GiftBox, 0, -110, 700),
            Friend("mouse", -490, Pose.SitOnTheGround, .85f).Feels(Feeling.Surprised).Looks(8, 8)));
}
