/*
 * Builds a quiz of ten pages in which mosquitoes sit on the places one could mean. Sits makes such
 * a place: it finds the point on the body, puts a mosquito there and prepares what happens once it
 * is chased away. The animals and bears are held in one pose, because that point is worked out
 * only while the page is being built. Caught adds a glass that fills by one mosquito with each
 * answer, and a closing page ends the game.
 */
using static Kestova.Camps.Bites;

namespace Kestova.Camps;

// Shoo! A mosquito sits on each part that one could mean, and whoever is chased away flies into the glass.
public sealed partial class C4_L16
{
    /// <summary>
    /// Measures where the part is on this very node, so the actor must already have its final
    /// place, size and pose. Pictures without an actor use the overload below with a point given by
    /// hand, as on the turtle's page.
    /// </summary>
    static Node Sits(Node who, string part, params IEnumerable<IPiece?> then)
    {
        var at = On(who, part);
        return Sits(part, at.X, at.Y, then);
    }

    static Node Sits(string part, float x, float y, params IEnumerable<IPiece?> then)
    {
        // A larger one would hide what it sits on.
        var mosquito = Mosquito(x, y - 62, .36f);
        // The pieces in the list belong to the answered place. ScaresOthers hides the mosquitoes
        // waiting on the other places of the page; it finds its place two parents up, so wrapping
        // it once more would break that. The copy flies from .1 for .8 and leaves at .9, just as
        // it reaches the glass. Whatever the page passes in then comes after these.
        return Spot(part, x, y, 200, 200, mosquito, [AsOne(new ScaresOthers()), mosquito.Copy().Does(Pose.Cheer, 0).Moves(Glass.X, Glass.Y + 330, .1f, .8f).Leaves(.9f).Sounds("fx:whoosh", .1f), .. then]).Meant();
    }

    // His arm stays up as long as somebody sits on it.
    static Node Waving(float x, float size = 1.3f) => Bear(x, Pose.Wave, size, NearFeet).With(new KeepsPose { Pose = Pose.Wave });

    // Seen from the side all the time, so that whoever sits on an animal's back does so for long.
    static Node Standing(string who, float x, float size) => Friend(who, x, Pose.Stand, size, NearFeet).With(new KeepsPose { Pose = Pose.Stand });

    /// <summary>
    /// The glass, its lid, the rows inside and the flights all count from this point, so the whole
    /// glass can be moved here. Single mosquitoes aim at y -30, just below the upper edge at 5.
    /// </summary>
    static readonly Vector2 Glass = new(-800, -360);

