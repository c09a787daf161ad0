/*
 * Builds a game in which six friends phone Fox, each gives a house number and a letter, and the
 * soup goes to that home. Homes() holds one Home for each friend, and V7 turns that array into the
 * lists of the C2_L14_V7 part: spoken problems, choices, thanks and two groups of pictures. A Home
 * draws itself: Seen() gives three homes from afar and the right one from near, Served() the
 * handing over and what follows. The lists are matched by position, so they must come from one
 * array in one order.
 */
namespace Kestova.Camps;

// Whoever can't come to the soup calls Fox. He takes it to tents, treetops, igloos, balloons and boats.
public sealed partial class C2_L14
{
    /// <summary>Where somebody lives: three things with numbers, of which one is seen from near with letters, and what happens there with the soup.</summary>
    sealed record Home(string Who, int Number, char Letter, string Choices, Place Place, Mood Hour, Sprite[] Things, Pose Way, Node Soup)
    {
        /// <summary>
        /// Both views share one group, as large as the world and named after the friend, so two
        /// homes with the same Who would give two groups of one name. Only the near view goes
        /// through Later.
        /// </summary>
        public Node Seen() => Group(Who, 0, 0, World.Width, World.Height, FromAfar(), Later(FromNear()));

        /// <summary>Fox hands over the soup, and then one sees what comes of it.</summary>
        public Node Served(float then) => new Node("page")
        {
            With =
            {
                View(Place == Place.Sea ? Place.Beach : Place, Hour, 1.5f, 200, 60,
                    Friend("fox", -330, Pose.Hold, 1.3f, -450, TheSoup).FacingRight().Feels(Feeling.Happy),
                    Friend(Who, 400, Pose.Beg, 1.2f, -450).Feels(Feeling.Hungry)),
                Soup.Appears(then),
            },
        }.Fill();

        /// <summary>
        /// Zip pairs thing n with plate n and stops at the shorter list, so a full row needs three
        /// things. The water is listed after the homes and before the posts of the plates: it lies
        /// over the ships' lower parts, but leaves the posts clear.
        /// </summary>
        Node FromAfar() => View(Place, Hour, 1.3f, 0, 60,
        [
            .. Things.Zip(Plates, (thing, at) => Pic(thing, at.X, 60, 560).Floating()),
            Sea(),
            .. Plates.Select(at => Box(at.X, at.Y - 130, 26, 130, 8, "#8A6A4A")),
            Friend("fox", -730, Pose.Phone, 1, -560).FacingRight(),
            Calls(-590, 230, 350),
        ]);

        /// <summary>
        /// The right home is found by the position of Number in Choices. For Bear "15 4 5 K A J"
        /// gives "5" the index 2, and Things[2] is the orange tent, which is also the one in his
        /// soup picture. Number must be one of the first three choices: if it is missing, IndexOf
        /// gives -1 and the array access throws.
        /// </summary>
        Node FromNear() => View(Place, Hour, 2.2f, -250, 200,
            Pic(Things[Array.IndexOf(Choices.Split(' '), $"{Number}")], 250, 70, 1150).Floating(),
            Sea(),
            // The letters hang on it.
            Cord("#F2E2C4", 12, new(-1000, 235), new(-200, 185), new(700, 185), new(1000, 215)),
            // So nothing is spilt.
            Friend("fox", -710, Way, 1.1f, -460, wears: TheSoup).FacingRight().Feels(Feeling.Happy));

        /// <summary>
        /// A home on land gets null here, which the lists of pieces accept, so neither view needs a
        /// case of its own.
        /// </summary>
        Node? Sea() => Place == Place.Sea ? Waves(-140) : null;

        // One sees who is on the phone.
        Node Calls(float x, float y, float size) => AsOne(
            Oval(x, y, size + 30, size + 30, Color.White),
            Group("opening", x, y, size, size, new Mask { Radius = size / 2 }, Box(0, 0, size, size, 0, "#FFE3A0", "#FFB86B"),
                Friend(Who, 20, Pose.Phone, 1 / Role.Of(Who).Size, -430).Feels(Feeling.Hungry)));
    }

