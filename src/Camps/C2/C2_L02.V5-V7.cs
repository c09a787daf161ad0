/*
 * Builds three parts of the letter lesson: a picture story in five pages, a search on a bough, and
 * a card game for two with a result panel. Each public method puts its whole scene together once
 * and returns it; timed effects, spots and components run it from then on. V6 makes the sleepers'
 * homes first, because its spots and its last layer share those nodes. V7 fills the fields of one
 * C2_L02_V7 while it builds, and hands it to Scene at the end. MakesRoom belongs to V7: showing
 * one of its nodes swaps the guest in view.
 */
namespace Kestova.Camps;

// The goat eats a letter, and letters are a game for two.
public sealed partial class C2_L02
{
    /// <summary>
    /// The key before each line is a friend, in some lines with a pose after it, as in "pip happy".
    /// The pictures need the blocks G, C, T and Z, so each of these has to be in the list that
    /// PaintTheLetters paints.
    /// </summary>
    public Node V5() => Story(
        ([("zarir", "What letter is it, Pip?"), ("pip happy", "It's a G!")], LooksThroughIt()),
        ([("zarir shouts", "G is for goat. Come here, Goat!"), ("pip surprised", "Oh! It's eating your letter!")], GoatComes()),
        ([("pip laughs", "Look! Now it's a C!"), ("zarir angry", "Give me my letter, Goat!")], OnlyACIsLeft()),
        ([("zarir scared", "T is for … Oh! It's a tiger!"), ("pip", "Don't run! He wants to play.")], UpTheT()),
        ([("pip", "My turn! What letter is it now?"), ("zarir proud", "It's a Z! Z is for Zarir!")], BehindHisBack()));

    static Node LooksThroughIt() => View(Place.Hills, 1.4f, 200, 60,
        Standing("G", 40, -360, 800),
        Friend("zarir", -620, Pose.Point, 1.4f, -400).Looks(8),
        Friend("pip", 600, Pose.Think, 1.2f, -350).Does(Pose.Jump, 2.8f).Looks(-8, 3),
        Pic("tufts", 200, -350, 1100));

    /// <summary>
    /// The last two numbers of Moves are start and length: the goat sets off at 1.2, is there at
    /// 2.5 and eats at 2.9. The trembling from 3 on, pip's surprise at 3.2 and zarir's pose at 3.4
    /// answer that bite, so a change to the run has to shift them too.
    /// </summary>
    static Node GoatComes() => View(Place.Hills, 1.8f, -300, 100,
        Friend("zarir", -690, Pose.Shout, 1.1f, -330).Does(Pose.Head, 3.4f).Looks(8),
        Standing("G", -130, -350, 740).Trembles(3).Trembles(3.9f),
        Friend("pip", 800, Pose.Stand, .9f, -200).Does(Pose.Eyes, 3.2f).Feels(Feeling.Surprised, 3.2f),
        Friend("🐐", 1300, Pose.Run, 1.6f, -400).Moves(450, -400, 1.2f, 1.3f).Does(Pose.Eat, 2.9f),
        Pic("tufts", 300, -410, 1500));

    // Whoever has eaten it looks innocent.
    static Node OnlyACIsLeft() => View(Place.Hills, 2.2f, 400, 0,
        Friend("pip", -740, Pose.Laugh, 1.1f, -360),
        Standing("C", -330, -340, 560),
        Friend("zarir", 80, Pose.Head, .95f, -350).Does(Pose.Shout, 2.6f),
        Friend("🐐", 640, Pose.Sit, 2f, -560).Looks(-6, 2).Wobbles(3, .3f).Wobbles(3, 1.3f).Wobbles(3, 2.3f),
        Pic("🍃", 560, -330, 130));

