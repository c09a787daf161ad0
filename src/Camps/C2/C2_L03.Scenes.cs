/*
 * Builds the eight scenes of a lesson on the letters a to g: slides, a throwing game, small
 * mishaps, spelling, an alphabet song, writing, a memory game and a closing quiz. V1 to V6 each
 * make a part, fill it from a table and hand it to Scene along with the nodes it holds; V7 goes
 * through Memory and V8 through Closing. The scenes share the static tables letters and inks,
 * which are matched by index, and helpers that choose by a thing's name. Many seconds in one
 * helper are set to meet those in another, so they have to be changed together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Letters from a to g and their sounds, and things that fly through the air.</summary>
public sealed class C2_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Catch the ball, bear!", "🥎");

    /// <summary>
    /// Eight places for V1 to V8, in that order. V2, V4, V5, V6 and V8 name theirs again in their
    /// own code, so a change here needs one there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Playground,
        Place.Park,
        Place.LivingRoom,
        Place.Meadow,
        Place.Classroom,
        Place.Party,
        Place.Playground,
    ];

    public override string[] Hosts => ["owl", "fox", "mouse"];

    /// <summary>
    /// V1 and V6 take the colour for a letter from inks by its index here, so both tables need the
    /// same length and order.
    /// </summary>
    static readonly (string Letter, string Thing, Sprite Picture, Place Place)[] letters =
    [
        ("a", "apple", "🍎", Place.Garden), ("b", "ball", "⚽", Place.Playground), ("c", "cat", "🐱", Place.LivingRoom), ("d", "dog", "🐶", Place.Park),
        ("e", "egg", "🥚", Place.Farm), ("f", "fish", "🐟", Place.River), ("g", "goat", "🐐", Place.Mountains),
    ];

    /// <summary>
    /// Seven colours for seven letters. V5 has 26 and starts over with i % 7; the other scenes use
    /// the plain index, and an eighth entry in their tables would be out of range.
    /// </summary>
    static readonly Color[] inks = [Color.Red, Color.Blue, Color.Orange, Color.Green, Color.Purple, "#1FA3B8", "#E0559A"];

    /// <summary>
    /// The width grows with the text but is never less than the size: one letter gives max(1, .62),
    /// a square, and two give 1.24 times the size. A height of 0 means as high as the size.
    /// </summary>
    static Node Sheet(string text, Color ink, float x, float y, float size, float height = 0) =>
        Panel("sheet",
            x, y,
            size * MathF.Max(1, text.Length * .62f),
            height > 0 ? height : size, Color.White,
            new Springy(),
            Text(text, size * .8f, 0, 0, size * 2, size * 1.1f, ink, weight: 800));

    public Node V1()
    {
        var part = new C2_L03_V1();
        Tell(part, [.. letters.Select(l => $"Big {l.Letter.ToUpperInvariant()}, small {l.Letter}. {l.Letter}, {l.Letter}, {l.Thing}!")]);
        return Scene(part, letters.Select((l, i) =>
        {
            // The slides change after 1.1 and then 1.3 seconds, so the third, in which the thing
            // moves, begins at 2.4.
            var (big, slides) = (l.Letter.ToUpperInvariant(), new C2_L03_V1_S1 { t_intervals = [1.1f, 1.3f] });
            slides.s_objs =
            [
                Group("big", 0, 0, 0, 0, Sheet(big, inks[i], 150, 110, 600)),
                Group("both", 0, 0, 0, 0, Sheet(big, inks[i], -60, 110, 520), Sheet(l.Letter, inks[i], 500, 60, 400)),
                Group("thing", 0, 0, 0, 0, [Sheet(l.Letter, inks[i], -260, 270, 300), .. Plays(l.Thing)]),
            ];
            return Page(l.Place, [slides, Owl(l.Thing), .. slides.s_objs]);
        }));
    }

    // The third slide comes after 2.4 seconds, and its thing comes to Owl.
    static Node Owl(string thing)
    {
        // Owl's times count from the start of the page and those in Plays from the third slide,
        // 2.4 seconds later. The goat butts at 1.7 and 2.5, and Owl therefore wobbles at 4.1 and
        // 4.9. A change to the intervals in V1 moves each of these meetings.
        var owl = Friend("owl", -690, Pose.Point);
        return thing switch
        {
            "apple" => owl.Does(Pose.PointUp, 3).Does(Pose.Clap, 4.2f),
            "ball" => owl.Does(Pose.Knees, 3).Does(Pose.Kick, 3.9f).Feels(Feeling.Happy, 3.9f),
            "egg" or "fish" => owl.Does(Pose.Eyes, 3.4f).Feels(Feeling.Surprised, 3.4f).Does(Pose.Clap, 4.6f),
            "goat" => owl.Does(Pose.Head, 4).Feels(Feeling.Scared, 4).Wobbles(9, 4.1f).Wobbles(9, 4.9f),
            _ => owl.Does(Pose.Clap, 3.8f).Feels(Feeling.Laughs, 3.8f),
        };
    }

    /// <summary>
    /// Things move to the left, where Owl stands at -690. The ball sets out at .7 for .8 and
    /// arrives at 1.5, which is 3.9 for Owl, the moment of his kick; at 1.8 it flies off to 1200,
    /// out on the right. Egg and chick change places at 1.9, with the pop at the same time.
    /// </summary>
    static Node[] Plays(string thing) => thing switch
    {
        "apple" => [Big("🍎", 330, 40, 560).Moves(-560, 60, .9f, .8f).Grows(.32f, .9f, .8f)],
        "ball" => [Big("⚽", 330, 40, 560).Moves(-490, -270, .7f, .8f).Grows(.3f, .7f, .8f).Turns(400, .7f, .8f).Moves(1200, 300, 1.8f, .9f)],
        "cat" => [Big("🐈", 330, -60, 540).Moves(-330, -120, .7f, 1).Wobbles(-8, 1.8f).Wobbles(-8, 2.6f)],
        "dog" => [Big("🐕", 330, -60, 540).Moves(-1250, -60, .7f, 1.1f).Moves(-280, -100, 1.9f, 1).Wobbles(6, 3)],
        "egg" =>
        [
            Big("🥚", 330, 0, 520).Wobbles(8, .6f).Wobbles(12, 1.2f).Leaves(1.9f),
            Pic("🐣", 330, 0, 560).Comes(1.9f).Sounds("fx:pop", 1.9f).Moves(-330, -150, 2.8f, 1),
        ],
        "fish" =>
        [
            Big("🐟", 330, -60, 480).Moves(0, 330, .9f, .5f).Turns(40, .9f, .5f).Moves(-330, -200, 1.4f, .5f).Turns(-30, 1.4f, .5f).Sounds("fx:splash", 1.9f),
            Pic("💦", -330, -140, 330).Comes(1.9f).Leaves(2.8f),
        ],
        _ => [Big("🐐", 330, -80, 520).Moves(-340, -110, .7f, 1).Wobbles(-7, 1.7f).Wobbles(-7, 2.5f)],
    };

    // What flies from the left to the right.
    static Animator Flight(float from, float to) => new()
    {
        Motions = [new()
        {
            // Each pair is a time and a value. The thing rises from -60 to 250 at .5, sinks to
            // -110 at 1.1, and turns once around on its way. It fades only in the last .06
            // seconds, so that it is gone when it arrives.
            Name = "flies",
            Length = 1.1f,
            Tracks =
            [
                Track.Of("thing", Moves.X, (0, from), (1.1f, to)),
                Track.Of("thing", Moves.Y, (0, -60), (.5f, 250), (1.1f, -110)),
                Track.Of("thing", Moves.Turn, (0, 0), (1.1f, -360)),
                Track.Of("thing", Moves.Opacity, (0, 1), (1.04f, 1), (1.1f, 0)),
            ],
        }],
    };

    // It holds out both hands, and then the thing is in them.
    static Node Catcher(string who, Sprite thing) =>
        Friend(who, 560, Pose.Stand, 1.1f).Does(Pose.PointUp, 1.2f).Gets(thing, 2.4f).Feels(Feeling.Happy, 2.4f);

    // Who has no hands takes it with the trunk, the mouth or the head.
    static Node Animal(Sprite who, float size, float x, float y) => Group("animal", 0, 0, 0, 0,
        Figure(who, 700, Ground + size * .46f, size),
        Pic(who.Name switch { "🐜" => "🍎", "🐘" => "🥚", _ => "🍇" }, x, y, 170).Comes(2.4f));

    /// <summary>
    /// The outer name is the caller's, but the inner node has to be called "thing", since the
    /// tracks in Flight look for that name.
    /// </summary>
    static Node Flying(string name, float x, float y, float size) => Named(name, AsOne(Named("thing", Pic(null, x, y, size))));

    /// <summary>
    /// The animator is made right inside the argument list, so the one that goes into the group is
    /// also the one the caller gets. Its tracks find the picture by the sprite's name. "-" is not
    /// the name of any of its motions, so "opens" is not set as the first.
    /// </summary>
    static Node Opening(Sprite thing, out Animator animator) => Group("opening", 0, 0, 0, 0, Pic(thing, -1150, 0, 230), animator = new()
    {
        First = "-",
        Motions = [new()
        {
            Name = "opens",
            Length = 1.3f,
            Tracks =
            [
                Track.Of(thing.Name, Moves.X, (0, -1150), (1.3f, 1150)),
                Track.Of(thing.Name, Moves.Y, (0, 100), (.3f, -230), (.65f, 150), (1, -230), (1.3f, 60)),
                Track.Of(thing.Name, Moves.Turn, (0, 0), (1.3f, -720)),
            ],
        }],
    });

    /// <summary>
    /// The things go from a to g, and the first letter of each is the one that is shown and spoken.
    /// Keep that order, for the sheets take their colours by index.
    /// </summary>
    public Node V2()
    {
        (string Thing, Sprite Picture, string Call, Node Catcher)[] throws =
        [
            ("apple", "🍎", "Catch the apple, ant!", Animal("🐜", 330, 650, 30).Wobbles(2, 2.5f).Wobbles(2, 3.1f)),
            ("ball", "⚽", "Catch the ball, bear!", Catcher("bear", "⚽")),
            ("cap", "🧢", "I throw it. Catch it, cat!", Catcher("🐱", "🧢")),
            ("doll", "🪆", "Catch the doll, dog!", Catcher("🐶", "🪆")),
            ("egg", "🥚", "Careful, elephant!", Animal("🐘", 470, 480, -190)),
            ("fish", "🐟", "I throw the fish. Hop, frog!", Catcher("🐸", "🐟").Bobs(0, 190, 2, .35f)),
            ("grapes", "🍇", "Open your mouth, goat!", Animal("🐐", 440, 520, 0).Wobbles(-2, 2.6f).Wobbles(-2, 3.3f)),
        ];
        // The hand is made before the part because throw_man needs its Picture, and it is placed
        // beside the fox further down. The three intervals add up to 1 second, when the fox
        // changes to Pose.Point.
        var hand = Pic(null, -455, -70, 170);
        var part = new C2_L03_V2
        {
            throw_man = new C_Char_Anim_Limit
            {
                img = hand.Get<Picture>(),
                sprites = [null, null, null],
                intervals = [.3f, .25f, .45f],
                isInit = true,
            },
            catch_parent = Group("catcher", 0, 0, 0, 0),
        };
        // One table row gives the picture to hand and flight alike, and text and speech from the
        // same words: "a, a, apple." is written, and the fox's voice adds "Catch the apple, ant!".
        part.data = [.. throws.Select(t => new C2_L03_V2_Data
        {
            throw_man = t.Picture,
            throw_obj = t.Picture,
            catch_man = Group("catches", 0, 0, 0, 0, t.Catcher),
            guidetxt_1 = $"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}.",
            guietxt_2 = t.Call,
            sound = Spoken($"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}. {t.Call}", "fox"),
        })];
        part.sel_objs = [.. throws.Select((t, i) => Later(Sheet($"{t.Thing[0]}", inks[i], 0, 330, 250)))];
        // Begins near the fox's hand at -455. The flight added below ends at 410, on the side of
        // the catchers.
        part.throw_obj = Later(Flying("flying", -430, -60, 165));
        part.throw_obj.Add(Flight(-330, 410));
        // It has the same x as the flying one but lies at -270 and gets no Flight.
        part.bottom_obj = Later(Flying("on the ground", -430, -270, 165));
        // Opening sets part.initAnim while this list is being built. The catchers from the data
        // wait in a Later group, and catch_parent starts out empty.
        return Scene(part, [new Backdrop(Place.Playground), .. part.sel_objs,
            Group("thrower", 0, 0, 0, 0,
                part.throw_man,
                Friend("fox", -640, Pose.Stand, 1.1f).Does(Pose.Toes, .15f).Does(Pose.Hold, .5f).Does(Pose.Point, 1).Does(Pose.Cheer, 2.2f),
                hand),
            part.catch_parent, part.bottom_obj, part.throw_obj, Opening("⚽", out part.initAnim),
            Later(Group("catchers", 0, 0, 0, 0, part.data.Select(d => d.catch_man)))]);
    }

    /// <summary>
    /// Each mishap is told in three pages: the friend holds the thing, drops it, and laughs about
    /// it. Drops and After choose by the Thing, so a new row needs a look at both.
    /// </summary>
    public Node V3()
    {
        (string Who, string Name, string Thing, Sprite Picture, Place Place, string Noise, string Sound)[] mishaps =
        [
            ("🐶", "Dog", "drum", "🥁", Place.Street, "Oh! Boom!", "fx:drumroll"),
            ("🐱", "Cat", "cake", "🎂", Place.Kitchen, "Oh! Splat!", "fx:splash"),
            ("bear", "Bear", "ball", "⚽", Place.LivingRoom, "Oh! Bounce, bounce!", "fx:bounce"),
            ("fox", "Fox", "fish", "🐟", Place.River, "Oh! Splash!", "fx:splash"), ("🐸", "Frog", "flower", "🌻", Place.Garden, "Oh! Plop!", "fx:pop"),
        ];
        var part = new C2_L03_V3 { parent = new Node("pictures").Fill() };
        // The noise is spoken by the friend itself if it has a voice name. An animal emoji here is
        // two chars long, so "🐶" falls to the mouse, while "fox" and "bear" are longer than 2 and
        // speak for themselves.
        part.data = [.. mishaps.Select(m => new C2_L03_V3_Data
        {
            smile_obj = Page(m.Place, Friend(m.Who, 0, Pose.Hold, 1.3f, holds: m.Picture).Feels(Feeling.Happy)),
            drop_obj = Page(m.Place, Friend(m.Who, 0, Pose.Eyes, 1.3f).Feels(Feeling.Scared), Drops(m.Thing, m.Picture).Sounds(m.Sound, .5f)),
            calm_obj = Page(m.Place, Friend(m.Who, 0, Pose.Laugh, 1.3f).Does(Pose.Cheer, 1.2f), After(m.Thing, m.Picture)),
            guieTxt_1 = $"{m.Name} has a {m.Thing}.",
            guieTxt_2 = m.Noise,
            sound_1 = Spoken($"{m.Name} has a {m.Thing}.", "mouse"),
            sound_2 = Spoken(m.Noise, m.Who.Length > 2 ? m.Who : "mouse"),
        })];
        // The first letter of the thing, with a colour by row and not by letter: fish and flower
        // both show an f, one green and one purple.
        part.sels = [.. mishaps.Select((m, i) => Sheet(m.Thing[..1], inks[i], -640, 160, 300))];
        // All fifteen pages, three for each mishap, wait under "looks", while the node "pictures",
        // which the part has as its parent, starts out empty.
        return Scene(part,
        [
            new Backdrop(Place.Street),
            part.parent,
            .. part.sels,
            Opening("🥁", out part.initAnim),
            Later(new Node("looks") { With = { part.data.SelectMany(d => new[] { d.smile_obj, d.drop_obj, d.calm_obj }) } }.Fill()),
        ]);
    }

    // The cake flies up and lands on Cat's head, and the fish is back in the river.
    static Node Drops(string thing, Sprite picture) => thing switch
    {
        "cake" => Pic(picture, 0, -60, 260).Moves(0, 480, .05f, .4f).Moves(0, 350, .45f, .3f).Turns(180, .05f, .6f),
        "fish" => Pic(picture, 0, -60, 260).Moves(300, 260, .05f, .4f).Moves(560, -70, .45f, .4f).Turns(200, .05f, .8f),
        "ball" => Pic(picture, 0, -60, 230).Moves(280, -270, .05f, .4f).Moves(400, 60, .45f, .3f).Moves(520, -270, .75f, .3f).Moves(600, -120, 1.05f, .2f).Moves(660, -270, 1.25f, .2f),
        _ => Pic(picture, 0, -60, 260).Moves(340, -240, .05f, .5f).Turns(-150, .05f, .5f),
    };

    /// <summary>
    /// Each thing lies about where Drops let go of it, so the two pages join. The ball ends at 660
    /// in both, and the cake at 350, upside down. The cake's wobble is therefore given as 172,
    /// which is 8 short of its turn of 180. The flower takes the last arm, at 340.
    /// </summary>
    static Node After(string thing, Sprite picture) => thing switch
    {
        "cake" => Pic(picture, 0, 350, 260).Turned(180).Wobbles(172, .4f),
        "fish" => Group("swims", 560, -80, 0, 0, Pic(picture, 0, 0, 260).Wobbles(20, .2f).Wobbles(20, .9f), Pic("💦", 150, 60, 150)),
        "drum" => Pic(picture, 340, -240, 260).Turned(-150),
        _ => Pic(picture, thing == "ball" ? 660 : 340, -255, 230),
    };

    public Node V4()
    {
        // The place of a letter in this string is the idx of its button, and words are kept as
        // such numbers: "bed" becomes 0, 4, 3 and "egg" 4, 2, 2. A word with a letter that is not
        // here would get -1, so add the letter first.
        const string buttons = "bagde";
        (string Word, Sprite Picture)[] words = [("bag", "🎒"), ("bed", "🛏️"), ("egg", "🥚"), ("dad", "👨🏻")];
        // Empty at the start. The part holds its Label as word, and the node itself is placed over
        // the card below.
        var written = Text("", 210, 440, 190, 760, 300, Color.Blue, weight: 800);
        var part = new C2_L03_V4 { wrong = "fx:wrong", success = "fx:win", word = written.Get<Label>() };
        // The letters are spelled out before the word, as in "b, a, g. Bag!". The picture for the
        // finished word is a child of its group under the name "alive", held back by Later.
        part.data = [.. words.Select(w => new C2_L03_V4_Data
        {
            sel_Array = [.. w.Word.Select(letter => buttons.IndexOf(letter))],
            guidetxt = $"{string.Join(", ", w.Word.ToCharArray())}. {char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}!",
            sound = Spoken($"{string.Join(", ", w.Word.ToCharArray())}. {w.Word}!"),
            picture = Later(Group(w.Word, -190, 190, 0, 0, Big(w.Picture, 0, 0, 400), Later("alive", Alive(w.Word)))),
        })];
        // The index i ties it all together: it picks the letter and the colour, and as idx it is
        // what sel_Array refers to. Steps of 270 with buttons 230 wide leave gaps of 40.
        part.sel_btns = [.. SideBySide(buttons.Length, 270).Select((x, i) =>
        {
            var (right, wrong) = (RightMark(230, 230), WrongSign(150));
            var letter = new C2_03_V4_Btn_Sel { idx = i, r_Obj = right, x_Obj = wrong, isdisableR = true, isdisableX = true };
            // The group isn't kept in a variable, because letter is put into it and leads back to
            // it: the scene takes its buttons from b.Node.
            Group($"{buttons[i]}",
                195 + x, -190, 230, 230,
                new Shape { Color = inks[i].Lighter(.2f), Bottom = inks[i], Radius = 60, Lip = 14, Shadow = 10 },
                new Button(),
                letter, right,
                Text($"{buttons[i]}", 160, 0, 8, 230, 220, Color.White, weight: 800),
                wrong);
            return letter;
        })];
        part.boarderAnim = Group("hurrah", 0, 0, 0, 0, new PopUp(), Pic("🎉", -560, 330, 240), Pic("🎉", 800, 330, 240), Pic("✨", 440, 390, 190));
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            Friend("mouse", -740, Pose.Point, 1.5f),
            Panel("card", 195, 190, 1330, 440, Color.White),
            .. part.data.Select(d => d.picture),
            written,
            .. part.sel_btns.Select(b => b.Node),
            part.boarderAnim,
        ]);
    }

    // What happens when its word is written.
    static Node Alive(string word) => word switch
    {
        "bag" => AsOne(Friend("teddy", 0, Pose.Wave, .62f, -40).Bobs(0, 30, .3f), Pic("🎒", 0, -60, 290)),
        "bed" => Friend("bear", 0, Pose.SleepInBed, .56f, -170),
        "egg" => Pic("🐣", 0, 0, 390, new PopUp()),
        _ => Friend("dad", 0, Pose.Wave, .56f, -205),
    };

    /// <summary>
    /// Pictures and words are two lists of 26 in the order of the alphabet, matched by index, so
    /// one can't be changed without the other.
    /// </summary>
    public Node V5()
    {
        Sprite[] pictures =
        [
            "🍎",
            "⚽",
            "🐱",
            "🐶",
            "🥚",
            "🐟",
            "🐐",
            "🎩",
            "🐞",
            "jam",
            "🔑",
            "🍋",
            "🐭",
            "🥜",
            "🐙",
            "🍐",
            "👸🏻",
            "🐰",
            "🐍",
            "🐢",
            "☂️",
            "👩🏻‍⚕️",
            "🐺",
            "🦊",
            "🪀",
            "🦓",
        ];
        // The first letter is the one spoken, with one exception: fox stands at index 23 for x,
        // and gets its own sentence below.
        string[] words =
        [
            "apple",
            "ball",
            "cat",
            "dog",
            "egg",
            "fish",
            "goat",
            "hat",
            "insect",
            "jam",
            "key",
            "lemon",
            "mouse",
            "nut",
            "octopus",
            "pear",
            "queen",
            "rabbit",
            "snake",
            "turtle",
            "umbrella",
            "vet",
            "wolf",
            "fox",
            "yo-yo",
            "zebra",
        ];
        // Seven letters to a phrase, one a beat. The second verse begins a second after the last letter, and with a phrase.
        var (tune, phrases) = (Melody.Named("ring"), "abac");
        // Z is the fifth letter of the fourth phrase and comes at first + 3 phrases + 4 beats. If
        // the times start over 1 second later, A comes after another first, and that has to be
        // first + 4 phrases. With a beat of .5 and a phrase of 4, say, first is 1, Z comes at 15,
        // the new start at 16 and A at 17, which is 1 + 16.
        var first = tune.PhraseLength - 4 * tune.Beat - 1;
        // Whole division gives the phrase and the remainder the beat: i, at index 8, is the second
        // beat of the second phrase. The music has the four phrases twice, for two verses.
        var part = new C2_L03_V5
        {
            times = [.. Enumerable.Range(0, 26).Select(i => first + i / 7 * tune.PhraseLength + i % 7 * tune.Beat)],
            song = tune.Music(phrases + phrases, first),
        };
        // Needs part.alphabet, so the part comes first. The usual sentence is built from the word,
        // "b, b, ball.", which would make x an f.
        part.alphabet_sounds = Spoken(
            words.Select((word, i) => part.alphabet[i] == "x" ? "x, x. A fox says x!" : $"{word[0]}, {word[0]}, {word}."),
            "mei");
        part.alphaBtns = [.. words.Select((_, i) =>
        {
            // Rows of nine, nine and eight. k, at index 10, is in row 1, column 1, and so at -585,
            // 124.
            var (row, column, ink) = (i / 9, i % 9, inks[i % 7]);
            var button = new Button();
            // The last row is one button short and moves by 97, about half a step, to stay in the
            // middle. A chosen button grows from 180 to 238, and in the top row it sits 28 lower,
            // which keeps its upper edge at 409.
            Group(part.alphabet[i], (row == 2 ? 97 : 0) - 780 + column * 195, 318 - row * 194, 180, 180, button, new C2_L03_V5_Btn_Sel { idx = i },
                new Node("default") { With =
                {
                    new Shape { Radius = 44, Shadow = 8 },
                    Text(part.alphabet[i], 130, 0, 6, 180, 180, ink, weight: 800),
                } }.Fill(),
                // It comes forward, so that its picture can be seen.
                Later(Group("sel", 0, row == 0 ? -28 : 0, 238, 238,
                    new Shape { Color = ink.Lighter(.25f), Bottom = ink, Radius = 56, Shadow = 8 },
                    new PopUp(),
                    Text(part.alphabet[i], 108, -68, 56, 100, 130, Color.White, weight: 800),
                    Pic(pictures[i], 36, -26, 168))));
            return button;
        })];
        var singer = Friend("mei", -250, Pose.Cheer, .38f);
        // Every letter is sung twice, the second time four phrases later, as the music repeats.
        // Each sound starts earlier by Melody.Overlap. The index i / 7 goes no higher than 3, the
        // last of the four phrases.
        foreach (var (i, at) in part.times.Index())
            for (var verse = 0; verse < 2; verse++)
                singer.Sounds(
                    tune.Word("mei", phrases[i / 7], i % 7, part.alphabet[i].ToUpperInvariant()),
                    at + verse * phrases.Length * tune.PhraseLength - Melody.Overlap);
        // When the song is over, a mouse comes with the key of the letter k.
        var mouse = new C2_L03_V5_MouseCtrl { k_sound = Spoken("I'm Mouse. k, k, key!", "mouse"), k_obj = part.alphaBtns[10].Node };
        // The mouse starts at 1100, where its Friend is placed below, and stands still at 1.3. The
        // cue at 1.4 lets it speak only after it has arrived.
        var comes = new Motion { Name = "comes", Length = 2, Tracks = [Track.Of("mouse", Moves.X, (0, 1100), (1.3f, 640))] };
        comes.Cues.Add(new Cue { Time = 1.4f });
        comes.Cues[0].Call.Add(mouse.K_Play);
        // "-" is not the name of a motion, so "comes" is not the first one, and it is the part
        // that holds the animator for it.
        part.mouseAnim = new Animator { First = "-", Motions = [comes] };
        // The end is reckoned from the last light, so times has to be set before this. If that
        // light came at 60, the motion would last 62 seconds and call Next at 61.
        var over = new Motion { Name = "over", Length = part.Lights().Last().At + 2 };
        over.Cues.Add(new Cue { Time = over.Length - 1 });
        over.Cues[0].Call.Add(part.Next);
        // Dancing gets the same beat and the same first as the times and the music, so that the
        // choir moves with the song.
        return Scene(part, [new Backdrop(Place.Meadow), .. part.alphaBtns.Select(b => b.Node),
            new Node("choir") { With =
            {
                new Dancing { beat = tune.Beat, from = first },
                Friend("bear", -480, Pose.Cheer, .32f),
                singer,
                Friend("fox", -20, Pose.Cheer, .35f),
                Friend("jun", 210, Pose.Cheer, .37f),
                new Animator { Motions = [over] },
            } }.Fill(),
            new Node("visitor") { With = { mouse, part.mouseAnim, Friend("mouse", 1100, Pose.Hold, .6f, holds: "🔑") } }.Fill()]);
    }

    public Node V6()
    {
        static Node Model(Node with) => Panel("model", -250, 90, 560, 790, Color.White, new Springy(), with);
        static Node Guide(string letter, Color lines, Color ink) => new Node("letter") { With = { new LetterGuide { Text = letter, Pace = 45, Tint = lines, Ink = ink } } }.Fill(30);
        // The paper has the same place and size as the panel "shown" below, 470, 90, 840 by 790,
        // so that the letter shown and the letter written cover each other.
        var part = new C2_L03_V6 { obj_parent = new Node("papers").Fill(), writePen = Writing("a", 470, 90, 840, 790) };
        var board = Model(Guide("a", "#4F9677", Color.White));
        // Model makes a white panel, and the white ink of this guide would not show on it. So this
        // one is turned into a green board.
        board.Get<Shape>()!.Color = "#2F7D5C";
        // Eight entries: first an a that Owl writes, with a write_obj for the paper's place, and
        // then the seven letters to be written, among them a once more.
        part.data =
        [
            new()
            {
                letter = "a",
                _guide_txt = "Look! I write a small a.",
                _sound_1 = Spoken("Look! I write the small letter a."),
                _sound_2 = Spoken("Round, up and down! Then you can write, too."),
                guide_obj = board, write_obj = Panel("shown", 470, 90, 840, 790, Color.White, Guide("a", "#D7E6F7", Color.Orange)),
            },
            .. letters.Select((l, i) => new C2_L03_V6_Data
            {
                letter = l.Letter,
                _guide_txt = $"{l.Letter}, {l.Letter}, {l.Thing}.",
                _sound_1 = Spoken($"{l.Letter}, {l.Letter}, {l.Thing}. Now write the letter {l.Letter}."),
                _write_txt = $"Now write {l.Letter}.",
                start_time_1 = .8f,
                start_time_2 = 2.6f,
                guide_obj = Model(Group("thing", 0, 0, 560, 790,
                    Text(l.Letter, 330, 0, 170, 500, 360, inks[i], weight: 800),
                    Pic(l.Picture, 0, -180, 330))),
            }),
        ];
        return Scene(part, new Backdrop(Place.Classroom), Friend("owl", -730, Pose.Point), part.obj_parent,
            Later(new Node("looks") { With = { part.writePen, part.data.SelectMany(d => new[] { d.guide_obj, d.write_obj }) } }.Fill()));
    }

    /// <summary>
    /// Six pairs, each a small letter and its big one, such as "a" and "A"; c is not among them.
    /// Memory gets the part and builds the game around it, so the guests are added to what it
    /// returns.
    /// </summary>
    public Node V7()
    {
        const string line = "Every big letter has a small one. Find them!";
        var part = new C2_L03_V7 { intro_txt = line, intro_audio = Spoken(line) };
        var game = Large(Memory([.. "abdefg".Select(letter => new Word($"{letter}", null!, $"{char.ToUpperInvariant(letter)}", ""))], part: part), 190);
        // Two guests look on.
        game.Add(Friend("owl", -852, Pose.Think, .55f));
        game.Add(Friend("mouse", 852, Pose.Clap, .7f));
        return game;
    }

    // Letters are toy blocks, and everything that flies is caught.
    public Node V8()
    {
        // The letter is also the name by which a question finds its block, and big and small count
        // as different: "A" and "a" are two answers. The thing appears up and to the right of the
        // block once it plays.
        static Node Block(string letter, Color color, float x, float y, Sprite thing)
        {
            // A function and not a variable, because the block is needed twice: once at rest and
            // once hopping.
            Node Toy() => Panel("block", x, y, 200, 200, color, Box(0, 0, 164, 164, 26, color.Lighter(.35f)), Text(letter, 150, 0, 5, 190, 190, weight: 800));
            return Playing(letter, x, y, 200, 200, Toy(), Toy().Bobs(0, 60, .1f), Pic(thing, x + 70, y + 120, 130).Comes(.3f));
        }

        // Called once for the ball at rest and once for the ball in flight, so both begin at the
        // same spot.
        static Node Ball() => Pic("⚽", 215, -275, 160);
        static Node Grapes() => Pic("🍇", 475, -275, 160);
        // Each question ends with the name of its answer, which must be spelled just like one of
        // the eight things above. There are ten questions, so mouse and ball are asked for twice.
        // The ball ends its flight at 870, where the bear stands at 875, and the grapes shrink
        // before the goat and are gone at 1.
        return Closing(new CardQuizPart().LooksFor(Place.Playground,
            [
                Host(),
                Pic("🐐", 655, -205, 280),
                Friend("bear", 875, Pose.Cheer, .6f),
            ],
            [
                Block("A", "#FF8A8A", -400, -245, "🍎"),
                Block("a", "#FFC65C", -400, -40, "🍎"),
                Block("B", "#6DB8FF", -190, -245, "🐻"),
                Block("b", "#8EDB74", -190, -40, "🛏️"),
                Playing("dog", 30, -145, 210, 390, Friend("🐶", 30, Pose.Stand, .68f), Friend("🐶", 30, Pose.Drum, .68f)),
                Playing("ball", 215, -275, 160, 150, Ball(), Ball().Moves(540, 330, .1f, .5f).Moves(870, 90, .6f, .4f).Turns(-500, .1f, .9f)),
                Playing("mouse", 335, -200, 160, 280,
                    Friend("mouse", 335, Pose.Hold, .8f, holds: "🔑"),
                    Friend("mouse", 335, Pose.Eat, .8f, holds: "🧀").Feels(Feeling.Yummy)),
                Playing("grapes", 475, -275, 150, 150,
                    Grapes(),
                    Grapes().Moves(440, 130, .1f, .4f).Moves(560, -110, .5f, .3f).Grows(.5f, .5f, .3f).Leaves(1)),
            ],
            ("Big A, small a. Where is the big letter A?", "A"),
            ("m, m, mouse! Where is she?", "mouse"),
            ("b, b, bed! Find the small letter b.", "b"),
            ("Kick it to Bear!", "ball"),
            ("Throw them! The goat opens its mouth.", "grapes"),
            ("b, b, bear! Where is the big letter B?", "B"),
            ("Boom! Whose drum is this?", "dog"),
            ("a, a, apple! Now find the small letter a.", "a"),
            ("She has a key, and she likes cheese.", "mouse"),
            ("It's blue and white. Throw it and catch it!", "ball")), Grows.Rocket);
    }
}
