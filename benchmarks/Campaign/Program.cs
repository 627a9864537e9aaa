using Brakkel.Benchmarks;
using Brakkel.Composition;

// Plays levels of the campaign by itself, without a window: whether all can be won, how long they take, and what goes wrong.
//   dotnet run -c Release --project benchmarks/Campaign -- [SEEDS [CHAPTER [LEVEL]]]      chapters and levels count from 1
GameContent.Register();
int seeds = Number(0) ?? 1;
int troubles = 0;
for (int chapter = 0; chapter < DataHub.Instance.Chapter.GetAdventureLocations.Count; chapter++)
    for (int level = 0; level < DataHub.Instance.Chapter.GetLocationsCount(chapter); level++)
        if ((Number(1) ?? chapter + 1) == chapter + 1 && (Number(2) ?? level + 1) == level + 1)
            for (int seed = 1; seed <= seeds; seed++)
                troubles += new Run(chapter, level, seed).Play();
Console.WriteLine(troubles == 0 ? "Every level came to an end." : $"{troubles} troubles.");
return troubles == 0 ? 0 : 1;

int? Number(int place) => place < args.Length ? int.Parse(args[place]) : null;