    public Node V8()
    {
        // Kept in variables because the same node is needed several times: it stands on the page,
        // Sits measures it, and Instead names it as the one to be replaced. A second call with
        // equal numbers would make another node, and Instead would not mean the one on the page.
        Node horse = Standing("🐎", 230, 1), giraffe = Standing("🦒", 260, 1.4f), hungry = Friend("🦛", 200, Pose.Laugh, 1.7f, NearFeet).With(new KeepsPose { Pose = Pose.Laugh }),
            flamingo = Standing("🦩", 200, 1.7f), bends = Waving(200, 1.35f), hugs = Waving(230), cold = Waving(200);
        // Jun is replaced together with the horse, since the picture that follows shows him
        // riding.
        Node jun = Friend("jun", -420, Pose.Point, 1.05f, NearFeet), behind = Pic("bare bear behind", 200, 0, 1000);
        // The second text of each question must be the name of a place on its page, as "back" is
        // for the horse. A piece after the part in Sits shows what comes of the right answer.
        // Where a new picture takes over, it repeats the position and size of the old one, so the
        // giraffe laughs on the same spot.
        var quiz = AskOnPages(Place.Hills, "bear",
            new("Jun wants to ride. Where can he sit?", "back", Page(Place.Farm,
                horse,
                jun,
                Sits(horse, "leg"),
                Sits(horse, "back", new Instead { of = horse }, new Instead { of = jun }, Friend("jun", 230, Pose.RideAHorse, 1.5f, NearFeet)),
                Sits(horse, "neck"))),
            new("The giraffe has a very, very long one.", "neck", Page(Place.Zoo,
                giraffe,
                Sits(giraffe, "leg"),
                Sits(giraffe, "back"),
                Sits(giraffe, "neck", new Instead { of = giraffe }, giraffe.Copy().Feels(Feeling.Laughs), Pic("🧣", 240, -60, 250).Comes(.4f)))),
            new("It says: Where is my lunch?", "tummy", Page(Place.Kitchen,
                hungry,
                Sits(hungry, "ear"),
                Sits(hungry, "leg"),
                Sits(hungry, "back"),
                Sits(hungry, "tummy", new Instead { of = hungry }, Friend("🦛", 200, Pose.Cheer, 1.7f, NearFeet), Pic("🍉", -260, -270, 330).Comes(.3f), Pic("🥞", 670, -280, 330).Comes(.6f)))),
            new("She sleeps on one of them.", "leg", Page(Place.River, Mood.Evening,
                flamingo,
                Sits(flamingo, "neck"),
                Sits(flamingo, "back"),
                Sits(flamingo, "leg", new Instead { of = flamingo }, Friend("🦩", 200, Pose.Jump, 1.7f, NearFeet).Bobs(0, 120, .1f)))),
            new("Bend your arm! What sticks out?", "elbow", Page(Place.Playground,
                bends,
                Sits(bends, "tummy"),
                Sits(bends, "neck"),
                Sits(bends, "leg"),
                // So far that a chick can sit on it.
                Sits(bends, "elbow", Friend("🐥", 200, Pose.Cheer, .6f, On(bends, "elbow").Y + 20).At(On(bends, "elbow").X + 10, On(bends, "elbow").Y + 20).Floating().Comes(.2f)))),
            new("<by=bear>I need both of them to hug you.", "arm", Page(Place.Party,
                hugs,
                Friend("fox", -380, Pose.Cheer, 1.1f, NearFeet),
                Sits(hugs, "neck"),
                Sits(hugs, "leg"),
                Sits(hugs, "tummy"),
                Sits(hugs, "arm", new Instead { of = hugs }, Together("bare bear", Pose.Hug, "panda", 230, 1.25f, NearFeet)))),
            new QuestionPage("Who had dinner on Bear last night?", "mosquito", Page(Place.Bedroom, Mood.Night,
                Spot("butterfly", -430, -210, 330, 330, Friend("🦋", -430, Pose.Stand, .5f, -340)),
                Spot("mosquito", 20, -210, 330, 330, Mosquito(20, -320, .7f),
                    Mosquito(20, -400, 1.2f, Pose.Cheer, isFull: true).Moves(Glass.X, Glass.Y, 2, .8f).Grows(.3f, 2, .8f).Leaves(2.8f),
                    Pic("🍽️", 360, -330, 260).Comes(.2f)),
                Spot("spider", 730, -210, 330, 330, Friend("🕷️", 730, Pose.Stand, .65f, -340)))).Or("🐌"),
            new QuestionPage("It's tall and hard. It can scratch Bear's back!", "tree", Page(Place.Meadow,
                Thing("flower", "🌻", -300, 330),
                Spot("tree", 300, 120, 820, 900, Pic("🌳", 300, 60, 1000),
                    Pic("🌳", 300, 60, 1000).Wobbles(3, .2f),
                    UpAndDown(Bear(440, Pose.Laugh, 1.1f, NearFeet), 440, NearFeet)),
                Thing("mushroom", "🍄", 790, 260))).Or("🌷"),
            new("A turtle carries its house on it.", "back", Page(Place.SchoolYard,
                behind,
                Sits("head", 200, 350),
                Sits("arm", 590, 300),
                Sits("leg", 130, -330),
                Sits("back", 200, 20, Pic("🐢", 200, 40, 420).Comes(.1f).Bobs(0, 30, .6f)))),
            new("<by=bear>Brrr! My head sits on it, and it's cold.", "neck", Page(Place.Mountains, Mood.Snow,
                cold,
                Sits(cold, "tummy"),
                Sits(cold, "arm"),
                Sits(cold, "leg"),
                Sits(cold, "neck", new Instead { of = cold }, Bear(200, Pose.Laugh, 1.3f, NearFeet), Pic("🧣", On(cold, "neck").X, On(cold, "neck").Y - 40, 300).Comes(.2f)))));
        // The glass hangs on the quiz itself and not on a page, so it is there on all ten.
        foreach (var piece in Caught()) quiz.Add(piece);
        // On the closing page, Bear's position is given twice, once to him and once to UpAndDown,
        // and both must agree. The six mosquitoes share one flight time, but the later ones are
        // smaller and go further: the first has size .75 and covers 240 to the right, the sixth
        // has .35 and covers 440.
        return WithCounter(quiz,
            Page(Place.Forest, Mood.Night,
            [
                Pic("scenery/oak", -330, 190, 1500),
                UpAndDown(Bear(-130, Pose.Laugh, 1.2f, -430), -130, -430),
                Friend("fox", 740, Pose.Wave, 1, -440),
                // They fly away, the first ones far ahead.
                .. Enumerable.Range(0, 6).Select(i => Mosquito(90 + i * 110, -160 + i * 90, .75f - i * .08f, Pose.Cheer).Moves(330 + i * 150, 60 + i * 90, .2f, 6)),
            ]))
            .Ends("bear", "Up and down, up and down. This tree is all mine!");
    }

    // One more with each answer.
    static IEnumerable<Node> Caught()
    {
        // Ten places, two in a row, around the middle of the glass. Five rows 78 apart fit into
        // its height of 470.
        Vector2[] places = [.. InRows(10, 2, 118, 78, Glass.X, Glass.Y + 130)];
        // With 0, the empty glass is there before the first answer.
        yield return Box(Glass.X, Glass.Y + 130, 270, 470, 70, "#F4FDFFA0", "#9FD6F5B0").Edged(8, "#FFFFFFC0").With(0);
        // The places are filled from the last to the first: mosquito 0 takes place 9 and comes
        // with the first answer, mosquito 9 takes place 0 and comes with the tenth. The number ten
        // must match the questions in V8, the places above and the 9 in the index.
        for (var i = 0; i < 10; i++) yield return Named($"caught {i}", Mosquito(places[9 - i].X, places[9 - i].Y - 40, .27f, Pose.Cheer)).With(i + 1);
        // The lid reaches from y -2 to 54 and so overlaps the upper edge of the glass at 5. If the
        // glass gets another height, this offset has to follow.
        yield return Box(Glass.X, Glass.Y + 386, 220, 56, 22, "#FF8A6B", "#D9534A").With(0);
    }
}
