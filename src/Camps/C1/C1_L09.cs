/*
 * Holds what the whole lesson shares, its cover, places, words and phrases, and builds its first
 * two sections. V1 is a story in eight pages, from waking up to jumping into the mud; V2 asks
 * which tool is for what. Between them are helpers that put mud, foam or a grin on a friend's
 * face, or a friend into bed. The face helpers change the node they are given, and rely on OnFace
 * to size a thing by the head before it is shifted sideways.
 */
namespace Kestova.Camps;

/// <summary>So early in the morning: face, hair, teeth, brush, comb and clothes.</summary>
public sealed partial class C1_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("So early in the morning", "🪥");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Bathroom,
        Place.Farm,
        Place.Hills,
        Place.LivingRoom,
        Place.Bedroom,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// These pictures are used in several sections, so a change here shows in all of them.
    /// </summary>
    const string TheTeeth = "🦷", Brush = "🪥", Comb = "🪮";

    public override Word[] Words =>
    [
        new("face", "😊"),
        new("hair", "👩🏻‍🦱"),
        new("teeth", TheTeeth),
        new("brush", Brush),
        new("comb", Comb),
        new("clothes", "👚"),
    ];

    public override Phrase[] Phrases => [("This is the way we wash our face.", "doing/panda/Wash"), ("Brush your teeth.", "doing/jun/BrushTeeth"), ("Comb your hair.", "doing/mei/Comb")];

    const string Curls = "wig-curly";

    /// <summary>One after the other, with each section.</summary>
    static Node OnTheWay(params IEnumerable<Backdrop> places) => AsOne([new PicturesBySection(), .. places.Select((place, i) => i > 0 ? Later(Landscape(place)) : Landscape(place))]);

    /// <summary>
    /// Three spots each go on the two cheeks and the forehead, all measured in heads, so they fit
    /// any size of friend. The friend itself is changed and given back, which lets calls be
    /// chained; a clean friend has to be made anew.
    /// </summary>
    static Node WithMud(Node fox)
    {
        // Each spot is made of some drops.
        foreach (var (x, y, size) in new[] { (-.32f, .2f, .22f), (-.22f, .26f, .17f), (-.39f, .29f, .11f), (.02f, -.36f, .2f), (.12f, -.32f, .15f), (.2f, -.25f, .08f), (.33f, .2f, .2f), (.27f, .28f, .13f), (.4f, .1f, .08f) })
            OnTheFace(fox, Group("mud", 0, 0, 0, 0, new Shape { Oval = true, Color = mud.Lighter(.08f), Touchable = false }), x, y, size);
        return fox;
    }

    static readonly Color mud = "#7A4E2E";

    /// <summary>Beside the middle of the face, in heads.</summary>
    static void OnTheFace(Node friend, Node thing, float x, float y, float size)
    {
        // OnFace goes first because it gives the thing its width, size times a head; many things
        // arrive here with a width of 0.
        friend.OnFace(thing, y, size);
        // Width divided by size is the width of a whole head. With a head of 300 and a size of .42
        // the thing is 126 wide, 126 / .42 is 300 again, and an x of -.28 moves it 84 to the left.
        // So size must not be 0.
        thing.Position += new Vector2(x * thing.Width / size, 0);
    }

    /// <summary>Rubs its face with soap.</summary>
    internal static Node WashesItsFace(Node friend)
    {
        // Two heaps for the cheeks and one for the forehead: y counts downwards from the middle of
        // the face, so -.32 is above it.
        OnTheFace(friend, Pic("heap of foam", 0, 0, 0), -.28f, .24f, .42f);
        OnTheFace(friend, Pic("heap of foam", 0, 0, 0), .26f, .26f, .42f);
        OnTheFace(friend, Pic("heap of foam", 0, 0, 0), 0, -.32f, .36f);
        return friend;
    }

    /// <summary>A wide grin, with so many yellow teeth among five.</summary>
    static Node Grin(Node fox, int yellow, Color shade, Func<Node, int, Node>? change = null)
    {
        // Starts without a size, since OnFace makes it .46 of a head wide. Everything in the mouth
        // is then a part of that width, so the width is read only after OnFace.
        var mouth = Group("grin", 0, 0, 0, 0);
        fox.OnFace(mouth, .25f, .46f);
        var wide = mouth.Width;
        mouth.Size = new(wide, wide * .42f);
        // Cuts off the fraction, so a quarter of 250 is 62. Whole numbers also keep the decimal
        // sign out of the path text, which for a float would depend on the culture.
        int At(float part) => (int)(wide * part);
        mouth.Add(Cut($"M {At(-.52f)} {At(-.17f)} Q 0 {At(-.07f)} {At(.52f)} {At(-.17f)} Q {At(.44f)} {At(.25f)} 0 {At(.25f)} Q {At(-.44f)} {At(.25f)} {At(-.52f)} {At(-.17f)} Z", 0, "#8C2F3A", "#6E2230"));
        // In a mouth 200 wide the teeth stand 33 apart and are 31 wide, which leaves a gap of 2.
        // The outer ones also sit 10 higher than the middle one, along the curve of the smile.
        for (var i = 0; i < 5; i++)
        {
            // Those at the sides are shorter.
            var (x, y, high) = ((i - 2) * wide * .165f, wide * new[] { .05f, .02f, 0, .02f, .05f }[i], wide * new[] { .13f, .18f, .2f, .18f, .13f }[i]);
            mouth.Add(Flat("tooth", x, y, wide * .155f, high, Color.White, wide * .05f));
            // The middle ones first.
            var number = new[] { 3, 1, 0, 2, 4 }[i];
            // The numbers spread from the middle outwards, so with yellow at 2 the middle tooth
            // and the one to its left are yellow. With 0 or less none are, and with 5 or more all
            // are.
            if (number >= yellow) continue;
            var dirt = Flat("yellow tooth", x, y, wide * .155f, high, shade, wide * .05f);
            // The dirt lies on a white tooth of the same size, so the tooth is white again once
            // the dirt is gone. The change may give back another node to add instead; without a
            // change, or if it gives null, the dirt is added as it is.
            mouth.Add(change?.Invoke(dirt, number) ?? dirt);
        }
        return mouth;
    }

    /// <summary>Somebody lies in it, under a blanket.</summary>
    internal static Node Bed(string who, float x, Color blanket)
    {
        // Heads lie on the pillow, whatever the size.
        var sleeper = Friend(who, 170 - 210 * Role.Of(who).Size, Pose.Sleep, .95f, -10);
        // The shift in x above depends on the role: size 1 lies at -40 and size .5 at 65, nearer
        // the pillow, because a shorter body needs less room to the left.
        sleeper.Get<Actor>()!.FacesRight = true;
        return Group("bed", x, -180, 900, 420,
            Flat("head", 412, 40, 60, 400, "#C98E5C", 28),
            Flat("mattress", 0, -70, 800, 130, Color.White, 44),
            Flat("pillow", 300, 24, 200, 110, "#DCEBFF", 50),
            sleeper,
            // Whatever hangs out is behind it.
            Flat("side", 0, -142, 800, 84, "#C98E5C", 24),
            Flat("foot", -412, -30, 60, 270, "#B97B4B", 28),
            Duvet(-130, 0, 560, 270, blanket, Side.Right));
    }

    /// <summary>Somebody sleeps in it: the face is seen, and the blanket covers the rest.</summary>
    internal static Node Sleeper(string who, float x, Color blanket)
    {
        // Starts from the usual bed and finds the sleeper and the blanket by name, so both names
        // have to stay as they are in Bed. The sleeper moves 60 to the right and 60 down, and the
        // right edge of the blanket goes back from 150 to 85, which leaves the face free.
        var bed = Bed(who, x, blanket);
        bed[who].Position = new(230 - 210 * Role.Of(who).Size, -70);
        (bed["blanket"].Position, bed["blanket"].Size) = (new(-170, 46), new(510, 350));
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L09_V1();
        // Times within a page are tuned to each other. The comb goes at 1.4, just as the wild hair
        // lies flat, and the hair springs up at 3.2, shortly before the faces change at 3.4. In
        // the garden the fox lands at 1.95 + .35 = 2.3, the moment the nine drops fly up; they
        // fall from 2.65 on. Whoever changes one of these times has to move the others too.
        var scene = Scene(part,
            Page(Place.Bedroom, Sleeper("fox", 480, Color.Blue), Big("⏰", -560, -190, 300), Big("💤", 640, 190, 190)),
            // One looks at him from the end of the bed.
            View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.3f, -100, 0,
                Box(280, -110, 1060, 600, 70, "#C98E5C", "#9A6844"),
                Pic("pillow", 280, 20, 800),
                Wild(Friend("fox", 280, Pose.Stand, 1.4f, -590)).Feels(Feeling.Asleep).Feels(Feeling.Surprised, 2.4f),
                Duvet(280, -400, 1120, 440, Color.Blue),
                Friend("pip", -1250, Pose.Hold, 1.25f, -430, "⏰").Walks(-560),
                Pic("🎵", -280, 260, 150).Comes(1.6f),
                Pic("🎶", -170, 370, 160).Comes(2)),
            // A chick takes it for a nest.
            Bathroom(Mood.Day, 1.6f, -300, 60,
                Wild(Friend("fox", 230, Pose.Stand, 1.9f, -950)).Feels(Feeling.Surprised),
                Friend("🐥", 230, Pose.Sit, .5f, 215).Floating().Comes(1.4f),
                Friend("pip", -520, Pose.Laugh, 1.2f, -400)),
            Page(Place.Bathroom,
                WashesItsFace(Friend("fox", 330, Pose.Drink, 1.4f, -430, "🧼")),
                WashesItsFace(Friend("pip", -330, Pose.Mouth, 1.4f, -430)),
                Big("🫧", 0, 260, 170).Comes(.8f).Moves(-60, 420, 1, 4),
                Big("🫧", 640, 200, 220).Comes(1.3f).Moves(680, 400, 1.5f, 4)),
            Page(Place.Bathroom,
                WithBeard(Wild(Friend("fox", 330, Pose.BrushTeeth, 1.25f).AtIt())),
                Friend("pip", -330, Pose.BrushTeeth, 1.15f).AtIt()),
            Page(Place.Bathroom,
                // It lies flat until she turns round.
                Wild(Friend("fox", 240, Pose.Stand, 1.15f), hair => hair.Leaves(1.4f).Comes(3.2f)).Looks(0, -8, .6f).Feels(Feeling.Laughs, 3.4f),
                Panel("stool", -110, -230, 260, 230, "#B57A42").Wooden(),
                Friend("pip", -110, Pose.Point, 1.05f, Ground + 230, holds: Comb).Feels(Feeling.Effort).Feels(Feeling.Proud, 1.8f).Feels(Feeling.Surprised, 3.4f),
                Pic(Comb, 130, 330, 150).Moves(350, 330, .2f, .5f).Moves(130, 330, .7f, .5f).Leaves(1.4f)),
            Page(Place.Bedroom,
                // All of them!
                Friend("fox", 260, Pose.Stand, 1.35f, -430).Wears(Clothes.Pyjamas).Wears(Clothes.TShirt, .7f).Wears(Clothes.Scarf | Clothes.Boots, 1.2f).Wears(Clothes.Coat | Clothes.Scarf | Clothes.Boots | Clothes.Gloves, 1.7f).Wears("🎩", 2.1f).Feels(Feeling.Proud, 2.1f),
                Friend("pip", -420, Pose.Point, 1.1f).Does(Pose.Laugh, 2.2f)),
            Page(Place.Garden,
                Oval(200, -330, 760, 170, "#9A6A45", "#6B432A"),
                Friend("fox", -1150, Pose.Run, 1.1f).AtIt().Moves(-200, Ground, 0, 1.6f).Does(Pose.Cheer, 1.6f).Moves(0, 20, 1.6f, .35f).Moves(200, Ground, 1.95f, .35f).Feels(Feeling.Laughs, 2.3f),
                Group("mud", 200, 0, 0, 0,
                    Enumerable.Range(0, 9).Select(i => Oval(0, -300, 70, 70, "#9A6A45", "#6B432A").Moves((i - 4) * 85, 60 - MathF.Abs(i - 4) * 50, 2.3f, .35f).Moves((i - 4) * 120, -330, 2.65f, .5f))),
                Friend("pip", 760, Pose.Laugh).AtIt()));
        // Taken from the finished scene, so the pages in the list are the very nodes on the stage,
        // in the same order.
        part.itemsList = [.. scene.Children];
        // Seven lines for eight pages: the sleeping fox at the start has none, and the first line
        // goes with the alarm clock on the second page.
        Tell(part,
            ("pip", "Good morning, Fox! Wake up!"),
            ("fox", "Good morning, Pip. Oh no, my hair!"),
            ("pip", "This is the way we wash our face."),
            ("pip", "Now brush your teeth. Up and down!"),
            ("pip", "Comb your hair. Comb, comb, comb!"),
            ("pip", "Put on your clothes, Fox!"),
            ("fox", "Clean face, clean teeth! Let's play!"));
        return scene;

        // Six blobs grow the beard from the mouth over the cheeks down to the chin, one after the
        // other from 1.2 to 3.
        static Node WithBeard(Node fox)
        {
            foreach (var (x, y, size, at) in new[]
            {
                (0f, .36f, .3f, 1.2f),
                (-.14f, .3f, .24f, 1.6f),
                (.14f, .3f, .24f, 1.9f),
                (-.07f, .47f, .24f, 2.3f),
                (.08f, .48f, .22f, 2.6f),
                (0f, .6f, .16f, 3f),
            })
            {
                var foam = Group("foam", 0, 0, 0, 0, new Shape { Oval = true, Color = Color.White, Touchable = false });
                fox.OnFace(foam, y, size);
                // Moves the foam in heads, as OnTheFace does, and only after OnFace, since until
                // then its width is 0 and nothing would move.
                foam.Position += new Vector2(x * foam.Width / size, 0);
                foam.Comes(at);
            }
            return fox;
        }
    }

    public Node V2()
    {
        (string Name, Sprite Picture, string Question)[] tools =
        [
            ("comb", PictureOf("comb"), "What do you comb your hair with?"),
            ("fork", "fork and chopsticks", "What do you eat noodles with?"),
            ("soap", "🧼", "What do you wash your face with?"),
            ("toothbrush", Brush, "What do you brush your teeth with?"),
            ("cup", "coffee-mug #4FA3FF", "What do you drink milk from?"),
        ];
        // Cards, questions and card nodes all come from the same list, and the name of the tool is
        // both the card's identifier and the answer to its question. A new tool therefore needs
        // one new row, and a landscape for its question further down.
        var part = new C1_L09_V2
        {
            cards = [.. tools.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            problems = [.. tools.Select(t => Ask(t.Question, t.Name))],
            cardTransList = [.. tools.Select(t => CardNode(t.Name, 330, 310, 0, 0))],
        };
        return Scene(part,
        [
            new AFewAtATime
            {
                // Four of the five cards are out at a time, one for each of the four places. The
                // planks in the scene lie 170 below these places, so both have to be moved
                // together.
                things = part.cardTransList, now = AFewAtATime.WithOthers(part.cardTransList, tools.Select(t => t.Name), apart: 3, atOnce: 4),
                places = [new(-660, 200), new(660, 200), new(-660, -150), new(660, -150)],
            },
            Landscape(Place.Bathroom, 1.3f, 0, 40),
            WithEachQuestion(new Backdrop[] { new(Place.Bedroom), new(Place.Kitchen), new(Place.Bathroom), new(Place.Bathroom, Mood.Evening), new(Place.Farm, Mood.Evening) }.Select(place => Landscape(place, 1.3f, 0, 40))),
            Friend("fox", 0, Pose.Shrug, 1.6f, -490),
            .. new[] { -660, 660 }.SelectMany(x => new[] { 30, -320 }.Select(y => Plank(x, y, 420, 36))),
            .. part.cardTransList,
        ]);
    }
}
