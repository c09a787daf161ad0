using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The family's house: open like a doll's house by day, and with lit windows in a night of snow.
public sealed partial class C2_L13
{
    const float RoomWide = 580, RoomHigh = 395, Upstairs = 75, Downstairs = -340;

    static Node HouseRoom(string name, int column, float floor, params IEnumerable<IPiece?> things) => Group(name, column * 600, floor + RoomHigh / 2, 0, 0,
        [PandasRooms.Empty(name, RoomWide, RoomHigh), .. things]);

    /// <summary>Hops, sways or goes to and fro as soon as it may, on and on.</summary>
    static Node Lively(string who, float x, float y, Pose pose, Moves how, float by, float length, float size = .6f)
    {
        Track Of(params (float, float)[] keys) => Track.Of(who, how, keys);
        return Group($"lively {who}", x, y, 0, 0, Friend(who, 0, pose, size, 0), new Animator
        {
            Motions =
            [
                new() { Name = "still", Length = .1f, Tracks = [Of((0, 0))] },
                new()
                {
                    Name = "lively",
                    When = "anim",
                    Length = length,
                    Loop = true,
                    Tracks = [Of((0, 0), (length / 4, by), (length / 2, 0), (length * .75f, how == Moves.Y ? by : -by), (length, 0))],
                },
            ],
        });
    }

    public Node V5()
    {
        Node stove = Group("at the stove", -590, Downstairs, 0, 0), ball = Group("at the ball", 640, Downstairs + 75, 0, 0);
        var mum = Friend("mum", -400, Pose.Hold, .52f, Downstairs, "🥕");
        mum.Add(new C2_L13_V5_Move { target = stove });
        var dog = Group("dog", 400, Downstairs + 75, 200, 200, new Picture("dog runs 0"), new CharAnim
        {
            charSprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")],
            anim_interval = .11f,
            Enabled = false,
        },
            new C2_L13_V5_Move { target = ball, time1 = 1.8f, isAnimStop = true, lastSprite = "🐕" });
        var nap = Big("💤", 180, -40, 130);
        var grandpa = Group("grandpa", 0, 0, 0, 0, new C2_L13_V5_Grandfather { endGrandObj = nap },
            Frame(Pose.Hold, false, 0, "📰"), Later(Frame(Pose.Mouth, false, 0)), Later(Frame(Pose.Sit, true, 0)), Later(Frame(Pose.Sit, true, -8)));
        (string Who, string Line, Node Acts)[] items =
        [
            ("mei", "Mum makes soup. She goes to the pot.", mum),
            ("mei", "Dad sings a song.", Lively("dad", 0, Upstairs, Pose.Sing, Moves.Turn, 7, 1, .52f)),
            ("mei", "Jun sweeps the floor.", Lively("jun", 620, Upstairs, Pose.Sweep, Moves.X, 60, 1.6f, .6f)),
            ("mei", "The baby dances.", Lively("👶🏻", -530, Upstairs + 90, Pose.Dance, Moves.Y, 40, .9f, .6f)),
            ("mei", "The dog runs to the ball.", dog),
            ("mei", "And Grandpa reads. Oh! Sleep well, Grandpa!", grandpa),
        ];
        var part = new C2_L13_V5
        {
            contents = [.. items.Select(i => i.Line)],
            clips = [.. items.Select(i => Spoken(i.Line, i.Who))],
            objs = [.. items.Select(i => i.Acts)],
        };
        return Scene(part,
        [
            Landscape(new(Place.Garden), 1.3f, 0, -100),
            Cut("M -1010 0 L -820 130 H 820 L 1010 0 Z", 12, "#E8604C", "#C4402F").At(0, 475),
            Box(0, 65, 1840, 840, 24, "#FFF3DC", "#E9CFA6"),
            HouseRoom("bedroom", -1, Upstairs, Near("bed", 0, -90, 520)),
            HouseRoom("bathroom", 0, Upstairs, Near("bath", 90, -90, 430)),
            HouseRoom("home", 1, Upstairs),
            HouseRoom("kitchen", -1, Downstairs, Near("small stove", -180, -70, 260), Pic("pot", -180, 65, 170).Floating()),
            HouseRoom("living room", 0, Downstairs),
            HouseRoom("garden", 1, Downstairs),
            stove,
            ball,
            grandpa,
            .. part.objs[..4],
            Later(nap),
            Pic("⚽", 790, Downstairs + 50, 110),
            dog,
        ]);

        static Node Frame(Pose pose, bool asleep, float lean, Sprite? holds = null) => Larger(InHisChair(0, pose, asleep, lean, holds).At(0, Downstairs), .6f);
    }