    // From up there he looks smaller.
    static Node UpTheT() => View(Place.Forest, Mood.Evening, 1.6f, -100, 60,
        Standing("T", -360, -330, 520),
        Friend("zarir", -740, Pose.PointUp, .75f, -330).Does(Pose.Jump, 1.5f).Moves(-375, 40, 1.5f, .4f).Does(Pose.Sit, 1.9f).Feels(Feeling.Scared, 1.5f).Trembles(2.2f),
        Friend("🐯", 1300, Pose.Jump, 1.35f, -400).Moves(620, -100, .7f, .5f).Moves(420, -420, 1.2f, .3f).Does(Pose.Beg, 2),
        Pic("⚽", 900, 100, 190).Moves(120, -290, 1.4f, .5f).Turns(-300, 1.4f),
        Friend("pip", 860, Pose.Point, 1, -330).Appears(2.4f));

    static Node BehindHisBack() => View(Place.Forest, Mood.Night, 1.8f, 300, 60,
        Pic("🌕", 640, 360, 190),
        Standing("Z", -120, -390, 720),
        Friend("pip", 420, Pose.Point, 1.2f, -420).Looks(-8, 3),
        Friend("zarir", -680, Pose.Think, 1.15f, -420).Does(Pose.Cheer, 2.8f).Does(Pose.Refuse, 4.9f),
        Friend("🐐", 830, Pose.Stand, 1.1f, -400).Wobbles(6, .6f).Moves(760, -400, 3.6f, 1).Wobbles(6, 4.7f));

    // Zarir wants to sleep. Who is called jumps down and goes to bed, and the branch swings up.
    public Node V6()
    {
        const float heavy = .5f;
        static float On(float x) => High(x, heavy) + 20;
        static Node Evening(int question)
        {
            // Questions count from 0, so 0 and 1 are evening and 2 to 5 night. The light goes with
            // the mood, so that the oak and the bough in front match the sky. The cast makes the
            // pair hold a Color; the string in the other branch then converts.
            var (mood, light) = question < 2 ? (Mood.Evening, (Color)"#FFCDB8") : (Mood.Night, "#7C84CC");
            return AsOne(
                Landscape(new(Place.Forest, mood), 1.5f, 100, -200),
                Pic("🌕", 640, 330, 230),
                Near("oak", -1020, 380, 2000).Lit(light),
                Near("bough", 700, High(700, heavy) - 50, 360).Lit(light).Mirrored());
        }
        // Everybody's letter is a part of the bedroom.
        (string Name, Node Home)[] asleep =
        [
            ("goat", Later(View(Place.Farm, Mood.Night, 1.5f, 100, 100, Standing("G", -430, -330, 620), Friend("🐐", 220, Pose.Sleep, 1.9f, -330), Pic("💤", 560, 250, 240), Pic("tufts", 0, -400, 1500)))),
            ("bear", Later(View(Place.Bedroom, Mood.Night, 1.4f, 0, 80, Standing("B", 620, -300, 520), Friend("bear", -150, Pose.SleepInBed, 1.6f, -330)).Bare())),
            ("whale", Later(View(Place.UnderSea, Mood.Night, 1.4f, 0, 80, Standing("W", 560, -340, 620), Friend(Whale, -190, Pose.Wave, 2.1f, -260)))),
            ("ant", Later(View(Place.Garden, Mood.Night, 2.2f, 200, 100, Standing("A", 0, -350, 960), Friend("🐜", 10, Pose.Sleep, .9f, -340), Near("wildflowers", -760, -300, 760), Pic("🍄", 700, -180, 460)))),
            ("tiger", Later(View(Place.Jungle, Mood.Night, 1.5f, 0, 100, Standing("T", 0, -350, 660), Friend("🐯", 0, Pose.Sleep, .9f, 125), Near("ferns", 760, -300, 600)))),
            ("elephant", Later(View(Place.Hills, Mood.Night, 1.5f, -200, 100, Standing("E", -480, -330, 760), Friend("🐘", 230, Pose.Sleep, 2.1f, -330), Pic("💤", 700, 260, 240)))),
        ];
        static Node Guest(string who, float x, float size, Pose pose, float up = 0) => Friend(who, x, pose, size, On(x) + up);
        // Half the height lifts the spot's centre until its lower edge is at the guest's feet: the
        // whale, with up -50 and height 260, has it 80 above On(-420). The answer hands the home's
        // node to ComesAlive and lets the guest wave. First throws when asleep lacks the name, so
        // a new guest needs an entry there as well.
        Node Home(string name, string who, float x, float size, float width, float height, Pose pose = Pose.Stand, float up = 0) =>
            Spot(name, x, On(x) + up + height / 2, width, height, Guest(who, x, size, pose, up),
                AsOne(new ComesAlive { Does = asleep.First(a => a.Name == name).Home }), Guest(who, x, size, Pose.Wave, up));
        // The name after each call has to be that of a spot in the second list. The owl and the
        // duck are never the answer and so need no home.
        var scene = new C2_L02_V6().LooksFor(Place.Forest,
            [
                WithEachQuestion(Enumerable.Range(0, 6).Select(Evening)),
                Bough(heavy, 90),
                Friend("zarir", -720, Pose.Sit, .88f, On(-720) - 95, wears: "nightcap").Feels(Feeling.Tired),
            ],
            [
                Home("elephant", "🐘", 200, 1.15f, 330, 400),
                Home("whale", Whale, -420, .8f, 300, 260, up: -50),
                Home("bear", "bear", -120, .85f, 240, 480, Pose.Sit, -90),
                Home("goat", "🐐", 480, .8f, 220, 330),
                Home("tiger", "🐯", 710, .8f, 200, 440, Pose.Sit, -90),
                // On his shoe.
                Home("ant", "🐜", -665, .6f, 180, 180, up: -70),
                // Nobody sends these two home.
                Spot("owl", 460, 290, 200, 200, Friend("🦉", 460, Pose.Fly, .45f, 200).Floating()),
                Spot("duck", -330, 300, 200, 200, Friend("🦆", -330, Pose.Fly, .45f, 210).Floating()),
            ],
            ("<by=zarir>My branch is so full! G, go home!", "goat"),
            ("<by=zarir>You are so heavy! B, go home!", "bear"),
            ("<by=zarir>My feet are wet! W, swim home!", "whale"),
            ("<by=zarir>Who's sitting on my foot? A, go home!", "ant"),
            ("<by=zarir>Roar! Oh, my ears! T, go home!", "tiger"),
            ("<by=zarir>Thank you for coming! E, go home!", "elephant"))
            .Answering("zarir", [.. asleep.Select(a => (a.Name, $"Good night, {char.ToUpperInvariant(a.Name[0])}{a.Name[1..]}!"))]);
        // Layers go with questions by position, so asleep has to keep the order of the calls
        // above: entry 0, the goat's farm, is for the first. As asleep is an array, these are the
        // same nodes that ComesAlive holds; a lazy query would build new ones.
        scene.Add(WithEachQuestion(asleep.Select(a => AsOne(a.Home))));
        return scene;
    }

