namespace Kestova.Camps;

/// <summary>Letters from a to g and their sounds, and things that fly through the air.</summary>
public sealed class C2_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Catch the ball, bear!", "🥎");

    public override Place[] Places => [Place.Classroom, Place.Playground, Place.Park, Place.LivingRoom, Place.Meadow, Place.Classroom, Place.Party, Place.Playground];

    public override string[] Hosts => ["owl", "fox", "mouse"];

    static readonly (string Letter, string Thing, Sprite Picture, Place Place)[] letters =
    [
        ("a", "apple", "🍎", Place.Garden), ("b", "ball", "⚽", Place.Playground), ("c", "cat", "🐱", Place.LivingRoom), ("d", "dog", "🐶", Place.Park),
        ("e", "egg", "🥚", Place.Farm), ("f", "fish", "🐟", Place.River), ("g", "goat", "🐐", Place.Mountains),
    ];

    static readonly Color[] inks = [Color.Red, Color.Blue, Color.Orange, Color.Green, Color.Purple, "#1FA3B8", "#E0559A"];

    static Node Sheet(string text, Color ink, float x, float y, float size, float height = 0) =>
        Panel("sheet", x, y, size * MathF.Max(1, text.Length * .62f), height > 0 ? height : size, Color.White, new Springy(), Text(text, size * .8f, 0, 0, size * 2, size * 1.1f, ink, weight: 800));

    public Node V1()
    {
        var part = new C2_L03_V1();
        Tell(part, [.. letters.Select(l => $"Big {l.Letter.ToUpperInvariant()}, small {l.Letter}. {l.Letter}, {l.Letter}, {l.Thing}!")]);
        return Scene(part, letters.Select((l, i) =>
        {
            var (big, slides) = (l.Letter.ToUpperInvariant(), new C2_L03_V1_S1 { t_intervals = [1.1f, 1.3f] });
            slides.s_objs =
            [
                Group("big", 0, 0, 0, 0, Sheet(big, inks[i], 150, 110, 600)),
                Group("both", 0, 0, 0, 0, Sheet(big, inks[i], -60, 110, 520), Sheet(l.Letter, inks[i], 500, 60, 400)),
                Group("thing", 0, 0, 0, 0, Sheet(l.Letter, inks[i], -260, 230, 330), Big(l.Picture, 330, 40, 620)),
            ];
            return Page(l.Place, [slides, Friend("owl", -730, i % 2 == 0 ? Pose.Point : Pose.Cheer), .. slides.s_objs]);
        }));
    }

    // What flies from the left to the right.
    static Animator Flight(float from, float to) => new()
    {
        Motions = [new() { Name = "flies", Length = 1.1f, Tracks = [Track.Of("thing", Moves.X, (0, from), (1.1f, to)), Track.Of("thing", Moves.Y, (0, -60), (.5f, 250), (1.1f, -110)), Track.Of("thing", Moves.Turn, (0, 0), (1.1f, -360))] }],
    };

    static Node Flying(string name, float x, float y, float size) => Named(name, Group("", 0, 0, 0, 0, Named("thing", Pic(null, x, y, size))));

    static Node Opening(Sprite thing, out Animator animator) => Group("opening", 0, 0, 0, 0, Pic(thing, -1150, 0, 230), animator = new()
    {
        First = "-",
        Motions = [new() { Name = "opens", Length = 1.3f, Tracks = [Track.Of(thing.Name, Moves.X, (0, -1150), (1.3f, 1150)), Track.Of(thing.Name, Moves.Y, (0, 100), (.3f, -230), (.65f, 150), (1, -230), (1.3f, 60)), Track.Of(thing.Name, Moves.Turn, (0, 0), (1.3f, -720))] }],
    });

    public Node V2()
    {
        (string Thing, Sprite Picture, string Who, string Name)[] throws =
        [
            ("apple", "🍎", "🐜", "ant"), ("ball", "⚽", "bear", "bear"), ("cap", "🧢", "🐱", "cat"), ("doll", "🪆", "🐶", "dog"), ("egg", "🥚", "🐘", "elephant"), ("fish", "🐟", "🐸", "frog"), ("grapes", "🍇", "🐐", "goat"),
        ];
        var hand = Pic(null, -455, -70, 170);
        var part = new C2_L03_V2 { throw_man = new C_Char_Anim_Limit { img = hand.Get<Picture>(), sprites = [null, null, null], intervals = [.3f, .25f, .45f], isInit = true }, catch_parent = Group("catcher", 0, 0, 0, 0) };
        part.data = [.. throws.Select(t => new C2_L03_V2_Data
        {
            throw_man = t.Picture,
            throw_obj = t.Picture,
            catch_man = Group(t.Name, 0, 0, 0, 0, t.Who.Length > 2 || t.Who is "🐱" or "🐶" or "🐸" ? Friend(t.Who, 560, Pose.Stand, t.Name == "bear" ? 1.05f : 1.15f).Does(Pose.Cheer, 1.1f).Gets(t.Picture, 2.4f)
                : Group("", 0, 0, 0, 0, Figure(t.Who, 700, -165, t.Name == "ant" ? 260 : 420), Pic(t.Picture, 533, -143, 215).Comes(2.4f))),
            guidetxt_1 = $"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}.",
            guietxt_2 = $"Catch the {t.Thing}, {t.Name}!",
            sound = Spoken($"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}. Catch the {t.Thing}, {t.Name}!", "fox"),
        })];
        part.sel_objs = [.. throws.Select((t, i) => Later(Sheet($"{t.Thing[0]}", inks[i], 0, 330, 250)))];
        part.throw_obj = Later(Flying("flying", -430, -60, 165));
        part.throw_obj.Add(Flight(-330, 410));
        part.bottom_obj = Later(Flying("on the ground", -430, -270, 165));
        return Scene(part, [new Backdrop(Place.Playground), .. part.sel_objs,
            Group("thrower", 0, 0, 0, 0, part.throw_man, Friend("fox", -640, Pose.Stand, 1.1f).Does(Pose.Toes, .15f).Does(Pose.Hold, .5f).Does(Pose.Point, 1).Does(Pose.Cheer, 2.2f), hand),
            part.catch_parent, part.bottom_obj, part.throw_obj, Opening("⚽", out part.initAnim),
            Later(Group("catchers", 0, 0, 0, 0, part.data.Select(d => d.catch_man)))]);
    }

    public Node V3()
    {
        (string Who, string Name, string Thing, Sprite Picture, Place Place, string Noise, string Sound, Sprite After)[] mishaps =
        [
            ("🐶", "Dog", "drum", "🥁", Place.Street, "Oh! Boom!", "fx:drumroll", "🥁"), ("🐱", "Cat", "cake", "🎂", Place.Kitchen, "Oh! Splat!", "fx:splash", "🍰"), ("bear", "Bear", "ball", "⚽", Place.LivingRoom, "Oh! Bounce, bounce!", "fx:bounce", "⚽"),
            ("fox", "Fox", "fish", "🐟", Place.River, "Oh! Splash!", "fx:splash", "🐟"), ("🐸", "Frog", "flower", "🌻", Place.Garden, "Oh! Plop!", "fx:pop", "🌻"),
        ];
        var part = new C2_L03_V3 { parent = new Node("pictures").Fill() };
        part.data = [.. mishaps.Select(m => new C2_L03_V3_Data
        {
            smile_obj = Page(m.Place, Friend(m.Who, 0, Pose.Hold, 1.3f, holds: m.Picture)),
            drop_obj = Page(m.Place, Friend(m.Who, 0, Pose.Eyes, 1.3f), Pic(m.Picture, 0, -60, 230).Moves(300, -250, .05f, .5f).Turns(-150, .05f, .5f).Sounds(m.Sound, .5f), Big("💥", 330, -120, 260).Comes(.55f)),
            calm_obj = Page(m.Place, Friend(m.Who, 0, Pose.Think, 1.3f).Does(Pose.Cheer, .9f), Pic(m.After, 330, -240, 210), Group("heart", 330, 230, 190, 190, new Picture("💛"), new CharAnim { charSprites = ["💛", "🧡"], anim_interval = .3f })),
            guieTxt_1 = $"{m.Name} has a {m.Thing}.",
            guieTxt_2 = m.Noise,
            sound_1 = Spoken($"{m.Name} has a {m.Thing}.", "mouse"),
            sound_2 = Spoken(m.Noise, m.Who.Length > 2 ? m.Who : "mouse"),
        })];
        part.sels = [.. mishaps.Select((m, i) => Sheet(m.Thing[..1], inks[i], -640, 160, 300))];
        return Scene(part, [new Backdrop(Place.Street), part.parent, .. part.sels, Opening("🥁", out part.initAnim), Later(new Node("looks") { With = { part.data.SelectMany(d => new[] { d.smile_obj, d.drop_obj, d.calm_obj }) } }.Fill())]);
    }

    public Node V4()
    {
        const string buttons = "bagde";
        (string Word, Sprite Picture)[] words = [("bag", "🎒"), ("bed", "🛏️"), ("egg", "🥚"), ("dad", "👨🏻")];
        var written = Text("", 210, 440, 190, 760, 300, Color.Blue, weight: 800);
        var part = new C2_L03_V4 { wrong = "fx:wrong", success = "fx:win", word = written.Get<Label>() };
        part.data = [.. words.Select(w => new C2_L03_V4_Data
        {
            sel_Array = [.. w.Word.Select(letter => buttons.IndexOf(letter))],
            guidetxt = $"{string.Join(", ", w.Word.ToCharArray())}. {char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}!",
            sound = Spoken($"{string.Join(", ", w.Word.ToCharArray())}. {w.Word}!"),
            picture = Later(Big(w.Picture, -190, 190, 400)),
        })];
        part.sel_btns = [.. SideBySide(buttons.Length, 270).Select((x, i) =>
        {
            var (right, wrong) = (RightMark(230, 230), WrongSign(150));
            var letter = new C2_03_V4_Btn_Sel { idx = i, r_Obj = right, x_Obj = wrong, isdisableR = true, isdisableX = true };
            Group($"{buttons[i]}", 195 + x, -190, 230, 230, new Shape { Color = inks[i].Lighter(.2f), Bottom = inks[i], Radius = 60, Lip = 14, Shadow = 10 }, new Button(), letter, right, Text($"{buttons[i]}", 160, 0, 8, 230, 220, Color.White, weight: 800), wrong);
            return letter;
        })];
        part.boarderAnim = Group("hurrah", 0, 0, 0, 0, new PopUp(), Pic("🎉", -560, 330, 240), Pic("🎉", 800, 330, 240), Pic("✨", 440, 390, 190));
        return Scene(part, [new Backdrop(Place.LivingRoom), Friend("mouse", -740, Pose.Point, 1.5f), Panel("card", 195, 190, 1330, 440, Color.White), .. part.data.Select(d => d.picture), written, .. part.sel_btns.Select(b => b.Node), part.boarderAnim]);
    }

    public Node V5()
    {
        Sprite[] pictures = ["🍎", "⚽", "🐱", "🐶", "🥚", "🐟", "🐐", "🎩", "🐞", "jam", "🔑", "🍋", "🥭", "🥜", "🐙", "🍐", "👸🏻", "🐰", "🐍", "🐢", "☂️", "👩🏻‍⚕️", "🐺", "🦊", "🪀", "🦓"];
        string[] words = ["apple", "ball", "cat", "dog", "egg", "fish", "goat", "hat", "insect", "jam", "key", "lemon", "mango", "nut", "octopus", "pear", "queen", "rabbit", "snake", "turtle", "umbrella", "vet", "wolf", "fox", "yo-yo", "zebra"];
        // Seven letters to a phrase, one a beat. The second verse begins a second after the last letter, and with a phrase.
        var (tune, phrases) = (Melody.Named("ring"), "abac");
        var first = tune.PhraseLength - 4 * tune.Beat - 1;
        var part = new C2_L03_V5 { times = [.. Enumerable.Range(0, 26).Select(i => first + i / 7 * tune.PhraseLength + i % 7 * tune.Beat)], song = tune.Music(phrases + phrases, first) };
        part.alphabet_sounds = Spoken(words.Select((word, i) => part.alphabet[i] == "x" ? "x, x. A fox says x!" : $"{word[0]}, {word[0]}, {word}."), "mei");
        part.alphaBtns = [.. words.Select((_, i) =>
        {
            var (row, column, ink) = (i / 9, i % 9, inks[i % 7]);
            var button = new Button();
            Group(part.alphabet[i], (row == 2 ? 97 : 0) - 780 + column * 195, 318 - row * 194, 180, 180, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With = { new Shape { Radius = 44, Shadow = 8 }, Text(part.alphabet[i], 130, 0, 6, 180, 180, ink, weight: 800) } }.Fill(),
                Later(new Node("sel") { With = { new Shape { Color = ink.Lighter(.25f), Bottom = ink, Radius = 44, Shadow = 8 }, new PopUp(), Text(part.alphabet[i], 92, -44, 30, 100, 120, Color.White, weight: 800), Pic(pictures[i], 34, -26, 112) } }.Fill()));
            return button;
        })];
        var singer = Friend("mei", -250, Pose.Cheer, .38f);
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(tune.Word("mei", phrases[i / 7], i % 7, part.alphabet[i].ToUpperInvariant()), at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 640))] };
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        over.Cues[0].Call.Add(part.Next);
        return Scene(part, [new Backdrop(Place.Meadow), .. part.alphaBtns.Select(b => b.Node),
            new Node("choir") { With = { new Dancing { beat = tune.Beat, from = first }, Friend("bear", -480, Pose.Cheer, .32f), singer, Friend("fox", -20, Pose.Cheer, .35f), Friend("jun", 210, Pose.Cheer, .37f), new Animator { Motions = [over] } } }.Fill(),
            new Node("visitor") { With = { mouse, part.mouseAnim, Friend("mouse", 1100, Pose.Hold, .6f, holds: "🔑") } }.Fill()]);
    }

    public Node V6()
    {
        static Node Model(Node with) => Panel("model", -250, 90, 560, 790, Color.White, new Springy(), with);
        static Node Guide(string letter, Color lines, Color ink) => new Node("letter") { With = { new LetterGuide { Text = letter, Pace = 45, Tint = lines, Ink = ink } } }.Fill(30);
        var part = new C2_L03_V6 { obj_parent = new Node("papers").Fill(), writePen = Writing("a", 470, 90, 840, 790) };
        var board = Model(Guide("a", "#4F9677", Color.White));
        board.Get<Shape>()!.Color = "#2F7D5C";
        part.data =
        [
            new()
            {
                letter = "a", _guide_txt = "Look! I write a small a.", _sound_1 = Spoken("Look! I write the small letter a."), _sound_2 = Spoken("Round, up and down! Then you can write, too."),
                guide_obj = board, write_obj = Panel("shown", 470, 90, 840, 790, Color.White, Guide("a", "#D7E6F7", Color.Orange)),
            },
            .. letters.Select((l, i) => new C2_L03_V6_Data
            {
                letter = l.Letter, _guide_txt = $"{l.Letter}, {l.Letter}, {l.Thing}.", _sound_1 = Spoken($"{l.Letter}, {l.Letter}, {l.Thing}. Now write the letter {l.Letter}."), _write_txt = $"Now write {l.Letter}.", start_time_1 = .8f, start_time_2 = 2.6f,
                guide_obj = Model(Group("thing", 0, 0, 560, 790, Text(l.Letter, 330, 0, 170, 500, 360, inks[i], weight: 800), Pic(l.Picture, 0, -180, 330))),
            }),
        ];
        return Scene(part, new Backdrop(Place.Classroom), Friend("owl", -730, Pose.Point), part.obj_parent,
            Later(new Node("looks") { With = { part.writePen, part.data.SelectMany(d => new[] { d.guide_obj, d.write_obj }) } }.Fill()));
    }

    public Node V7()
    {
        const string line = "Every big letter has a small one. Find them!";
        var part = new C2_L03_V7 { intro_txt = line, intro_audio = Spoken(line) };
        return Large(Memory([.. "abdefg".Select(letter => new Word($"{letter}", null!, $"{char.ToUpperInvariant(letter)}", ""))], part: part), 190);
    }

    public Node V8() => Large(ClosingCards([("A", null!), ("a", null!), ("B", null!), ("b", null!), ("ball", "⚽"), ("dog", "🐶"), ("mouse", "🐭"), ("grapes", "🍇")],
        ("Where is the big A?", "A"), ("m, m … Who is it?", "mouse"), ("Where is the small letter b?", "b"), ("Throw it and catch it!", "ball"), ("g, g … What is it?", "grapes"),
        ("Where is the big B?", "B"), ("Oh! Who let the drum fall?", "dog"), ("Where is the small letter a?", "a"), ("Who is small and likes cheese?", "mouse"), ("Catch the ball, Bear! Where is it?", "ball")), 150);
}
