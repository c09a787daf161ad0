/*
 * Introduces four pets and then asks about them. V2 makes one content unit for each visit and lets
 * a single Jun go from spot to spot between the pages, which are built by the static methods below
 * it. V3 makes a quiz of five cards, each with three places to choose from, and then gives the
 * replies a voice. The two share no state, only the pets.
 */
namespace Kestova.Camps;

// Jun shows his pets, and each is where it likes to be.
public sealed partial class C2_L06
{
    /// <summary>
    /// Jun is the x where he kneels for that visit, on the side away from the pet: -560 while the
    /// rabbit is at 260, and 640 while the snake is at -230. Change one and check the other.
    /// </summary>
    public Node V2()
    {
        (string[] Lines, float Jun, Node Page)[] visits =
        [
            (["I have a rabbit.", "It has long ears."], -560, InTheHighGrass()),
            (["This is my snake.", "It's long and green."], 640, AllAcrossTheGarden()),
            (["I have a snail.", "It has a little house."], -640, ItsLittleHouse()),
            (["And this is my turtle.", "It's big, and it's slow."], 600, StillOnItsWay()),
        ];
        // One node serves all four units, so its own x stays 0 and the spots say where he is.
        var jun = Friend("jun", 0, Pose.Kneel, 1.2f, -470);
        jun.Get<Actor>()!.IsCarried = true;
        // Empty groups that only mark a position. They keep the order of visits, because the units
        // below pick theirs by the same index.
        Node[] spots = [.. visits.Select(v => Group("spot", v.Jun, 0, 0, 0))];
        var part = new ContentModel_12_06
        {
            contentUnits = [.. visits.Select((visit, i) => new ContentUnit
            {
                sentenceList = visit.Lines,
                clipList = Spoken(visit.Lines, "jun"),
                showTrans = [Later(visit.Page)],
                character = [jun],
                characterPosition = [spots[i]],
            })],
        };
        // The units only refer to pages, spots and Jun, so all of them must also be put into the
        // scene. Jun comes last, in front of the pages, and his group begins at the first visit's
        // x, -560, where the first spot is.
        return On(Place.Park, Scene(part, [.. visits.Select(v => v.Page), .. spots, Group("character", visits[0].Jun, 0, 0, 0, jun)]));
    }

    // First one sees only its ears.
    static Node InTheHighGrass() => View(Place.Park, 1.3f, 100, 40,
    [
        Friend("rabbit", 260, Pose.Jump, 1.15f, -800).Moves(260, -370, 1.4f, .5f).Feels(Feeling.Happy),
        .. new[] { -260, -330, -400, -480 }.Select((y, i) => Pic("tufts", 300 - i * 60, y, 1500)),
        Near("wildflowers", 860, -420, 560),
    ]);

    // So long that somebody can ride on it.
    static Node AllAcrossTheGarden() => View(Place.Garden, 1.3f, -100, 40,
        Near("roses", -760, -220, 560),
        Friend(TheSnake, -230, Pose.Wave, 2.5f, -430).Feels(Feeling.Happy),
        Friend("🐁", 250, Pose.Cheer, 1, -300).Bobs(0, 40, .5f).Bobs(0, 40, 1.5f));

    /// <summary>
    /// Snail and mouse keep to the right of x 0, because Jun's spot for this visit is at -640.
    /// </summary>
    static Node ItsLittleHouse() => View(Place.Garden, Mood.Evening, 1.5f, 420, 100,
        Friend("snail", 130, Pose.Cheer, 2.2f, -430).Feels(Feeling.Proud),
        Friend("🐁", 640, Pose.Stand, 1.3f, -400).Feels(Feeling.Surprised),
        Near("flowers", -60, -430, 520));

    /// <summary>
    /// Only 80 to the right in a time of 5: the walk has to be this slow to match what Jun says.
    /// </summary>
    static Node StillOnItsWay() => View(Place.Beach, Mood.Evening, 1.2f, 0, 60,
        Friend(Turtle, -420, Pose.Stand, 2.1f, -430).FacingRight().Moves(-340, -430, 0, 5),
        Friend("snail", 190, Pose.Laugh, 1, -400));

