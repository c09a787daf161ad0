/*
 * Builds a journey of ten question pages about where somebody is in relation to a chair or a
 * mirror, and follows it with a party scene. Small local functions put together the chairs and
 * mice that several pages need, while three nodes made beforehand are shared between two spots of
 * one page. A page pairs its sentence with the name of the spot to tap, and the pieces listed
 * after that spot's picture are its answer scene. Cake pieces are then added to the journey, which
 * finally goes into a counter with the party.
 */
namespace Kestova.Camps;

public sealed partial class C4_L14
{
    // Mice and chairs go on a journey. At each place somebody else is near, and has a trick to show.
    public Node V8()
    {
        // The others play further back, each with a chair.
        static Node Other(string where, int who, float x, string color)
        {
            // Made once per call, and since just one arm of the switch below runs, this node ends
            // up in a single group.
            var chair = Chair(x, 400, -290, color);
            // The order inside AsOne decides who covers whom: "behind" lists the mouse before the
            // chair, the other two list the chair first. Dividing by the mouse's Size evens out
            // different mice, so 1.1 becomes .55 for a Size of 2. Behind the chair, the mouse is
            // shifted 25 towards the middle and tilted to its side: x = 780 gives 755, x = -380
            // gives -355. Any other name falls into the last arm, so a misspelt one would still be
            // drawn as "next to".
            return Spot(where, x, -90, 300, 420, where switch
            {
                "behind" => AsOne(Little(who, x - MathF.Sign(x) * 25, Pose.Stand, 1.1f / mice[who].Size, -270).Turned(MathF.Sign(x) * 10), chair),
                "in front of" => AsOne(chair, Little(who, x, Pose.Dance, .55f / mice[who].Size, -330)),
                _ => AsOne(chair, Little(who, x - 190, Pose.Wave, .65f / mice[who].Size, -300)),
            });
        }
        // As large as whoever stands next to the mirror.
        static Node NextToAChair(int who, float x, string color) =>
            Spot("chair", x, -150, 380, 520, AsOne(Chair(x - 90, 400, -290, color), Little(who, x + 70, Pose.Wave, 1.13f / mice[who].Size, Feet)));
        // A function and not a variable, because the same page needs one chair for the picture to
        // tap and another for its answer scene.
        static Node Left() => Chair(-150, 760, Feet);
        // With the left chair at -150, this one at 610 puts the middle at 230, which is where the
        // mouse stands on both "between" pages. On the beach the chairs close in to -80 and 540,
        // again around 230, so the three numbers have to change together.
        static Node Right() => Chair(610, 760, Feet);

        // Kept in a variable because the "mirror" spot shows it and Instead in the "next to" spot
        // has to point at that very node; a second Mirror call would give a different one. The
        // mirror that takes its place repeats 740, 720 and Feet, so only the reflection seems to
        // change.
        var twin = Mirror(golden, 740, 720, Feet, Little(Princess, -40, Pose.Wave, 1.1f, -270).Mirrored());
        // Unlike the twin, this reflection isn't mirrored; the page turns the real mouse with
        // FacingRight. Its answer scene animates a Copy, as loved itself already belongs to the
        // "mirror" spot.
        var loved = Mirror(sleepy, -400, 800, Feet, Little(Princess, 60, Pose.Promise, 1.2f, -290));
        // Both stand in a wrong spot of their page, yet take part in the right answer, so Instead
        // swaps them for moving doubles that start at the same place. The cat leaves -400 for 220
        // while the cook runs from 220 to -380. The move starts at .1 and takes .5, which is why
        // the new poses begin at .6.
        var (waiting, smiling) = (Cat(-400, Pose.Point, 1.1f, -380), Friend("mouse", -120, Pose.Point, 1.65f, -430).Feels(Feeling.Happy));
        // The second argument has to match the name of a spot on its page, and here exactly one
        // spot bears it. Spots given to Or use a name that is neither the answer nor on the page
        // yet. Those pages spell out QuestionPage, since a bare new(...) has no type on which to
        // call Or. Moves in a row join up, start plus length: behind the mountain chair .1 + .3 =
        // .4, .4 + .5 = .9, .9 + .5 = 1.4, and the last one returns to 0, 0.
        var journey = AskOnPages(Place.Theatre, "mouse",
            new("One chair on her left, and one on her right!", "between", Page(Place.Beach,
                Spot("behind", -390, 210, 200, 300, Little(Grandpa, -235, Pose.Sing, 1.7f, -370).Mirrored().Turned(10)),
                Spot("between", 230, -150, 340, 500, AsOne(Left(), Right(), Little(Baby, 230, Pose.Stand, 1.8f, Feet)),
                    Left().Moves(-80, 10, .1f, .3f).Turns(10, .1f, .3f),
                    Right().Moves(540, 10, .1f, .3f).Turns(-10, .1f, .3f),
                    Little(Baby, 230, Pose.Dance, 1.8f, Feet).Moves(230, -250, .2f, .3f).Sounds("fx:bounce", .3f)),
                Spot("cat", -555, -200, 200, 280, Cat(-555, Pose.Wave, .55f, -345)))),
            new QuestionPage("I can only see her ears. Where is she?", "behind", Page(Place.Castle, Mood.Evening,
                Other("in front of", Cook, -380, "blue"),
                Spot("behind", 220, 0, 440, 800, AsOne(Little(Skier, 220, Pose.Stand, 1.65f, -240), Furniture("throne", 220, -300, 1.25f)),
                    Little(Skier, 220, Pose.Laugh, 1.65f, -240).Bobs(0, 40, .1f).Bobs(0, 40, .8f),
                    Furniture("throne", 220, -300, 1.25f).Wobbles(5, .2f).Sounds("fx:bounce", .3f)),
                Other("next to", Baby, 840, "golden"))).Or([Spot("cat", 0, -200, 260, 400, Cat(0, Pose.Wave, .75f, -400))]),
            new("One mouse is next to the mirror. Tap her!", "next to", Page(Place.Island,
                NextToAChair(Runner, -420, "red"),
                Other("behind", Skier, 40, "blue"),
                Spot("mirror", 740, 0, 380, 640, twin),
                Spot("next to", 390, -150, 320, 520, Little(Princess, 390, Pose.Wave, 1.2f, Feet),
                    new Instead { of = twin },
                    // Her reflection has an idea of its own.
                    Mirror(golden, 740, 720, Feet, Little(Princess, 0, Pose.PlayTheGuitar, 1, -280).Mirrored()).Sounds("fx:whoosh", .2f),
                    Little(Princess, 390, Pose.Dance, 1.2f, Feet)))),
            new QuestionPage("<by=🐱>Move, Mouse! I can't see the chair.", "in front of", Page(Place.Kitchen,
                Spot("cat", -400, -170, 320, 440, waiting),
                Other("behind", Skier, 780, "golden"),
                Spot("in front of", 220, -90, 480, 680, AsOne(Chair(220, 760, Feet, "blue"), Little(Cook, 220, Pose.Eat, 1.45f, -440)),
                    new Instead { of = waiting },
                    Chair(220, 760, Feet, "blue"),
                    Cat(-400, Pose.Jump, 1.1f, -380).Moves(220, -130, .1f, .5f).Does(Pose.SitOnTheGround, .6f).Feels(Feeling.Happy, .6f),
                    Little(Cook, 220, Pose.Run, 1.45f, -440).Moves(-380, -440, .1f, .5f).Does(Pose.Laugh, .6f))).Bare()).Or([Other("next to", Baby, 0, "red")]),
            new QuestionPage("I smile at it, and it smiles back.", "mirror", Page(Place.Circus,
                Spot("next to", -120, -100, 400, 640, smiling),
                Spot("mirror", 400, 20, 460, 780, Mirror(stage, 400, 850, -410, Friend("mouse", 0, Pose.Point, 1.2f, -300).Feels(Feeling.Happy).Mirrored()),
                    new Instead { of = smiling },
                    Friend("mouse", -120, Pose.Laugh, 1.65f, -430),
                    Mirror(stage, 400, 850, -410, Friend("mouse", 0, Pose.Laugh, 1.2f, -300).Round(1).Mirrored()).Wobbles(3, .2f)),
                Other("behind", Grandpa, 800, "blue"))).Or([Spot("cat", 0, -200, 260, 400, Cat(0, Pose.Wave, .75f, -400))]),
            new QuestionPage("She says meow, and she wants to dance with us.", "cat", Page(Place.Hills, Mood.Night,
                Other("in front of", Cook, -400, "red"),
                Spot("cat", 230, -150, 400, 560, Cat(230, Pose.Stand, 1.2f, -430),
                    Cat(230, Pose.Dance, .95f, -430).Moves(230, -70, .1f, .4f).Wobbles(9, .6f, .4f),
                    Little(Baby, 230, Pose.PointUp, 1.4f, -430),
                    Pic("🎶", 560, 190, 220).Comes(.5f)),
                Other("behind", Skier, 780, "golden"))).Or([Other("next to", Princess, 0, "blue")]),
            new("Two chairs, and one mouse in the middle!", "between", Page(Place.Space,
                Spot("cat", -450, 200, 260, 300, Cat(-450, Pose.Jump, .65f, 80)),
                Spot("between", 230, -120, 460, 520, AsOne(Left(), Right(), Little(Runner, 230, Pose.Stand, 1.4f, -430)),
                    Left(),
                    Right(),
                    Little(Runner, 230, Pose.Jump, 1.4f, -310).Bobs(0, 330, .1f, .35f).Bobs(0, 330, .8f, .35f).Bobs(0, 330, 1.5f, .35f).Sounds("fx:bounce", .1f).Sounds("fx:bounce", .8f),
                    Hammock(230, -70, 520)),
                Spot("in front of", 610, -190, 300, 440, Little(Princess, 610, Pose.Dance, 1.2f, -430)))),
            new("She likes the mirror, and she's standing next to it.", "next to", Page(Place.Garden, Mood.Evening,
                Other("behind", Grandpa, 370, "blue"),
                Spot("mirror", -400, 40, 400, 700, loved),
                NextToAChair(Baby, 800, "golden"),
                Spot("next to", -40, -150, 320, 520, Little(Princess, -40, Pose.Promise, 1.2f, Feet).FacingRight(),
                    new Instead { of = loved },
                    loved.Copy().Bobs(0, 70, .1f).Bobs(0, 70, .8f).Wobbles(10, .1f, .35f),
                    Little(Princess, -40, Pose.Dance, 1.2f, Feet),
                    Pic("💕", -220, 300, 230).Comes(.3f)))),
            new QuestionPage("The chair is hiding her. But her ears are too big!", "behind", Page(Place.Mountains, Mood.Snow,
                Other("in front of", Baby, -380, "golden"),
                Spot("behind", 230, 0, 480, 800, AsOne(Little(Skier, 230, Pose.Stand, 1.75f, -330), Chair(230, 800, Feet)),
                    AsOne(Little(Skier, 230, Pose.Walk, 1.5f, -430), Chair(230, 540, -330)).Moves(150, 60, .1f, .3f).Moves(-60, 0, .4f, .5f).Moves(150, 60, .9f, .5f).Moves(0, 0, 1.4f, .4f).Sounds("fx:whoosh", .1f)),
                Other("next to", Princess, 850, "blue"))).Or([Spot("cat", 0, -200, 260, 400, Cat(0, Pose.Wave, .75f, -400))]),
            new QuestionPage("Here I am! The chair is behind me.", "in front of", Page(Place.River, Mood.Evening,
                Other("behind", Runner, -380, "blue"),
                Spot("in front of", 230, -40, 480, 720, AsOne(Chair(230, 860, -390, "golden"), Little(Baby, 230, Pose.Wave, 1.7f, -430)),
                    AsOne([.. new[] { 110, 350 }.Select(x => Pic("🔥", x, -440, 210).Turned(180)), Chair(230, 640, -390, "golden"), Little(Baby, 230, Pose.Cheer, 1.35f, -130)]).Moves(0, 170, .2f, 1.2f).Sounds("fx:whoosh", .2f)),
                Other("next to", Princess, 850, "red"))).Or([Spot("cat", 0, -200, 260, 400, Cat(0, Pose.Wave, .75f, -400))]));
        // CheeseCake pairs each piece with an answer, and With ties the two together. The pieces
        // become children of the journey itself and not of one page.
        foreach (var (piece, answer) in CheeseCake(-785, Feet)) journey.Add(piece.With(answer));
        // The party gets a newly built cake, as the pieces above already belong to the journey,
        // and SkipLast leaves its final piece out. It is built around 0, 0 and only then placed
        // and enlarged as a group, so that the factor 1.5 doesn't also stretch an offset: -785
        // would become -1177.5.
        return WithCounter(journey,
            Page(Place.Theatre,
            [
                new Confetti(),
                Photo(Page(Place.Space), 0, 110, 1500),
                Little(Skier, -190, Pose.Stand, 1, -90),
                Little(Princess, 190, Pose.Stand, 1, -60),
                Little(Grandpa, 0, Pose.PlayTheViolin, .75f, 190),
                AsOne(CheeseCake(0, 0).SkipLast(1).Select(cake => cake.Piece)).At(0, -345).Sized(1.5f),
                Little(Baby, 230, Pose.SitOnTheGround, 1, -365),
                Little(Cook, -230, Pose.Eat, .6f, -365),
                Cat(-560, Pose.Clap, 1.35f, -480),
                Friend("mouse", 600, Pose.Dance, 1.9f, -480),
            ]))
            .Ends("🐱", "Cake for six mice and one cat! And now, music!");
    }
}
