/*
 * Builds two scenes around the family's house, both with Grandpa drawn by InHisChair and resized
 * by Larger. V5 lays out an open house of six rooms and ties each spoken line to something that
 * moves in one of them. V7 asks six questions, each with three lit windows of which one is right.
 * Both start from a table of tuples and turn it into nodes by position or by name, so the order of
 * the entries and the spelling of the names carry the logic.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The family's house: open like a doll's house by day, and with lit windows in a night of snow.
public sealed partial class C2_L13
{
    /// <summary>
    /// Floors and rooms fit together: a room is 395 high, so downstairs runs from -340 to 55 and
    /// upstairs begins at 75, which leaves 20 between them, as the 600 step leaves beside rooms 580
    /// wide.
    /// </summary>
    const float RoomWide = 580, RoomHigh = 395, Upstairs = 75, Downstairs = -340;

    /// <summary>
    /// Column is -1, 0 or 1 and gives x -600, 0 or 600. The floor is the room's lower edge, so half
    /// the height is added to get the centre: 75 becomes 272.5. Things are placed from that centre.
    /// </summary>
    static Node HouseRoom(string name, int column, float floor, params IEnumerable<IPiece?> things) => Group(name, column * 600, floor + RoomHigh / 2, 0, 0,
        [PandasRooms.Empty(name, RoomWide, RoomHigh), .. things]);

    /// <summary>Hops, sways or goes to and fro as soon as it may, on and on.</summary>
    static Node Lively(string who, float x, float y, Pose pose, Moves how, float by, float length, float size = .6f)
    {
        Track Of(params (float, float)[] keys) => Track.Of(who, how, keys);
        // The values start and end at 0, so the loop has no jump. With by 7 and length 1, a turn
        // is 7 at .25, 0 at .5 and -7 at .75. Moves.Y keeps the sign, which gives two hops and
        // never a dip under the floor.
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
        // Empty nodes that only mark where a move ends. The ball's mark is as high as the dog, so
        // the run is level, and 150 short of the ball's picture at 790.
        Node stove = Group("at the stove", -590, Downstairs, 0, 0), ball = Group("at the ball", 640, Downstairs + 75, 0, 0);
        var mum = Friend("mum", -435, Pose.Hold, .54f, Downstairs, "🥕");
        mum.Add(new C2_L13_V5_Move { target = stove });
        var dog = Group("dog", 400, Downstairs + 75, 200, 200, new Picture("dog runs 0"), new CharAnim
        {
            charSprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")],
            anim_interval = .11f,
            Enabled = false,
        },
            new C2_L13_V5_Move { target = ball, time1 = 1.8f, isAnimStop = true, lastSprite = "🐕" });
        var nap = Big("💤", 180, -40, 130);
        // The first frame shows at once and the other three wait under Later, from reading to
        // leaning over asleep. The nap node must be the same one that is put in the scene.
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
        // One index joins text, voice and act in all three arrays, so take them from items and
        // never sort one alone.
        var part = new C2_L13_V5
        {
            contents = [.. items.Select(i => i.Line)],
            clips = [.. items.Select(i => Spoken(i.Line, i.Who))],
            objs = [.. items.Select(i => i.Acts)],
        };
        // Frames must list the rooms in the order of items: kitchen for Mum, bathroom for Dad, and
        // so on to the living room for Grandpa. The slice takes the first four acts, since grandpa
        // and dog are placed by hand; a new item before them needs another slice.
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
            Frames((-1, Downstairs), (0, Upstairs), (1, Upstairs), (-1, Upstairs), (1, Downstairs), (0, Downstairs)),
        ]);

        // The room that is told about has a golden frame.
        static Node Frames(params IEnumerable<(int Column, float Floor)> rooms) =>
            AsOne([new OneRoomIsFramed(), .. rooms.Select(room => Box(room.Column * 600, room.Floor + RoomHigh / 2, RoomWide + 10, RoomHigh + 10, 28, Color.Clear).Edged(18, Color.Yellow))]);

        static Node Frame(Pose pose, bool asleep, float lean, Sprite? holds = null) => Larger(InHisChair(0, pose, asleep, lean, holds).At(0, Downstairs), .6f);
    }

    // Three windows are lit at a time. Whoever is found goes on with it, and something happens.
    public Node V7()
    {
        // Sweep has no case of its own: it falls to the default, as does a misspelt act, which
        // would show Mei sweeping without any error.
        static Node Who(string act) => act switch
        {
            "cook" => Friend("mum", 70, Pose.Cook, .82f, -270),
            "dance" => Friend("👶🏻", 0, Pose.Dance, 1.15f, -250),
            "sing" => Friend("dad", 0, Pose.Sing, .85f, -290),
            "read" => Friend("grandma", 0, Pose.Read, .82f, -260),
            "sleep" => Larger(InHisChair(0, asleep: true, lean: -7).At(0, -250), .8f),
            _ => Friend("mei", 40, Pose.Sweep, .95f, -260),
        };
        static string Room(string act) => act switch { "cook" or "sweep" => "kitchen", "dance" => "bedroom", "sing" => "bathroom", _ => "living room" };
        // What comes into the right one.
        static Node[] Comes(string act) => act switch
        {
            "cook" => [Pic("🍳", -120, 20, 190).Moves(-120, 230, .1f, .4f).Moves(-120, 150, .5f, .3f)],
            "dance" => [Friend("🐈", 150, Pose.Jump, .55f, -250), Friend("🦆", -150, Pose.Jump, .5f, -250)],
            "sing" => [Pic("rubber-duck", 130, -180, 170).Wobbles(14, .2f).Wobbles(14, 1), Pic("rubber-duck", -140, -190, 140).Wobbles(14, .4f).Wobbles(14, 1.2f)],
            "read" => [Friend("🐁", 150, Pose.Sit, .5f, -260), Friend("🐁", -150, Pose.Sit, .45f, -260)],
            "sleep" => [Friend("🐈", 30, Pose.Sleep, .45f, 170).Floating(), Pic("💤", 150, 200, 140).Floating()],
            _ => [Dust(-110, -220), Friend("🐁", -110, Pose.Cheer, .4f, -160).Floating()],
        };
        static Node Window(string act, int place, bool isRight)
        {
            // Places 0, 1 and 2 give x -130, 300 and 730; a frame is 420 wide, so 10 is left
            // between two.
            var x = -130 + place * 430;
            Node Lit(params IEnumerable<Node> with) => AsOne(
                Box(x, 70, 420, 620, 70, "#FFF6E6", "#E3C9A8"),
                Group("room", x, 70, 376, 576, [new Mask { Radius = 50 }, PandasRooms.Empty(Room(act), 376, 576), .. with]));
            // Lit and Who are called anew for the second picture, so the two views of the right
            // window don't share a node.
            return Spot(act, x, 70, 400, 600, Lit(Who(act)), isRight ? [Lit([Who(act), .. Comes(act)]).Wobbles(2, .1f)] : []);
        }
        (string Right, string Windows, string Ask, string Line)[] asked =
        [
            ("sing", "cook, sing, read", "La, la, la! Who's singing?", "Yes! Dad's singing."),
            ("cook", "dance, sleep, cook", "Mmm! I smell eggs. Who's cooking?", "Yes! Mum's cooking."),
            ("sweep", "sweep, read, sing", "Swish, swish! Who's sweeping?", "Yes! Mei's sweeping."),
            ("read", "sleep, read, dance", "It's a good book. Who's reading?", "Yes! Grandma's reading."),
            ("dance", "sweep, cook, dance", "One, two, three, and turn! Who's dancing?", "Yes! The baby's dancing."),
            ("sleep", "sleep, sing, sweep", "Shh! Who's asleep in his chair?", "Yes! Sleep well, Grandpa!"),
        ];
        // Windows is split at comma and space, and a.Right must be spelt like one of the three
        // acts, or no window is right. The view shifts by -200, 0 and 200 in turn.
        return By(new C2_L13_V7(), () => AskOnPages(Place.Street, "jun", [.. asked.Select((a, i) => new QuestionPage(a.Ask, a.Right, View(new(Place.Street, Mood.Night | Mood.Snow), 1.3f, i % 3 * 200 - 200, 60,
        [
            Pic("house front", 300, 160, 1900).Floating(),
            Friend("jun", -720, Pose.UseATelescope, 1.05f, -470, wears: "woolly-hat").FacingRight(),
            .. a.Windows.Split(", ").Select((act, place) => Window(act, place, act == a.Right)),
            Pic("snowdrift", 200, -480, 1700).Floating(),
        ]), a.Line))]));
    }
}