    /// <summary>
    /// V7 hands these same points to the part, so the posts drawn in FromAfar and the part's plates
    /// agree. The homes take only the X from them.
    /// </summary>
    static readonly Vector2[] Plates = [new(-200, -220), new(250, -220), new(700, -220)];

    /// <summary>
    /// The middle lies 250 under top, half of the height of 500, so top is the water line:
    /// Waves(-140) has its middle at -390.
    /// </summary>
    static Node Waves(float top) => Flat("water", 0, top - 250, 2000, 500, "#2F6FC0D0", 0);

    /// <summary>
    /// Each call builds new nodes for the soup pictures. Choices has three numbers and then three
    /// letters, with Number and Letter among them, and Things follows the order of the numbers, so
    /// a change to one needs a look at the others.
    /// </summary>
    static Home[] Homes() =>
    [
        // She rows on it.
        new("mouse", 12, 'B', "2 12 20 D P B", Place.Hills, Mood.Evening | Mood.Snow, ["scenery/cottage snow", "scenery/cottage snow", "scenery/cottage snow"], Pose.Ski,
            View(Place.Hills, Mood.Evening | Mood.Snow, 1.6f, 0, 60,
                Pic(TheSoup, 0, -190, 1350),
                Friend("mouse", -170, Pose.Row, 1.2f, -210).Feels(Feeling.Laughs).Moves(130, -210, .1f, 3))),
        // His tent is too small for him.
        new("bear", 5, 'K', "15 4 5 K A J", Place.CampSite, Mood.Night, ["scenery/blue tent", "scenery/blue tent", "scenery/orange tent"], Pose.Run,
            View(Place.CampSite, Mood.Night, 1.6f, 200, 60,
                Pic("soft light", 500, -200, 1300),
                Pic("campfire", 600, -260, 480).Floating(),
                Friend("bear", -140, Pose.Drink, 1.15f, -500, TheSoup).Feels(Feeling.Yummy),
                Pic("scenery/orange tent", -140, -60, 1300).Floating().Moves(-140, 300, .1f, .5f).Grows(.4f, .1f, .5f).Wobbles(6, .7f))),
        // She can't see a thing.
        new("owl", 20, 'A', "20 12 2 E A H", Place.Forest, Mood.Night, ["scenery/oak", "scenery/fir", "scenery/birch"], Pose.Climb,
            View(Place.Forest, Mood.Night, 1.8f, -200, 60,
                Pic("🌕", 560, 260, 330).Shining(),
                Pic("scenery/oak", -760, 60, 1300),
                Friend("owl", 60, Pose.Hold, 1.6f, -540, TheSoup).Feels(Feeling.Surprised).Behind(Pic(Steamy, 0, 0, 0).Comes(.2f), -.03f, .8f),
                Friend("🐿️", 680, Pose.Laugh, .9f, -430))),
        // It's too hot for a house of snow.
        new("panda", 8, 'S', "3 18 8 S F X", Place.Snow, Mood.Day, [SnowHouse, SnowHouse, SnowHouse], Pose.Skate,
            View(Place.Snow, 1.6f, 200, 60,
                Oval(480, -400, 760, 130, "#8FD0FF", "#5AA9EC").Comes(.3f),
                Pic(SnowHouse, 440, -40, 900).Floating().Grows(.3f, .3f, 1.5f).Moves(440, -310, .3f, 1.5f),
                Friend("panda", -230, Pose.Drink, 1.45f, -500, TheSoup).Feels(Feeling.Yummy),
                Friend("🐧", 760, Pose.Shrug, .8f, -440).Feels(Feeling.Surprised))),
        // Others eat his house.
        new("rabbit", 15, 'F', "15 5 14 S F M", Place.Garden, Mood.Evening, ["🥕", "🥕", "🥕"], Pose.RideABike,
            View(Place.Garden, Mood.Evening, 1.6f, 0, 60,
                Pic("🥕", 400, 0, 900).Floating().Grows(.45f, .3f, 2).Moves(400, -230, .3f, 2),
                Friend("rabbit", -330, Pose.Drink, 1.35f, -500, TheSoup).Feels(Feeling.Yummy),
                Friend("🐇", 100, Pose.Cheer, .8f, -430),
                Friend("🐇", 740, Pose.Cheer, .9f, -440))),
        // Somebody else is hungry, too.
        new("grandpa", 11, 'M', "7 17 11 N W M", Place.Sea, Mood.Night, ["sailing-ship", "sailing-ship", "sailing-ship"], Pose.Row,
            View(Place.Sea, Mood.Night, 1.5f, 0, 60,
                Pic("🌕", 120, 330, 260).Shining(),
                Pic("scenery/rowing boat", -330, -230, 900).Floating(),
                Friend("grandpa", -330, Pose.Drink, 1.2f, -400, TheSoup).Feels(Feeling.Yummy),
                Pic("scenery/rowing boat front", -330, -230, 900).Floating(),
                Friend("🐙", 500, Pose.Hold, 1.5f, -900, TheSoup).Moves(500, -340, .3f, .6f),
                Waves(-290))),
    ];

