/*
 * Builds a part in two halves: a tour of six corners told by the mouse, then five riddles in which
 * the child touches the thing that is meant. C9_L13_V2 runs both as sections, 0 to 5 for the tour
 * and 6 to 10 for the riddles. A touch goes from Touch to ClickItem, which flashes the Comes node
 * of that name, and NearWhenAsked decides what is seen in it.
 */
namespace Kestova.Camps;

// Mouse lives in the toy shop, and shows one corner of it after the other with her torch.
public sealed partial class C9_L13
{
    public Node V2()
    {
        static Node Torch(float x, Pose pose = Pose.Stand, float size = 1.1f) => Friend("mouse", x, pose, size, -400, holds: pose == Pose.Stand ? "🔦" : null);
        (string Line, Node Page)[] tour =
        [
            ("Shh! The shop is closed, but I live here.", Moonlit(Pic("shop-door-closed", 400, -30, 760), Torch(-330, Pose.Hush, 1.5f), Ducky(-760, -240, 300))),
            ("Above the door there's a clock with a wooden bird.", Corner("#5B8FB5", "#C99A86", -640, Clock(260, 1.08f), Torch(-260, Pose.PointUp, 1.3f))),
            ("The cars are parked underneath the stairs.", Corner("#D98F52", "#B77C78", -700, Cars(240, 1.22f), Torch(-520, size: 1.4f))),
            ("In the middle of the room stands the merry-go-round.", AtTheParty(MerryGoRound(80, 20, 960), Torch(-720, Pose.Clap))),
            ("That's the whole world, on top of the cupboard.", ByTheLamp(Cupboard(380, 1.1f), Torch(-260, Pose.Explain, 1.4f))),
            ("And this shoe is my bedroom. Wipe your feet, please!", Moonlit(Pic("👟", 230, -150, 960), Torch(-560, Pose.Sweep, 1.3f))),
        ];
        // All six views are alike, so the picture stays still and the pages change instead; Lacks
        // still asks for a view per line. The riddles keep the order of the corners below: the
        // third asks for the merry-go-round, and the third corner has it.
        var part = new C9_L13_V2
        {
            rightAudio = Spoken("That's right!"),
            state = [.. tour.Select(_ => ViewOf(0, 0, 1))],
            problems =
            [
                Ask("Who says \"cuckoo\" every hour?", "clock", "Look above the door."),
                Ask("Where can you travel with one finger?", "globe", "It's on top of something."),
                Ask("Its horses run all day and never arrive.", "merry-go-round", "Look in the middle of the room."),
                Ask("Beep, beep! Who wants to drive?", "cars", "Look underneath the stairs."),
                Ask("And where do I sleep?", "shoe", "No, that's too hard for my back."),
            ],
        };
        Tell(part, [.. tour.Select(t => t.Line)]);
        // Each time one stands in another corner.
        Node[] corners =
        [
            Corner("#5B8FB5", "#C99A86", 640, Touch("clock", Clock(-640)), Touch("shoe", Shoe(620)), Touch("cars", Cars(20, 1.1f))),
            ByTheLamp(Touch("globe", Cupboard(-620)), Touch("shoe", Shoe(-70)), Touch("merry-go-round", MerryGoRound(560, -45, 690))),
            AtTheParty(Touch("clock", Clock(-740, .9f)), Touch("shoe", Shoe(-250, .95f)), Touch("merry-go-round", MerryGoRound(470, 10, 860))),
            Corner("#D98F52", "#B77C78", -640, Touch("globe", Cupboard(-640)), Touch("cars", Cars(20, 1.2f)), Touch("clock", Clock(680))),
            Moonlit(Touch("shoe", Shoe(-670, 1.05f)), Touch("merry-go-round", MerryGoRound(-40, -70, 620)), Torch(410, Pose.Think, .95f), Touch("globe", Cupboard(740, .92f))),
        ];
        // An array, because the same five nodes are needed twice: Brings points to them, and the
        // shop has them as children. The sixth page isn't hidden but lies beneath them.
        Node[] told = [.. tour.SkipLast(1).Select(t => Later(t.Page))];
        // The shop must come first, since the part takes Node[0] as its picture.
        return Scene(part,
        [
            new Node("shop")
            {
                // The first six children must be the tour's details, as PlayContent picks them by
                // number and EndSection hides the first six. The empty sixth fills that count;
                // without it the last page would be hidden too. What follows is in the order of
                // painting, from the last page up to what comes out on a touch.
                With =
                {
                    told.Select(page => Later(new Node("told") { With = { new Brings { what = page } } })),
                    Later(new Node("told")),
                    tour[^1].Page,
                    told,
                    AsOne([new TurnsWithQuestions { First = tour.Length }, .. corners.Select(Later)]),
                    Comes("clock", Pic("🐦", 190, 250, 240),
                        ByTheLamp(Pic("cuckoo-clock", 200, 60, 900).Floating(), Pic("🐦", -300, 210, 360).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Friend("mouse", -560, Pose.Ears, 1.2f, -410))),
                    Comes("cars", Pic("🐸", -130, 0, 260),
                        ByTheLamp(Friend("🐸", 1100, Pose.Drive, 1.5f, -420).Moves(420, -420, 0, 1.2f), Friend("mouse", -560, Pose.Jump, 1.1f, -410).Feels(Feeling.Scared))),
                    Comes("merry-go-round", Pic(Rex, 470, -130, 360),
                        AtTheParty(MerryGoRound(130, 10, 980, Friend("mouse", 0, Pose.Cheer, .9f, -330)), Pic(Rex, -690, -180, 400).Bobs(0, 50, .2f))),
                    Comes("globe", Pic("✈️", -740, 330, 260),
                        OnTheShelf(Pic(TheGlobe, 200, -20, 860), AsOne(Friend("mouse", -60, Pose.Cheer, .85f, 0).Floating(), Pic("✈️", 0, 0, 560)).At(-800, -200).Moves(-460, -60, .1f, 1.4f))),
                    Comes("shoe", Pic("🧦", -750, 0, 260),
                        Moonlit(Friend("mouse", 230, Pose.SitOnTheGround, 1.2f, -120).Floating().Feels(Feeling.Asleep), Pic("👟", 100, -130, 1050), Pic("💤", 500, 330, 260).Comes(.3f))),
                },
            }.Fill(),
            .. part.state.Select(view => view.target),
        ]);

        // Whoever is there looks out, and what was asked for is seen from near.
        static Node Comes(string name, Node guest, Node near)
        {
            // If the clock is asked for and the shoe is touched, the child sees just the sock,
            // moved to the shoe; near opens only when name is the answer. The guest's own position
            // is therefore an offset from the touched area.
            var comes = Group(name, 0, 0, World.Width, World.Height, new NearWhenAsked(), Named("guest", AsOne(guest)), Later("near", near));
            comes.Touchable = false;
            return Later(comes);
        }

        // The name begins with "the" so that ClickItem finds the Comes node by the bare name and
        // NearWhenAsked finds this area. The area lies at y -20, so 20 is added to keep the thing
        // in place: a clock at -390 gets -370 inside.
        Node Touch(string name, Node thing) => Group($"the {name}", thing.Position.X, -20, name is "cars" or "merry-go-round" ? 640 : 440, 800, new Shape { Color = Color.Clear })
            .Calls(part.ClickItem, name).With(thing.At(0, thing.Position.Y + 20));
    }

