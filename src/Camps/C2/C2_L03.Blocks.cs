/*
 * Sets two games with letters: in V4 buttons spell short words over a lake, and in V8 ten pages
 * ask for letters, friends and things, many of which then fly or get eaten. In V4 one hidden label
 * holds the word spelled so far. Two components read it each frame: BlocksOfTheWord shows its
 * letters on the stones, and HopsOverLetters takes the friend on to the newest. Both have to sit
 * below the node of C2_L03_V4, where they look for the label. CallsOut speaks when the "alive"
 * picture of a word shows.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters are toy blocks: they spell what happens on a small stage, and everything that flies is caught.
public sealed partial class C2_L03
{
    // Where the letters of a word stand in the lake, and how high they are.
    static readonly float[] stones = [-370, -90, 190];

    /// <summary>Where feet stand on a letter.</summary>
    internal static Vector2 OnLetter(int letter) => new(stones[letter], 80);

    public Node V4()
    {
        // A letter's place here is its number throughout, both as idx of its button and in
        // sel_Array: "egg" becomes 4, 2, 2. A letter that isn't here gives -1, so a new word has
        // to use these five or add its own, along with an entry in inks.
        const string buttons = "bagde";
        var written = Text("", 10, 500, 90, 200, 40, Color.Clear);
        var part = new C2_L03_V4 { wrong = "fx:wrong", success = "fx:win", word = written.Get<Label>() };
        // "bag" gets the text "b, a, g. Bag!" and the spoken "b, a, g. bag!", and its picture
        // carries the "alive" scene inside it for later. Words have three letters, one for each
        // stone.
        part.data = [.. new[] { "bag", "bed", "egg", "dad" }.Select(word => new C2_L03_V4_Data
        {
            sel_Array = [.. word.Select(letter => buttons.IndexOf(letter))],
            guidetxt = $"{string.Join(", ", word.ToCharArray())}. {char.ToUpperInvariant(word[0])}{word[1..]}!",
            sound = Spoken($"{string.Join(", ", word.ToCharArray())}. {word}!"),
            picture = Later(new Node(word) { With = { Waits(word), Later("alive", Alive(word)) } }.Fill()),
        })];
        part.sel_btns = [.. SideBySide(buttons.Length, 235).Select((x, i) =>
        {
            var (right, wrong) = (RightMark(190, 190), WrongSign(130));
            // They come one after the other, so that the first picture needn't wait for all of them.
            var letter = new C2_03_V4_Btn_Sel { idx = i, r_Obj = right, x_Obj = wrong, isdisableR = true, isdisableX = true };
            // The result of Group isn't kept, but the call matters: it puts letter on a node, and
            // b.Node below reads that node. The last button, i = 4, comes at .58.
            Group($"{buttons[i]}", x, -275, 190, 190, new Shape { Color = Color.Clear }, new Button(), Oval(0, -84, 260, 54, "#FFFFFF70"), Block(buttons[i], 235).Comes(.1f + i * .12f), letter, right, wrong);
            return letter;
        })];
        part.boarderAnim = Group("hurrah", 0, 0, 0, 0, new PopUp(), Pic("✨", -90, 220, 200));
        // Each place holds its oval first and then one hidden block for each button letter, named
        // by that letter. BlocksOfTheWord relies on both the order and the names.
        return Scene(part,
        [
            .. part.data.Select(d => d.picture),
            Later(written),
            new Node("word") { With = { new BlocksOfTheWord(), stones.Select(x => Group("place", x, -20, 222, 222,
                [Oval(0, -95, 270, 74, "#B9C0CC", "#8D97A8"), .. buttons.Select(letter => Later(Named($"{letter}", AsOne(new PopUp(), Block(letter, 260)))))])) } }.Fill(),
            .. part.sel_btns.Select(b => b.Node),
            part.boarderAnim,
        ]);
    }

    static Node Block(char letter, float size) => Pic($"toy block {letter}", 0, 0, size).Floating();

    // A cube of wood, seen from the left and from above.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintTheBlocks() => Sprite.Paint("toy block", 256, letter =>
    {
        // Only for small letters: 'a' takes ink 0 and 'g' ink 6. A capital gives a negative index
        // and throws.
        var ink = inks[letter[0] - 'a'];
        // The top and the right side come first, the front last. The front's right edge is at 150
        // and the side begins at 140, so the front covers the seam by 10; it overlaps the top in
        // the same way.
        return Group("", 0, 0, 512, 512,
            Cut("M -200 -130 L -130 -205 L 205 -205 L 140 -130 Z", 24, ink.Lighter(.45f)),
            Cut("M 140 -130 L 205 -205 L 205 130 L 140 200 Z", 24, ink.Darker(.25f)),
            Box(-30, -35, 360, 350, 34, ink.Lighter(.14f), ink),
            Text(letter, 290, -30, -14, 360, 350, Color.White, weight: 800));
    });

    // Somebody wants to get over to the other side.
    static Node Lake(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 230,
        [Box(0, -260, 1990, 560, 0, "#62C2F0", "#3C9FD8"), Oval(-860, -95, 560, 200, "#7CC84E", "#5FAE3C"), Oval(730, -95, 760, 220, "#7CC84E", "#5FAE3C"), .. with]);

    /// <summary>
    /// Has to know the same words as Alive and the list in V4. "dad" falls to the last arm, and so
    /// would a new word, without any error.
    /// </summary>
    static Node Waits(string word) => word switch
    {
        "bag" => Lake(new(Place.SchoolYard), Pic("🎒", 680, 160, 520), Hops(Friend("jun", -770, Pose.Eyes, .72f, -70))),
        "bed" => Lake(new(Place.CampSite, Mood.Night), Near("wooden bed", 610, 90, 640), Hops(Friend("bear", -770, Pose.Stand, .62f, -70).Feels(Feeling.Tired))),
        "egg" => Lake(new(Place.Farm), Pic("🥚", 690, 130, 440), Hops(Friend("🐔", -770, Pose.Stand, 1.1f, -70).FacingRight())),
        _ => Lake(new(Place.Hills, Mood.Evening), Friend("dad", 690, Pose.Beckon, 1, -90), Hops(Friend("mei", -770, Pose.Wave, .72f, -70))),
    };

    static Node Hops(Node who) => who.With(new HopsOverLetters());

    // What happens when they are there.
    static Node Alive(string word) => word switch
    {
        "bag" => Lake(new(Place.SchoolYard), Calls("Teddy is in the bag!", "jun"), Pic("🧸", 740, 380, 320).Floating().Bobs(0, 40, .3f), Pic("🎒", 740, 120, 480), Friend("jun", 380, Pose.Laugh, 1.1f, -100)),
        "bed" => Lake(new(Place.CampSite, Mood.Night), Calls("Good night, Bear!", "mei"), Friend("bear", 530, Pose.SleepInBed, 1.1f, -70).Bobs(0, 60, .1f)),
        "egg" => Lake(new(Place.Farm), Calls("Hello, little chick!", "mei"), Friend("🐔", 420, Pose.Cheer, 1.4f, -100).FacingRight(), Pic("🐣", 760, 90, 460, new PopUp())),
        _ => Lake(new(Place.Hills, Mood.Evening), Calls("Hello, Dad!", "mei"), Together("mei", Pose.Hug, "dad", 640, .9f, -80), Pic("❤️", 420, 330, 170).Floating().Comes(.4f)),
    };

    /// <summary>
    /// A node with no picture: it only carries CallsOut, so the line is said when the picture
    /// around it shows, not when the scene is built.
    /// </summary>
    static Node Calls(string line, string who) => new("calls") { With = { new CallsOut { line = line, sound = Spoken(line, who) } } };

    // Letters are as large as friends, and everything is thrown and caught.
    public Node V8()
    {
        const float foot = -430;
        static Node Letter(string letter, float x) => Spot(letter, x, -90, 460, 600, Giant(letter, x, -90, 720));
        // The letter is drawn again as the first piece of the answer, so that it stays while the
        // rest comes in.
        static Node Right(string letter, float x, params IEnumerable<IPiece?> then) => Spot(letter, x, -90, 460, 600, Giant(letter, x, -90, 720), [Giant(letter, x, -90, 720), .. then]);
        // Half the size lifts the thing onto the ground: 330 gives a centre at -265. The answer
        // hands the thing back unchanged.
        static Node Other(string name, Sprite look, float x, float size = 330) => Spot(name, look, x, foot + size * .5f, size, thing => thing);
        static Node Who(string name, string who, float x, float size = 1.1f) => Spot(name, x, -160, 380, 560, Friend(who, x, Pose.Stand, size, foot));

        var apple = Other("apple", "🍎", 720);
        // Made before the pages, since an Instead has to name the same node that its page shows;
        // bear, goat and drum each appear in both places.
        Node bear = Friend("bear", -620, Pose.Catch, 1.25f, foot).FacingRight(), goat = Friend("🐐", -600, Pose.Stand, 1.7f, foot).FacingRight(),
            drum = Near("drum", 0, -250, 600), fox = Friend("fox", -640, Pose.Throw, 1.2f, foot).FacingRight();
        // Timed pieces on a page have to meet. The ball for the bear starts at .1, flies for .6
        // and leaves at .7, the moment the bear gets one. The grapes end their first stretch at
        // .5, where the second begins.
        var quiz = AskOnPages(Place.Playground, "fox",
            new("Big A, small a. Where is the big letter A?", "A", View(Place.Garden, 1.3f, 0, 60, Letter("a", -600),
                Right("A", 30, Pic("🍎", 30, 600, 260).Floating().Moves(30, 250, .1f, .3f).Wobbles(16, .5f), Friend("🐜", 30, Pose.Cheer, .8f, foot)), Letter("B", 640))),
            new("m, m, mouse! Where is she?", "mouse", View(Place.Kitchen, 1.4f, 200, 60, Who("cat", "🐱", -560),
                Spot("mouse", 60, -170, 380, 520, Friend("mouse", 60, Pose.Stand, 1.3f, foot), Friend("mouse", 60, Pose.Eat, 1.4f, foot, "🧀").Feels(Feeling.Yummy)), Who("dog", "🐶", 640))),
            new("b, b, bed! Find the small letter b.", "b", View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 60, Letter("d", -620), Letter("g", 20),
                Spot("b", 620, -90, 460, 600, Giant("b", 620, -90, 720), Giant("b", 620, -90, 720).Wobbles(4, .2f),
                    Pic("nightcap", 540, 225, 290).Floating().Comes(.1f), Pic("💤", 780, 250, 230).Floating().Comes(.3f))).Bare(Furnishing.Bed)),
            new("Kick it to Bear!", "ball", View(Place.Playground, 1.2f, 0, 60, bear, Other("apple", "🍎", -100),
                Spot("ball", 320, -260, 380, 380, Pic("⚽", 320, -250, 360), new Instead { of = bear }, Friend("bear", -620, Pose.Catch, 1.25f, foot).FacingRight().Gets("⚽", .7f),
                    Pic("⚽", 320, -250, 360).Moves(-500, 60, .1f, .6f).Turns(400, .1f, .6f).Leaves(.7f)), Other("egg", "🥚", 740))),
            new("Throw them! The goat opens its mouth.", "grapes", View(Place.Mountains, 1.4f, -200, 60, goat, Other("fish", "🐟", -60), Other("hat", "🎩", 340),
                Spot("grapes", 740, -240, 380, 400, Pic("🍇", 740, -240, 400), new Instead { of = goat },
                    Friend("🐐", -600, Pose.Cheer, 1.7f, foot).FacingRight(), Pic("🍇", 740, -240, 400).Moves(60, 330, .1f, .4f).Moves(-400, 20, .5f, .4f).Grows(.85f, .4f, .5f)))),
            new("b, b, bear! Where is the big letter B?", "B", View(Place.Hills, 1.3f, 0, 60,
                Right("B", -560, Friend("bear", -580, Pose.Cheer, .55f, 170).Floating().Feels(Feeling.Laughs)), Letter("b", 60), Letter("D", 680))),
            new("Boom! Whose drum is this?", "dog", View(Place.Street, 1.4f, 200, 60, drum, Who("cat", "🐱", -640),
                Spot("dog", 640, -160, 420, 560, Friend("🐶", 640, Pose.Stand, 1.1f, foot), new Instead { of = drum },
                    Friend("🐶", 0, Pose.Drum, 1.5f, foot).Feels(Feeling.Laughs), Pic("💥", 380, 260, 260).Floating().Comes(.2f).Sounds("fx:drumroll", .1f)))),
            new("a, a, apple! Now find the small letter a.", "a", View(Place.Farm, 1.2f, 0, 60, Letter("A", -620), Letter("g", 20),
                Right("a", 640, Pic("🍎", 640, 600, 260).Floating().Moves(640, 150, .1f, .3f).Wobbles(16, .5f)))),
            new("She has a key, and she likes cheese.", "mouse", View(Place.Castle, 1.5f, 0, 60, Who("frog", "🐸", -580),
                Spot("mouse", 30, -170, 380, 520, Friend("mouse", 30, Pose.Hold, 1.35f, foot, "🔑"), Pic("🧀", 60, -190, 560), Friend("mouse", 60, Pose.Hold, 1, 20, "🔑").Feels(Feeling.Yummy).Floating()), Who("fox", "fox", 640))),
            new("It's blue and white. Throw it and catch it!", "ball", View(Place.Circus, 1.2f, 0, 60, fox, Other("cake", "🎂", -120),
                Spot("ball", 290, -250, 380, 380, Pic("⚽", 290, -250, 360), new Instead { of = apple }, Friend("🐘", 560, Pose.Cheer, 1.6f, foot), Pic("⚽", 290, -250, 320).Floating().Moves(250, 330, .1f, .4f)), apple)));
        // The balls set off at .2, .5 and .8 and take .5, so they land at .7, 1 and 1.3, just when
        // each bounce sounds.
        return WithCounter(quiz, View(new(Place.Playground, Mood.Evening), 1.3f, 0, 60,
                Friend("fox", -640, Pose.Laugh, 1.15f, foot).FacingRight(),
                Friend("bear", 60, Pose.SitOnTheGround, 1.5f, foot).Feels(Feeling.Surprised),
                AsOne(new[] { -330f, 0, 330 }.Select((x, i) => Pic("⚽", x * 1.4f + 90, 700, 240).Floating().Moves(x * 1.4f + 90, -320, .2f + i * .3f, .5f).Sounds("fx:bounce", .7f + i * .3f))),
                Pic("🎩", 60, 700, 260).Floating().Moves(60, 350, 1.2f, .4f)))
            .Ends("fox", "Catch the ball, Bear! And this one! And this one!");
    }
}

/// <summary>Each letter that is pressed hops onto its stone in the lake.</summary>
public sealed class BlocksOfTheWord : Component
{
    protected override void OnFrame()
    {
        var part = Node.Above<C2_L03_V4>()!;
        var word = part.word!.Text;
        // Runs each frame, so a shorter word hides blocks again. With "ba" the first two stones
        // show b and a and the third nothing. The length check comes first, because a range past
        // the end would throw. Skip(1) leaves the oval alone.
        foreach (var (i, place) in Node.Children.Index())
            foreach (var block in place.Children.Skip(1)) block.Active = i < word.Length && block.Name == word[i..(i + 1)];
    }
}

/// <summary>Hops from letter to letter, as soon as there is one more.</summary>
public sealed class HopsOverLetters : Component
{
    const float Long = .3f;

    int at;
    Vector2 from, to;
    /// <summary>
    /// Start of the hop in World.Time, or 0 while standing still.
    /// </summary>
    double since;

    protected override void OnFrame()
    {
        var letters = Node.Above<C2_L03_V4>()!.word!.Text.Length;
        // Takes off from wherever the friend is now, so a letter that comes in mid-air bends the
        // way instead of making a jump back. The target is the newest letter: two letters lead to
        // stone 1, at (-90, 80).
        if (letters != at)
        {
            (at, from, since) = (letters, Node.Position, World.Time);
            to = C2_L03.OnLetter(letters - 1);
        }
        if (since == 0) return;
        // Runs from 0 to 1 in .3 of World.Time. Min caps it at exactly 1, and the test that ends
        // the hop depends on that.
        var way = Math.Min(1, (float)(World.Time - since) / Long);
        // The extra height is 0 at both ends and 30 halfway, from 120 times .5 times .5, so the
        // friend lands exactly on the target.
        Node.Position = Vector2.Lerp(from, to, way) + new Vector2(0, 120 * way * (1 - way));
        if (way == 1) since = 0;
    }
}

/// <summary>Says its line when it shows.</summary>
public sealed class CallsOut : Component
{
    public string line = "";
    public Clip? sound;

    protected override void OnShown()
    {
        GameManager.instance.ShowDescText(line);
        World.Play(sound);
    }
}