    public Node V7()
    {
        var part = new C2_L02_V7
        {
            we_got_it = Spoken("We both have it!", "zarir"),
            I_got_it = Spoken("I have it!", "zarir"),
            you_got_it = Spoken("You have it!", "zarir"),
            you_win = Spoken("You win! Well done!", "zarir"),
            I_win = Spoken("I win! Play again!", "zarir"),
        };
        part.data = [.. part.o_list.Select(letter => new C2_L02_V7_Data { guideTxt = letter, audio = Spoken($"{letter}!") })];
        static Node Written(float size) => Text("", size * .62f, 0, 0, size, size, "#6E3B1C", weight: 800);
        var (letter, mark) = (Written(180), Written(156));
        // The two tracks find their target by the name "look", so the node and the tracks have to
        // be renamed together. The card swells to 1.35 at .25, keeps full opacity until .3 and is
        // gone at .8, where the motion ends.
        part.pokerItem = Group("card", 0, 0, 168, 168, new Shape { Color = Color.Clear }, new C2_P_Item { textstr = letter.Get<Label>() },
            new Node("look") { With = { Pic("iced biscuit", 0, 0, 182), letter } }.Fill(),
            new Animator
            {
                First = "-",
                Motions = [new()
                {
                    Name = "flies",
                    Length = .8f,
                    Tracks =
                    [
                        Track.Of("look", Moves.Scale, (0, 1), (.25f, 1.35f), (.8f, .72f)),
                        Track.Of("look", Moves.Opacity, (0, 1), (.3f, 1), (.8f, 0)),
                    ],
                }],
            });
        var back = Pic("biscuit", 0, 0, 166);
        part.charItem = Group("letter", 0, 0, 156, 156,
            new C2_Char_Item { o_back = "biscuit", c_back = "iced biscuit", background = back.Get<Picture>(), t_txt = mark.Get<Label>() },
            back, mark);
        part.middle_parent = Group("cards", 0, 250, 860, 0, new Grid { Columns = 5, Cell = new(168, 168), Spacing = new(6, 4), FitHeight = true });
        // Three cells of 156 and two gaps of 4 make 476, which fits the width of 490; a larger
        // cell would need a wider board.
        static Node Board(string name, float x) => Group(name,
            x, -275, 490, 0,
            new Grid { Columns = 3, Cell = new(156, 156), Spacing = new(4, 4), FitHeight = true });
        var text = Text("", 110, 0, 150, 860, 150, weight: 800);
        part.result_txt = text.Get<Label>();
        part.result_panel = Later(Cover("result", Color.Ink.Fade(.35f), new PopUp(), Panel("panel", 0, 180, 900, 660, Color.White, text, Pic("🦝", -290, -70, 240), Pic(Role.Of("pip").Head, 290, -70, 240),
            RoundButton("again", "refresh", -80, -150, 140,
                Color.Orange, part.OnClick_Repeat), RoundButton("go on", "next", 80, -150, 140, Color.Green, part.Onclick_Cancel))));
        // Only the eating pose holds a biscuit; the mouse with its violin and the dancing fox get
        // null.
        static Node Eats(string who, Pose pose = Pose.Eat, float size = .85f) => Friend(who, 0, pose, size, -370, pose == Pose.Eat ? "iced biscuit" : null);
        const float small = .6f;
        // Position counts here: MakesRoom below refers to a guest by index, so a guest put in the
        // middle shifts those after it.
        Node[] guests = [.. new[]
        {
            Eats("🐜"), Eats("bear", size: small), Eats("🐱", size: small), Eats("🐶", size: small), Eats("🐘"), Eats("fox", size: small), Eats("🐐"), Eats("🐍"), Eats("🐯", size: small), Eats("🦄"),
            Eats("mouse", Pose.PlayTheViolin, small), Eats(Whale, size: .72f), Eats("fox", Pose.Dance, small), Pic("🪀", 0, -200, 330), Eats("🦓"),
        }.Select(guest => Later(AsOne(guest.Bobs(0, 90, 0, .3f).Sounds("fx:bounce", .1f))))];
        // One trigger for each guest, with no picture of its own. When trigger i shows, its
        // MakesRoom leaves guests[i] as the one in view.
        part.guests = [.. guests.Select((_, i) => Later(AsOne(new MakesRoom { Guests = guests, Mine = i })))];
        // The two boards are made and stored in part while these arguments are evaluated, so their
        // fields aren't set earlier in V7.
        return Scene(part, Landscape(new(Place.Kitchen, Mood.Evening), 1.3f, 0, 100),
            // Each looks over what is on its own tray.
            Friend("zarir", -705, size: 1.25f, y: -340).Looks(6, 6), Friend("pip", 705, size: 1.4f, y: -380).Looks(-6, 6),
            Plank(0, 262, 910, 540), Box(-705, -275, 500, 500, 50, "#C9B2F2", "#A689DD").Shaded(14), Box(705, -275, 500, 500, 50, "#FFE08A", "#F2BE4E").Shaded(14), AsOne(guests),
            part.zarir_parent = Board("letters of zarir", -705), part.you_parent = Board("your letters", 705), part.middle_parent,
            Later(Group("looks", 0, 0, 0, 0, part.pokerItem, part.charItem)), Group("guests", 0, 0, 0, 0, part.guests), part.result_panel);
    }
}

/// <summary>Whoever came before goes.</summary>
public sealed class MakesRoom : Component
{
    public Node[] Guests = [];
    /// <summary>
    /// Index into Guests, so from 0 to Guests.Length - 1; V7 gives 0 to 14.
    /// </summary>
    public int Mine;

    protected override void OnShown() => Guests.ShowOnly(Mine);
}