    // They stand on the floor at their place.
    static Node Clock(float x, float size = 1) => AsOne(Stretched("scenery/door", 0, 225, 340, 450), Pic("cuckoo-clock", 0, 610, 330)).At(x, -390).Sized(size);

    /// <summary>
    /// Heights count from the floor, which is 0 here. The steps are 90 wide and 80 high, and posts
    /// and cord rise by the same measure, so they have to change together.
    /// </summary>
    static Node Cars(float x, float size = 1) => AsOne(
        Cut("M -260 190 V 110 H -170 V 30 H -80 V -50 H 10 V -130 H 100 V -210 H 260 V -130 L -110 190 Z", 12, "#E0A468", "#A9704A").At(0, 370), Box(240, 255, 30, 490, 10, "#A9704A"),
        AsOne(Enumerable.Range(0, 5).Select(i => Box(-215 + i * 90, 310 + i * 80, 14, 110, 6, "#FFE9C9"))), Cord("#E5705A", 22, new(-235, 350), new(165, 706), new(260, 706)),
        Pic("🚗", -150, 110, 320), Pic("🚙", 120, 110, 320)).At(x, -390).Sized(size);

    /// <summary>
    /// The top is at 396 and the globe's picture begins at 390, so the globe seems to stand on it.
    /// </summary>
    static Node Cupboard(float x, float size = 1) => AsOne(
        Box(0, 198, 440, 396, 24, "#D99A6C", "#A9704A"), AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(side * 102, 200, 188, 330, 14, "#F2C494", "#D3965F"), Oval(side * 28, 200, 28, 28, "#FFF0B8", "#E0A23A")))),
        Pic(TheGlobe, 0, 590, 400)).At(x, -390).Sized(size);

    static Node Shoe(float x, float size = 1) => AsOne(Pic("👟", 0, 140, 480)).At(x, -390).Sized(size);
}
