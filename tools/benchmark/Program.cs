// Every scene is a method below; one more line adds a scene.
Dictionary<string, Action> scenes = new()
{
    ["pictures"] = TurningPictures.Build,
    ["texts"] = ChangingTexts.Build,
    ["bodies"] = Bodies.Build,
    ["emitters"] = Emitters.Build,
};

foreach (var (name, build) in scenes)
{
    if (args.Length > 0 && !args.Contains(name)) continue;
    EngineLoop.Reset();
    new SceneObject("camera").Add<Camera>(camera => camera.Size = 6.4f);
    build();
    Console.WriteLine($"{name,-10} {Measurement.Take()}");
}