    public Node V7()
    {
        const float width = 300, height = 210;
        var homes = Homes();
        // Kept in a variable because its Length is needed below: what comes of the soup appears
        // only when Fox has finished speaking.
        var here = Spoken("Here you are.", "fox");
        // Entry n of problems, thanks, choices, soups and people belongs to home n. Mouse's
        // problem is spoken as number twelve, letter B, while its answer is "12,B", with a comma
        // and no space.
        var part = new C2_L14_V7
        {
            cards = [.. Enumerable.Range(0, 46).Select(_ => new Card())],
            hereyouare = here,
            thanks = [.. homes.Select(home => Spoken("Thank you!", home.Who))],
            rightClip = "fx:right",
            problems = [.. homes.Select(home => home.Who.Asks($"Number {Numbers.Word(home.Number)}, letter {home.Letter}.", $"{home.Number},{home.Letter}"))],
            choices = [.. homes.Select(home => home.Choices)],
            plates = Plates,
            soups = Group("soups", 0, 0, World.Width, World.Height, homes.Select(home => Later(home.Served(here.Length)))),
            people = Group("people", 0, 0, World.Width, World.Height, homes.Select(home => home.Seen())),
            ticket = Group("ticket", 250, -220, 0, 0),
        };
        // Filled in after the part is made, because it reads part.cards; node i belongs to card i.
        // Of the 46 cards, 0 to 19 are blue and 20 to 45 are red, and their faces start with empty
        // text.
        part.cardTransList = [.. part.cards.Select((_, i) => Group($"card {i}", 0, 0, width, height,
            new Shape { Color = i < 20 ? "#2F6FE0" : "#D83A4A", Border = 12, BorderColor = Color.White, Radius = 44, Shadow = 8 },
            RightMark(width, height),
            Group("face", 0, 0, width, height, Text("", 170, 0, 0, width, height, Color.White, weight: 800)),
            WrongSign(150)))];
        // What is listed first lies lowest. The closing street is therefore under the homes and
        // the soups, and the cards come last so that no picture covers them.
        return Scene(part,
        [
            // In the end there is some for him, too.
            View(Place.Street, Mood.Night | Mood.Snow, 1.5f, 200, 60,
                Near("fairy lights", 0, 400, 2000),
                Friend("fox", -260, Pose.Drink, 1.45f, -500, TheSoup).FacingRight().Feels(Feeling.Yummy),
                Friend("pip", 430, Pose.Clap, 1.4f, -480).Feels(Feeling.Happy)),
            part.people,
            part.soups,
            part.ticket,
            .. part.cardTransList,
        ]);
    }
}