    // They answer themselves.
    public Node V3()
    {
        // A wrong answer. The quiz says "snake" and "turtle", but the actors go by TheSnake and
        // Turtle, so those two are translated; another name is used for both.
        static Node Other(string name, float x) => Spot(name, x, -200, 380, 460, Friend(name switch { "snake" => TheSnake, "turtle" => Turtle, _ => name }, x, Pose.Stand, name == "rabbit" ? .9f : 1, NearFeet));
        // They only look out.
        static Node Hatted(string who, float x, float y) => AsOne(Friend(who, x, Pose.Stand, .8f, y), Pic("hat upside down", x, -220, 560).Floating());
        // All three places on the hat card have the same size and the same hat, and only y
        // differs, which sets how far somebody looks out. So the choice rests on what shows above
        // the brim.
        static Node InAHat(string name, string who, float x, float y) => Spot(name, x, -130, 520, 620, Hatted(who, x, y));
        // Each card has a question, the name of the right spot, a page and a reply. The name must
        // be spelled as in Spot: "rabbit" in the first card is the spot at 130. That spot alone
        // gets further nodes after its first, for its big moment.
        var quiz = AskOnPages(Place.Garden, "jun",
            new("Who has long ears?", "rabbit", Close(Place.Garden, Other("snail", -560),
                Spot("rabbit", 130, -150, 520, 600, Friend("rabbit", 130, Pose.Stand, 1.2f, NearFeet),
                    Friend("rabbit", 130, Pose.Jump, 1.2f, -330).Feels(Feeling.Laughs), Near("bush", 130, -340, 760)), Other("turtle", 740)), "Yes! I'm a rabbit! Hop, hop!"),
            new("Who has no legs and says sss?", "snake", Close(Place.Park, Mood.Day, 200, Other("turtle", -560),
                // It would make a good scarf.
                Spot("snake", 130, -110, 560, 640, Friend(TheSnake, 130, Pose.Stand, 1.6f, NearFeet), Friend(TheSnake, 130, Pose.Cheer, 1.7f, NearFeet), Friend("🐁", 400, Pose.Ears, .9f, NearFeet)), Other("rabbit", 740)), "Sss! Yes, I'm a snake!"),
            new("s, s … It has a little round house. Who is it?", "snail", Close(Place.Garden, Mood.Evening, -100, Other("snake", -560),
                Spot("snail", 130, -120, 560, 640, Friend("snail", 130, Pose.Stand, 1.2f, NearFeet),
                    Pic("🍄", 130, -230, 520), Friend("snail", 130, Pose.Cheer, 1.25f, -50), Pic("🚪", 130, -330, 210).Comes(.2f)), Other("rabbit", 740)), "Yes, I'm a snail! That's my house."),
            new("t, t … Who is it?", "turtle", Close(Place.Beach, Mood.Evening, Other("rabbit", -560),
                // One second later she has moved a little.
                Spot("turtle", 130, -160, 620, 540, Friend(Turtle, 130, Pose.Stand, 1.6f, NearFeet), Friend(Turtle, 130, Pose.Stand, 1.6f, NearFeet).Moves(100, NearFeet, .2f, 3), Pic("💤", -120, 130, 190).Comes(.4f)),
                Other("snail", 740)), "Yes … I'm … a turtle."),
            new("r, r … Who is it?", "rabbit", Close(Place.Theatre, Mood.Evening, InAHat("snake", TheSnake, -560, -90),
                Spot("rabbit", 130, -130, 520, 620, Hatted("rabbit", 130, -250),
                    Friend("rabbit", 130, Pose.Cheer, 1, -200), Pic("hat upside down", 130, -220, 560).Floating(), Pic("✨", 430, 170, 230).Comes(.1f)), InAHat("turtle", Turtle, 740, -70)), "Yes! I'm a rabbit! Hop, hop!"));
        // Can only run once AskOnPages has made the cards. Each reply is spoken under the card's
        // own _identifier and not as Jun; cards without a reply are left out, so Spoken gets no
        // null.
        foreach (var card in quiz.Get<CardQuizPart>()!.cards.Where(card => card._rightdescription is not null)) card._rightaudio = Spoken(card._rightdescription!, card._identifier);
        return quiz;
    }
}