    // Whoever is found goes on with it, and something happens in the window.
    public Node V7()
    {
        (string Act, string Room, string Ask, string Line, Node Who, Node Comes)[] windows =
        [
            ("cook", "kitchen", "Mmm! I smell eggs. Who's cooking?", "Yes! Mum's cooking.",
                Friend("mum", 62, Pose.Cook, .5f, -170), Pic("🍳", -110, -20, 110).Moves(-110, 110, .1f, .4f).Moves(-90, 40, .5f, .3f)),
            ("dance", "bedroom", "One, two, three, and turn! Who's dancing?", "Yes! The baby's dancing.",
                Friend("👶🏻", 0, Pose.Dance, .74f, -160), Friend("🐈", 120, Pose.Jump, .3f, -160)),
            ("sing", "bathroom", "La, la, la! Who's singing?", "Yes! Dad's singing.",
                Friend("dad", 0, Pose.Sing, .55f, -200), Pic("rubber-duck", 110, -110, 110).Wobbles(14, .2f).Wobbles(14, 1)),
            ("read", "living room", "It's a good book. Who's reading?", "Yes! Grandma's reading.",
                Friend("grandma", 0, Pose.Read, .52f, -165), Friend("🐁", 120, Pose.Sit, .26f, -165)),
            ("sleep", "living room", "Shh! Who's asleep in his chair?", "Yes! Sleep well, Grandpa!",
                Larger(InHisChair(0, asleep: true, lean: -7).At(0, -160), .5f), Pic("💤", 110, 100, 100).Wobbles(9, .3f)),
            ("sweep", "kitchen", "Swish, swish! Who's sweeping?", "Yes! Mei's sweeping.",
                Friend("mei", 30, Pose.Sweep, .58f, -165), Pic("💨", -110, -110, 110).Wobbles(9, .3f)),
        ];
        var part = new C2_L13_V7
        {
            cards = [.. windows.Select(w => new Card { _identifier = w.Act, _rightdescription = w.Line, _rightaudio = Spoken(w.Line) })],
            problems = [.. new[] { 2, 0, 5, 3, 1, 4 }.Select(i => Ask(windows[i].Ask, windows[i].Act))],
            cardTransList = [.. windows.Select((w, i) => Group(w.Act, -190 + i % 3 * 430, i < 3 ? 260 : -145, 360, 350,
                Box(0, 0, 376, 366, i < 3 ? 150 : 40, "#FFF6E6", "#E3C9A8"),
                Group("room", 0, 0, 340, 330, new Mask { Radius = i < 3 ? 130 : 24 }, PandasRooms.Empty(w.Room, 340, 330), w.Who),
                RightMark(360, 350).With(w.Comes),
                WrongSign(200)))],
        };
        return Scene(part,
        [
            Landscape(new(Place.Street, Mood.Night | Mood.Snow), 1.3f, 200, 60),
            Pic("house front", 300, 110, 1500).Floating(),
            Friend("jun", -720, Pose.UseATelescope, 1.35f, -560, wears: "woolly-hat").FacingRight(),
            .. part.cardTransList,
            Pic("snowdrift", 200, -450, 1700).Floating(),
        ]);
    }
}
